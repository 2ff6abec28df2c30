/*
 * Provides the headings of form sections: plain, inset at the sides, or with an info button beside
 * the text. They share one style for the space above and below, so sections stay evenly spaced.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconInfo } from '@components/icons/MainIcons';
import { Subtitle } from '@components/kit/boxes';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

interface SubtitleSectionProps {
  children?: ReactNode;
}

/** The heading of one section of a form. */
export const SubtitleSectionNoPadding = ({ children }: SubtitleSectionProps) => (
  <Subtitle style={styles.section}>{children}</Subtitle>
);

export const SubtitleSection = ({ children }: SubtitleSectionProps) => (
  <Subtitle style={[styles.section, styles.inset]}>{children}</Subtitle>
);

interface SubtitleSectionWithInfoProps extends SubtitleSectionProps {
  /** Translation keys, or finished texts. */
  infoTitle?: string;
  /**
   * Passed on untouched; Schedule, for one, gives a key here.
   */
  infoText: string;
}

/**
 * The section margins belong to the row, so the heading inside drops its own bottom margin, or the
 * space would be added twice. It may also shrink, so that a long heading wraps and leaves room for
 * the button.
 */
export const SubtitleSectionWithInfo = ({ infoTitle, infoText, children }: SubtitleSectionWithInfoProps) => (
  <FlexRow style={styles.section}>
    <Subtitle style={styles.besideInfo}>{children}</Subtitle>
    <InfoButton
      title={infoTitle}
      text={infoText}
      infoElement={<IconInfo color={Colors.gray40} width={16} height={16} />}
    />
  </FlexRow>
);

const styles = StyleSheet.create({
  section: { marginTop: Spacing.S32, marginBottom: Spacing.S16 },
  inset: { paddingHorizontal: Spacing.PADDING },
  besideInfo: { marginBottom: 0, marginRight: Spacing.S8, flexShrink: 1 },
});
