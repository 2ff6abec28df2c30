/*
 * Wraps the parts of an archive section so that they share one side padding. The top part adds
 * space above and the bottom part below, and a caller's style comes last in these wrappers, so it
 * can override them.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

// The parts of a section of the archive: its heading, what follows, and its end.

type FrameProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export const TopView = ({ style, children }: FrameProps) => (
  <View style={[styles.sides, styles.top, style]}>{children}</View>
);

export const SectionHeading = ({ children }: { children: string }) => (
  <TopView>
    <TextDefault type="h4" accessibilityRole="header">
      {children}
    </TextDefault>
  </TopView>
);

/**
 * Adds no space above or below, so a section that ends with it needs a Spacer to close it.
 */
export const MiddleView = ({ style, children }: FrameProps) => (
  <View style={[styles.sides, style]}>{children}</View>
);

export const BottomView = ({ style, children }: FrameProps) => (
  <View style={[styles.sides, styles.bottom, style]}>{children}</View>
);

/**
 * Brings its own gap above, so the part before it needs no bottom padding.
 */
export const SectionDivider = () => <Divider style={{ marginTop: Spacing.S16 }} />;

const styles = StyleSheet.create({
  sides: { paddingHorizontal: Spacing.PADDING },
  top: { paddingTop: Spacing.PADDING },
  bottom: { paddingBottom: Spacing.PADDING },
});
