import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';

/** The tabs of a screen, side by side. On a phone the row can be dragged sideways. */
export function TransactionCategoryContainer({ children }: PropsWithChildren) {
  const { isSmall } = useLayout();
  return (
    <ScrollView
      horizontal
      role="tablist"
      scrollEnabled={isSmall}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As high as its tabs, also in a column with room to spare.
  row: { flexGrow: 0, marginBottom: Spacing.S24 },
  // Tabs may share out the whole width.
  tabs: { flexGrow: 1 },
});
