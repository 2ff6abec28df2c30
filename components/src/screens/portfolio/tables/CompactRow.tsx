/*
 * Lays out a small-screen row: the name with the caller's figures under it on the left, and the
 * share on the right. Cash and other positions both use it and differ just in the figures they
 * pass as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { formatFundProfit } from '@core/helpers/formatPercentages';

interface CompactRowProps {
  name: string;
  /**
   * Exactly 0 leaves the right side blank; other shares are formatted as percentages.
   */
  sharePercentage: number;
  total?: boolean;
  borderBottom?: boolean;
  /** Under the name. */
  children: ReactNode;
}

/** A row of a table on a phone. */
export const CompactRow = ({ name, sharePercentage, total, borderBottom, children }: CompactRowProps) => (
  <FlexRow style={[styles.row, borderBottom && SharedStyles.bottomBorder]}>
    <View style={styles.position}>
      <TextDefault type={total ? 'h6' : 't2'}>{name}</TextDefault>
      <FlexRow style={styles.figures}>{children}</FlexRow>
    </View>
    <TextDefault type={total ? 'h7' : 't3'} style={styles.share}>
      {sharePercentage === 0 ? '' : formatFundProfit(sharePercentage)}
    </TextDefault>
  </FlexRow>
);

/**
 * `position` takes the width that `share` leaves, and `figures` wraps onto another line when its
 * children do not fit.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.S16, paddingHorizontal: Spacing.PADDING },
  position: { flex: 1, paddingRight: Spacing.S8 },
  figures: { alignItems: 'baseline', flexWrap: 'wrap', columnGap: Spacing.S8 },
  // Takes the room that it needs, so that "100,00 %" keeps its sign.
  share: { minWidth: '20%', textAlign: 'right' },
});
