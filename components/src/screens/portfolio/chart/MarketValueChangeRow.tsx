/*
 * Shows the change over a time scale as a sum in euros, a coloured percentage and an info button.
 * The percentage and the button share an inner row, so they move to the next line together when
 * the sum leaves them no room.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlexRow, SizeLargeResponsive } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { getChangeColor } from '@core/constants/Colors';
import { formatCurrencyWithPrefix } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { appStore } from '@core/stores/appStore';
import { MarketValueInfoButton } from './MarketValueInfoButton';

const TOO_LARGE = 1_000_000_000;

interface MarketValueChangeRowProps {
  /** In euros. */
  marketValueChange?: number;
  /**
   * Zero is a figure and is shown; without a value the info button stands alone.
   */
  marketValueChangePercent?: number;
  style?: StyleProp<ViewStyle>;
}

/** The change over the chosen time scale. */
export const MarketValueChangeRow = observer(function MarketValueChangeRow({
  marketValueChange,
  marketValueChangePercent,
  style,
}: MarketValueChangeRowProps) {
  // Zero and undefined are both falsy, so neither shows a sum. The result can be the number 0
  // itself, which is why the row picks with a ternary: && would hand React Native a bare 0 outside
  // a text. The limit holds in both directions: -999,999,999 is shown, 1,000,000,000 is not.
  const showsEuros = marketValueChange && Math.abs(marketValueChange) < TOO_LARGE && appStore.showEuroProfit;
  const large = { fontSize: SizeLargeResponsive() };
  return (
    <FlexRow style={[styles.row, style]}>
      {showsEuros ? (
        <TextDefault type="h2" numberOfLines={1} adjustsFontSizeToFit style={[styles.euros, large]}>
          {formatCurrencyWithPrefix(marketValueChange)}
        </TextDefault>
      ) : null}
      <FlexRow style={styles.percent}>
        {marketValueChangePercent !== undefined && (
          <TextDefault type="h2" style={[large, { color: getChangeColor(marketValueChangePercent) }]}>
            {formatFundProfit(marketValueChangePercent, true)}
          </TextDefault>
        )}
        <MarketValueInfoButton style={styles.info} />
      </FlexRow>
    </FlexRow>
  );
});

const styles = StyleSheet.create({
  // On a narrow phone a large sum takes a line of its own.
  row: { flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.S16 },
  euros: { flexShrink: 1 },
  percent: { alignItems: 'center' },
  // The icon may end where the row does, whatever its room for fingers.
  info: { padding: Spacing.S8, marginRight: -Spacing.S8 },
});
