/*
 * Wraps each child in a padded row and hands the rows to a `Foldable`, which decides whether they
 * are shown.
 */
import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { Foldable } from './Foldable';

/** Its children stand in rows of their own. */
export const DropDownBox = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <Foldable label={label}>
    {Children.map(children, (child) => (
      <View style={styles.row}>{child}</View>
    ))}
  </Foldable>
);

/**
 * The border is on top, so the first row is also set apart from the header.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: Spacing.PADDING, paddingVertical: Spacing.S16, ...SharedStyles.topBorder },
});
