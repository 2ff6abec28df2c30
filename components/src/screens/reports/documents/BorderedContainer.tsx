/*
 * Gives the items of document lists their common frame: border, rounded corners and white ground.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/**
 * Exported by itself for elements that need the same look without the container's padding and
 * margin.
 */
export const documentFrame = {
  borderWidth: 1,
  borderColor: Colors.gray40,
  borderRadius: BorderRadius.default,
  backgroundColor: Colors.white,
} as const;

interface BorderedContainerProps {
  /**
   * Applied after the container's own style, so it wins. TabBox uses this to remove the bottom
   * margin.
   */
  style?: StyleProp<ViewStyle>;
}

/** The frame of one document, order or notice in a list. */
export const BorderedContainer = ({ style, children }: PropsWithChildren<BorderedContainerProps>) => (
  <View style={[styles.container, style]}>{children}</View>
);

const styles = StyleSheet.create({
  container: {
    width: '100%',
    justifyContent: 'space-between',
    marginBottom: Spacing.S8,
    padding: Spacing.S16,
    ...documentFrame,
  },
});
