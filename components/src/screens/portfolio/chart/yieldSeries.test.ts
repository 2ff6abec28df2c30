/*
 * Checks how daily yield values are cut to a time scale, thinned and turned into the record that
 * the chart draws. Generated series of consecutive days go through filterYieldHistoryByScale or
 * toPortfolioChartProps, and the tests compare the remaining days, the value range and the
 * formatted dates. The window depends on the present day, so it is passed in, taken from the real
 * clock or set with fake timers.
 */
import { addDays } from 'date-fns/addDays';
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
import { formatDateDash } from '@core/helpers/formatDates';
import { filterYieldHistoryByScale, toPortfolioChartProps } from './yieldSeries';

/** A value for each day from a date on. */
const series = (start: string, values: readonly number[]) =>
  values.map((value, index) => ({
    date: `${formatDateDash(addDays(new Date(`${start}T00:00:00`), index))}T00:00:00`,
    value,
  }));
const daily = (start: string, count: number) => series(start, Array<number>(count).fill(100));

afterEach(() => jest.useRealTimers());

describe('the window of a time scale', () => {
  // Ends on 2025-04-01, a day after `now`, which shows that only the past year has an upper bound.
  const sixYears = daily('2019-04-02', 2192);
  const now = '2025-03-31T10:00:00';

  // The windows of months count back from yesterday: 2025-03-30 less one month is 2025-02-28, as
  // February has no 30th. A scale without a rule, such as CUSTOM, keeps the whole series.
  test.each([
    [PAST_MONTH, '2025-02-28', '2025-04-01'],
    [SIX_MONTHS, '2024-09-30', '2025-04-01'],
    [PAST_YEAR, '2024-03-30', '2025-04-01'],
    [PAST_THREE_YEARS, '2022-03-30', '2025-04-01'],
    [PAST_FIVE_YEARS, '2020-03-30', '2025-04-01'],
    [YEAR_TO_DATE, '2025-01-01', '2025-04-01'],
    [LAST_YEAR, '2024-01-01', '2024-12-31'],
    [FROM_BEGINNING, '2019-04-02', '2025-04-01'],
    ['CUSTOM', '2019-04-02', '2025-04-01'],
  ])('%s runs from %s to %s', (scale, first, last) => {
    const days = filterYieldHistoryByScale(scale, sixYears, now).map(({ date }) => date.slice(0, 10));
    expect([days[0], days[days.length - 1]]).toEqual([first, last]);
  });

  test('the year to date is that of today, also on its first day', () => {
    const aroundNewYear = daily('2024-12-30', 3);
    expect(filterYieldHistoryByScale(YEAR_TO_DATE, aroundNewYear, '2025-01-01T10:00:00')).toHaveLength(1);
  });

  // Thinning starts above 365 points and keeps every seventh. Of 366 points, indexes 0 to 364 give
  // 53 and the last one makes 54; of 421, the last index 420 is itself a multiple of 7, so 61
  // remain.
  test.each([
    [FROM_BEGINNING, 365, 365],
    [FROM_BEGINNING, 366, 54],
    [FROM_BEGINNING, 421, 61],
    [PAST_FIVE_YEARS, 1826, 262],
    ['CUSTOM', 1826, 1826],
  ])('%s of %i points shows %i, the last one once', (scale, count, shown) => {
    // Starts count - 1 days ago, so that the last point falls on today.
    const all = daily(formatDateDash(addDays(new Date(), 1 - count)), count);
    const points = filterYieldHistoryByScale(scale, all);
    expect(points).toHaveLength(shown);
    expect(points.indexOf(all[count - 1])).toBe(shown - 1);
  });
});

describe('the chart record', () => {
  // Above a spread of 1, a fifth of it is added at each end before rounding outwards: 100 to 104
  // gives 99.2 and 104.8, hence 99 and 105. Up to 1, the spread itself is added, unrounded.
  test.each([
    ['a wide range ends at whole percents', [100, 104, 102], [99, 105], 2],
    ['a narrow range is doubled on both sides', [100, 100.4, 100.2], [99.6, 100.8], 0.2],
    ['another base', [120, 126, 123], [99, 106], 2.5],
    ['a flat line', [104, 104], [100, 100], 0],
    ['days without a value', [null as never, 100, null as never, 102], [99, 103], 2],
  ])('%s', (_, values, [bottom, top], change) => {
    const chart = toPortfolioChartProps(series('2024-01-01', values), FROM_BEGINNING);
    expect(chart.domainBottom).toBeCloseTo(bottom);
    expect(chart.domainTop).toBeCloseTo(top);
    expect(chart.marketValueChangePercent).toBeCloseTo(change);
  });

  // Dividing a value by itself gives exactly 1, whereas multiplying by 100 first could leave a
  // rounding error.
  test('begins at exactly 100', () => {
    const firsts = Array.from({ length: 200 }, (_, index) => 90 + index * 0.37);
    const starts = firsts.map(
      (value) => toPortfolioChartProps(series('2024-01-01', [value]), 'CUSTOM').data[0],
    );
    expect(new Set(starts.map(({ value }) => value))).toEqual(new Set([100]));
  });

  // The first value is the divisor, so a missing or zero one yields an empty chart.
  test.each([[[]], [[0, 5]]])('an index of %j shows nothing', (values) => {
    expect(toPortfolioChartProps(series('2024-01-01', values), FROM_BEGINNING)).toMatchObject({
      data: [],
      marketValueChangePercent: 0,
    });
  });

  // Days are shown for the past month and for a year to date of at most 31 points, otherwise
  // months. A middle date needs at least three points.
  test.each([
    [PAST_MONTH, '2025-02-01', 2, ['01.02', undefined, '02.02']],
    [YEAR_TO_DATE, '2025-01-01', 31, ['01.01', '16.01', '31.01']],
    [YEAR_TO_DATE, '2025-01-01', 32, ['1/2025', '1/2025', '2/2025']],
    [PAST_YEAR, '2024-06-01', 3, ['6/2024', '6/2024', '6/2024']],
  ])('%s from %s with %i points is dated %j', (scale, start, count, dates) => {
    // Months count from zero here, so this is 3 February 2025.
    jest.useFakeTimers({ now: new Date(2025, 1, 3) });
    const chart = toPortfolioChartProps(daily(start, count), scale);
    const { minDate, midDate, maxDate, dateFormatFunction } = chart;
    expect([minDate, midDate, maxDate].map((date) => date && dateFormatFunction(date))).toEqual(dates);
  });
});
