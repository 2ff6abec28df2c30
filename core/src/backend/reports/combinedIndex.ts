import type { MarketValueChange } from './portfolio';
import type { TimeSeriesPoint } from './yieldHistory';

/** The index of a set of portfolios as the back end sends it. A customer with little history lacks much of it. */
export interface CombinedIndex {
  beginDate?: string;
  endDate?: string;
  startDate?: string;
  twrTimeSerie?: TimeSeriesPoint[];
  marketValueTimeSeries?: TimeSeriesPoint[];
  volatilityTimeSeries?: TimeSeriesPoint[];
  marketValueChange?: Partial<MarketValueChange> & { unrealizedProfit?: number };
  performance?: number;
  sharpe?: number;
  volatility?: number;
  volatilityChange?: number;
  volatilityStartValue?: TimeSeriesPoint;
  volatilityEndValue?: TimeSeriesPoint;
  performance1M?: number;
  performance3M?: number;
  performance1Year?: number;
  performanceLastYear?: number;
  performanceSinceInception?: number;
  performanceYtd?: number;
}
