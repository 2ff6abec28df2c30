/*
 * Puts content in a rounded box with a thin border. BorderContainer sets shape and spacing, and
 * the other two wrap it with a border colour placed ahead of the caller's style, so that the
 * caller's still wins.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { BorderRadius, Spacing } from './tokens';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/**
 * Sets no border colour itself; one has to come in through the style.
 */
export const BorderContainer = ({ style, children }: Styled) => (
  <View style={[styles.container, style]}>{children}</View>
);

/** For neutral notes. */
export const InfoContainer = ({ style, children }: Styled) => (
  <BorderContainer style={[{ borderColor: Colors.border }, style]}>{children}</BorderContainer>
);

/** For notices that need attention. */
export const WarningContainer = ({ style, children }: Styled) => (
  <BorderContainer style={[{ borderColor: Colors.warning }, style]}>{children}</BorderContainer>
);

const styles = StyleSheet.create({
  container: {
    borderRadius: BorderRadius.default,
    borderWidth: 1,
    padding: Spacing.S16,
    marginTop: Spacing.S16,
  },
});
