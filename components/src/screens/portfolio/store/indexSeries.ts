/*
 * Prepares the time series of a combined index for the report, passing two on as they are and
 * raising the volatility by 100.
 */
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';

const INDEX_BASE = 100;

/** Lets the volatility share an axis with series that begin at 100. */
export const rebaseVolatilityTimeSeries = (series: readonly TimeSeriesPoint[]): TimeSeriesPoint[] =>
  series.map(({ date, value }) => ({ date, value: value + INDEX_BASE }));

/**
 * A missing volatility series becomes an empty list; a value of 12.5 becomes 112.5.
 */
export const toReportTimeSeries = (index: CombinedIndex) => ({
  twrTimeSeries: index.twrTimeSerie,
  marketValueTimeSeries: index.marketValueTimeSeries,
  volatilityTimeSeries: rebaseVolatilityTimeSeries(index.volatilityTimeSeries ?? []),
});
