/*
 * Lays the scale picker over a strip that keeps room for it, and on small layouts puts the change
 * figures into that strip. The picker is placed absolutely and takes no height of its own, so the
 * strip's measures have to follow those of the picker's row.
 */
import { StyleSheet, View } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { isWeb } from '@core/platform/platformFlags';
import { HistoryScaleButtons } from './HistoryScaleButtons';
import { MarketValueChangeRow } from './MarketValueChangeRow';

interface PortfolioProfitContentProps {
  /**
   * The three flags are passed on under the names of OptionalScales. Three and five years are not
   * passed, so the portfolio's picker does not offer them.
   */
  showYearToDateFilter: boolean;
  showPastMonthFilter: boolean;
  showSixMonthsFilter: boolean;
  setHistoryScale: (scale: string) => void;
  /** In euros. */
  marketValueChange?: number;
  marketValueChangePercent: number;
}

/** What stands above the portfolio's yield chart. */
export function PortfolioProfitContent({
  showYearToDateFilter,
  showPastMonthFilter,
  showSixMonthsFilter,
  setHistoryScale,
  marketValueChange,
  marketValueChangePercent,
}: PortfolioProfitContentProps) {
  const { isSmall } = useLayout();
  return (
    <>
      <HistoryScaleButtons
        type="portfolio"
        yearToDate={showYearToDateFilter}
        pastMonth={showPastMonthFilter}
        sixMonth={showSixMonthsFilter}
        marketValueChangePercent={isWeb ? marketValueChangePercent : undefined}
        onChange={setHistoryScale}
      />
      <View style={[styles.strip, isSmall && styles.figures]}>
        {isSmall && (
          <MarketValueChangeRow
            marketValueChange={marketValueChange}
            marketValueChangePercent={marketValueChangePercent}
          />
        )}
      </View>
    </>
  );
}

/**
 * The top margin of the figures equals the height of the row in HistoryScaleButtons; change one
 * and the other must follow, or the figures slide under the picker.
 */
const styles = StyleSheet.create({
  strip: { minHeight: Spacing.S64, justifyContent: 'center', paddingHorizontal: Spacing.S20 },
  figures: { marginTop: Spacing.S56, paddingVertical: Spacing.S8, ...SharedStyles.topBorder },
});
