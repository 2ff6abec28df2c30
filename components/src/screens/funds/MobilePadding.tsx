import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { webNonSmall } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';

/** Phones have a margin at the sides of a page, wide browser windows a column in the middle. */
export const MobilePadding = ({ children }: PropsWithChildren) =>
  webNonSmall ? (
    <View style={styles.column}>{children}</View>
  ) : (
    <PaddingHorizontal>{children}</PaddingHorizontal>
  );

const styles = StyleSheet.create({ column: { width: 640, alignSelf: 'center' } });
