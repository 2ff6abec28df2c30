import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box, BoxWithPadding } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

export interface SumBoxItem {
  title: string;
  value: string;
  color: string;
  /** Left out of the lines of a phone. */
  hidden?: boolean;
  /** Keeps its place among the boxes of a wide window, unseen. */
  invisible?: boolean;
  /** Under the value of a box. */
  subtitle?: ReactNode;
}

/** The sums of a report: boxes side by side in a wide window, else the lines of one box. */
export function SumBoxes({ items }: { items: readonly SumBoxItem[] }) {
  const { isWide } = useLayout();
  return isWide ? (
    <View style={styles.boxes}>
      {items.map(({ title, value, color, invisible, subtitle }) => (
        <BoxWithPadding key={title} style={[styles.box, invisible && styles.invisible]}>
          <TextDefault type="t2" color={Colors.textSecondary}>
            {title}
          </TextDefault>
          <TextDefault type="h3" color={color}>
            {value}
          </TextDefault>
          {subtitle}
        </BoxWithPadding>
      ))}
    </View>
  ) : (
    <Box style={styles.card}>
      <View style={styles.lines}>
        {items.map(
          ({ title, value, color, hidden }, index) =>
            !hidden && (
              <FlexRow key={title} style={[styles.line, index > 0 && SharedStyles.topBorder]}>
                <TextDefault type="t2" color={Colors.textSecondary} style={styles.title}>
                  {title}
                </TextDefault>
                <TextDefault type="h5" color={color} style={styles.value}>
                  {value}
                </TextDefault>
              </FlexRow>
            ),
        )}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  boxes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.S20,
    width: '100%',
    maxWidth: 1200,
    alignSelf: 'center',
    marginTop: Spacing.S24,
  },
  // Four in a line at most.
  box: { flex: 1, minWidth: '23%' },
  invisible: { opacity: 0 },
  card: { marginTop: Spacing.S16 },
  // Keeps a line above the first sum inside the round corners. On the card itself it would cost iPhones the shadow.
  lines: { overflow: 'hidden', borderRadius: BorderRadius.default },
  line: { justifyContent: 'space-between', alignItems: 'center', padding: Spacing.S16 },
  title: { flexShrink: 1, marginRight: Spacing.S8 },
  value: { flexShrink: 0, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
