import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** As wide as a phone allows, and in the middle where there is more room. */
export const RecurringOrderColumn = ({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[styles.column, style]}>{children}</View>
);

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: 640, alignSelf: 'center' } });
