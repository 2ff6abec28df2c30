import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { isNarrowDevice } from '@components/kit/layout';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import {
  FROM_BEGINNING,
  LAST_YEAR,
  PAST_FIVE_YEARS,
  PAST_MONTH,
  PAST_THREE_YEARS,
  PAST_YEAR,
  SIX_MONTHS,
  YEAR_TO_DATE,
} from '@core/helpers/dateRanges';
import {
  type DateInput,
  formatDate,
  formatDateDash,
  formatDateWithoutYear,
  readDate,
} from '@core/helpers/formatDates';

type Series = readonly TimeSeriesPoint[];

/** Everything that the drawing of a yield chart needs. */
export interface PortfolioChartProps {
  /** Width of the right-hand margin, which holds the value axis. */
  offsetX: number;
  domainBottom: number;
  domainTop: number;
  data: { time: string; value: number }[];
  dateFormatFunction: (date: DateInput) => string;
  minDate?: Date;
  midDate?: Date;
  maxDate?: Date;
  marketValueChangePercent: number;
}

/** A line of more points says nothing more on the width of a screen. */
const MANY_POINTS = 365;
const THINNING_STEP = 7;
const thinnedScales = [FROM_BEGINNING, PAST_THREE_YEARS, PAST_FIVE_YEARS];

const monthsBack: Readonly<Record<string, number | undefined>> = {
  [PAST_MONTH]: 1,
  [SIX_MONTHS]: 6,
  [PAST_YEAR]: 12,
  [PAST_THREE_YEARS]: 36,
  [PAST_FIVE_YEARS]: 60,
};

/** The first and every nth item, and always the last one. */
export const takeEveryNth = <Item>(items: readonly Item[], n: number): Item[] =>
  items.filter((_, index) => index % n === 0 || index === items.length - 1);

export const calculateFrequency = (count: number, items: readonly unknown[]) =>
  Math.round(items.length / count);

/** Dates are compared as texts: reading thousands of them on each change of the scale would be felt. */
function windowOf(scale: string, series: Series, now: Date): Series {
  const since = (day: Date) => {
    const firstDay = formatDateDash(day);
    return series.filter(({ date }) => date >= firstDay);
  };
  const months = monthsBack[scale];
  if (months) return since(subMonths(subDays(now, 1), months));
  if (scale === YEAR_TO_DATE) return since(startOfYear(now));
  if (scale === LAST_YEAR) return series.filter(({ date }) => date.startsWith(`${now.getFullYear() - 1}-`));
  return series;
}

/** The part of a series that a time scale shows. */
export function filterYieldHistoryByScale(
  scale: string,
  series: Series,
  now: DateInput = new Date(),
): Series {
  const points = windowOf(scale, series, readDate(now));
  const isThinned = thinnedScales.includes(scale) && points.length > MANY_POINTS;
  return isThinned ? takeEveryNth(points, THINNING_STEP) : points;
}

function domainOf(values: number[]): [bottom: number, top: number] {
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  const spread = highest - lowest;
  return spread <= 1
    ? [lowest - spread, highest + spread]
    : [Math.floor(lowest - spread / 5), Math.ceil(highest + spread / 5)];
}

function datesOf(points: Series): Pick<PortfolioChartProps, 'minDate' | 'midDate' | 'maxDate'> {
  const days = points.map(({ date }) => date).sort();
  const [minDate, maxDate] = [readDate(days[0]), readDate(days[days.length - 1])];
  const midDate = points.length > 2 ? new Date((minDate.getTime() + maxDate.getTime()) / 2) : undefined;
  return { minDate, midDate, maxDate };
}

/** The series over a time scale, as an index that begins at 100. */
export function toPortfolioChartProps(series: Series, scale: string): PortfolioChartProps {
  // A day without a value would plunge the line to nothing.
  const points = filterYieldHistoryByScale(scale, series).filter(({ value }) => Number.isFinite(value));
  const showsDays = scale === PAST_MONTH || (scale === YEAR_TO_DATE && points.length <= 31);
  const look = {
    offsetX: isNarrowDevice() ? 79 : 91,
    dateFormatFunction: showsDays ? formatDateWithoutYear : formatDate,
  };
  // An index of nothing cannot be followed.
  const base = points[0]?.value;
  if (!base) return { ...look, domainBottom: 100, domainTop: 100, data: [], marketValueChangePercent: 0 };

  const data = points.map(({ date, value }) => ({ time: date, value: (value / base) * 100 }));
  const [domainBottom, domainTop] = domainOf(data.map(({ value }) => value));
  const marketValueChangePercent = data[data.length - 1].value - 100;
  return { ...look, ...datesOf(points), domainBottom, domainTop, data, marketValueChangePercent };
}
