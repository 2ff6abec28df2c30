/*
 * Sets a title and an info button side by side in one row, for screens whose question needs
 * explaining.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

interface TitleWithInfoProps {
  children: ReactNode;
  /**
   * Goes to the title, not to the row around it.
   */
  style?: StyleProp<TextStyle>;
  /** Translation keys, or finished texts. */
  infoTitle?: string;
  infoText?: string;
}

/** A screen's title with an explanation behind a button. */
export const TitleWithInfo = ({ children, style, infoTitle, infoText }: TitleWithInfoProps) => (
  <FlexRow style={styles.row}>
    <Title style={[styles.title, style]}>{children}</Title>
    <InfoButton title={infoTitle} text={infoText} style={styles.info} />
  </FlexRow>
);

/**
 * The title takes the width that the button leaves, so a long one wraps and does not push the
 * button out.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  title: { flex: 1 },
  info: { marginTop: 28, marginLeft: Spacing.S8 },
});
