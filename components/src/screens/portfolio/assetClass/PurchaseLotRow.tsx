/*
 * Lays out a position in one of two ways from the same pieces. Normally the share stands in a
 * column of its own, centred beside the title and the figures; with bigNumberOnTheRight it ends
 * the line of the title, and the change ends the line below.
 */
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { ColorFormattedPercentage } from '@components/kit/numbers';
import { TextDefault } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';

interface PurchaseLotRowProps {
  title: string;
  text: string;
  /** A change in percent. */
  numberOnLeft?: number;
  /**
   * Already formatted by the caller and shown as it is, unlike the change, which comes as a
   * number.
   */
  numberOnRight: string;
  /**
   * Each row draws its own upper border; this adds the lower one.
   */
  borderBottom?: boolean;
  /** Sets the numbers at the ends of two lines. */
  bigNumberOnTheRight?: boolean;
}

/** One position with its value, its change and its share. */
export function PurchaseLotRow({
  title,
  text,
  numberOnLeft,
  numberOnRight,
  borderBottom,
  bigNumberOnTheRight,
}: PurchaseLotRowProps) {
  // A change of 0 is left out just like a missing one. The explicit null matters: a bare 0
  // rendered outside a text is an error in React Native.
  const change = numberOnLeft ? (
    <ColorFormattedPercentage medium value={numberOnLeft} style={styles.change} />
  ) : null;
  const share = (
    <TextDefault type="t2" style={styles.share}>
      {numberOnRight}
    </TextDefault>
  );
  return (
    <FlexRow style={[styles.row, borderBottom && SharedStyles.bottomBorder]}>
      <View style={styles.position}>
        <FlexRow style={bigNumberOnTheRight && styles.spread}>
          <TextDefault type="t2" style={styles.title}>
            {title}
          </TextDefault>
          {bigNumberOnTheRight && share}
        </FlexRow>
        <FlexRow style={[styles.figures, bigNumberOnTheRight && styles.spread]}>
          <TextDefault type="t3">{text}</TextDefault>
          {change}
        </FlexRow>
      </View>
      {!bigNumberOnTheRight && share}
    </FlexRow>
  );
}

/**
 * Position and share divide the row four to one, so 300 gives 240 and 60. A long title shrinks and
 * wraps instead of pushing its neighbour out.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.S16, ...SharedStyles.topBorder },
  position: { flex: 4 },
  title: { flexShrink: 1 },
  spread: { justifyContent: 'space-between' },
  figures: { alignItems: 'center' },
  change: { fontSize: FontSize.S12, marginLeft: Spacing.S8 },
  share: { flex: 1, textAlign: 'right' },
});
