/*
 * Works out the key figures of a value series for a chosen period: returns over several spans,
 * volatility and the Sharpe ratio. The series is first cut to the period, and the figures are
 * taken from that cut, except the return since inception, which needs the whole series. Spans such
 * as one month count back from the last point of the cut, not from today.
 */
import { subMonths } from 'date-fns/subMonths';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { formatDateDash } from '@core/helpers/formatDates';

import { performanceSince, roundToCents } from './performance';

const BANKING_DAYS = 252;
/** The yearly volatility of the last points, in percent. */
function volatilityAt(series: TimeSeriesPoint[], end: number): number {
  // The end is a count of points, not an index. Of 300 points the window takes the last 252, from
  // index 48; a shorter series gives all but its first point.
  const window = series.slice(Math.max(1, end - BANKING_DAYS), end);
  // A step from 100 to 102 is a change of 0.02. The window's first point has nothing before it and
  // counts as no change.
  const changes = window.map(({ value }, index) => value / (window[index - 1]?.value ?? value) - 1);
  const mean = changes.reduce((sum, change) => sum + change, 0) / changes.length;
  const variance = changes.reduce((sum, change) => sum + (change - mean) ** 2, 0) / changes.length;
  // Variance grows with time, so it is scaled to a year before the root is taken: a daily
  // deviation of 0.01 gives about 15.87 percent.
  return roundToCents(Math.sqrt(variance * BANKING_DAYS) * 100);
}

/** An index over part of a series. A customer without history gets an empty one. */
export function combinedIndex(
  whole: TimeSeriesPoint[],
  unrealizedProfit: number,
  beginDate = '',
  endDate = '',
): CombinedIndex {
  // Dates are compared as text. The end is compared by day alone, so points with a time on the
  // last day still belong.
  const series = whole.filter(({ date }) => date >= beginDate && (!endDate || date.slice(0, 10) <= endDate));
  const last = series[series.length - 1];
  if (!last) return {};

  const monthsAgo = (months: number) => formatDateDash(subMonths(new Date(last.date), months));
  const year = Number(last.date.slice(0, 4));
  const lastYear = series.filter(({ date }) => date.startsWith(String(year - 1)));
  // A flat series has a volatility of 0, and the Sharpe ratio is then set to 0 instead of being
  // divided by it.
  const volatilityEnd = volatilityAt(series, series.length);
  const hasYear = series.length > BANKING_DAYS;
  return {
    beginDate: series[0].date,
    endDate: last.date,
    twrTimeSerie: series,
    marketValueTimeSeries: [],
    volatilityTimeSeries: [],
    marketValueChange: { unrealizedProfit },
    performance: performanceSince(series, series[0].date),
    sharpe: volatilityEnd ? roundToCents(performanceSince(series, monthsAgo(12)) / volatilityEnd) : 0,
    volatilityEndValue: hasYear ? { date: last.date, value: volatilityEnd } : undefined,
    volatilityStartValue: hasYear
      ? { date: series[0].date, value: volatilityAt(series, Math.floor(series.length / 2)) }
      : undefined,
    performance1M: performanceSince(series, monthsAgo(1)),
    performance3M: performanceSince(series, monthsAgo(3)),
    performance1Year: performanceSince(series, monthsAgo(12)),
    performanceLastYear: lastYear.length > 1 ? performanceSince(lastYear, lastYear[0].date) : undefined,
    performanceSinceInception: performanceSince(whole, whole[0].date),
  };
}
