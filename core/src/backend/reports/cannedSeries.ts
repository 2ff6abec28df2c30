import { subDays } from 'date-fns/subDays';
import { formatDateDash } from '@core/helpers/formatDates';
import type { TimeSeriesPoint, YieldHistoryReply } from './yieldHistory';

/** Always the same numbers for the same seed, between 0 and 1. */
export function randomNumbers(seed: number) {
  let state = seed % 2147483647 || 1;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

export interface Course {
  days: number;
  seed: number;
  /** Expected change a day, as a fraction. */
  drift: number;
  /** Size of the daily swings, as a fraction. */
  swing: number;
}

const isWeekend = (date: Date) => date.getDay() === 0 || date.getDay() === 6;
/** Left out, because other years have no such day when a series is moved to them. */
const isLeapDay = (date: Date) => date.getMonth() === 1 && date.getDate() === 29;

/** An index that starts at 100 and ends yesterday, with a point for each banking day. */
export function indexSeries({ days, seed, drift, swing }: Course): TimeSeriesPoint[] {
  const random = randomNumbers(seed);
  const today = new Date();
  const series: TimeSeriesPoint[] = [];
  let value = 100;
  for (let daysAgo = days; daysAgo >= 1; daysAgo--) {
    const date = subDays(today, daysAgo);
    if (isWeekend(date) || isLeapDay(date)) continue;
    series.push({ date: `${formatDateDash(date)}T00:00:00`, value: Math.round(value * 1000) / 1000 });
    value *= 1 + drift + (random() + random() - 1) * swing;
  }
  return series;
}

export function yieldHistoryReply(twrTimeSerie: TimeSeriesPoint[]): YieldHistoryReply {
  const sinceLastVisit = twrTimeSerie[Math.max(0, twrTimeSerie.length - 6)];
  const last = twrTimeSerie[twrTimeSerie.length - 1];
  if (!last) return {};
  return {
    beginDate: twrTimeSerie[0].date,
    endDate: last.date,
    twrChangeValue: Math.round((last.value / sinceLastVisit.value - 1) * 10000) / 100,
    twrChangeDate: sinceLastVisit.date,
    twrTimeSerie,
  };
}
