import { subYears } from 'date-fns/subYears';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { formatDateDash } from '@core/helpers/formatDates';

export const roundToCents = (value: number) => Math.round(value * 100) / 100;

/** In percent, since the first point on or after a day. */
export function performanceSince(series: readonly TimeSeriesPoint[], day: string): number {
  const start = series.find(({ date }) => date >= day) ?? series[0];
  return roundToCents((series[series.length - 1].value / start.value - 1) * 100);
}

/** In percent a year, over the last years; 0 for a series that is younger. */
export function yearlyPerformance(series: readonly TimeSeriesPoint[], years: number): number {
  const day = formatDateDash(subYears(new Date(), years));
  if (series[0].date > day) return 0;
  return roundToCents(((1 + performanceSince(series, day) / 100) ** (1 / years) - 1) * 100);
}
