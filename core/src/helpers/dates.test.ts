/*
 * Pins down the edges of the date helpers with a faked clock: ranges that meet a month, year or
 * leap-day boundary, limits that count to the second, and the days on which an identity card
 * expires or needs renewal. Ranges are compared as formatted days, so a result that slips by one
 * day shows. Times are written without a zone and so are local.
 */
import {
  CUSTOM_DATE_RANGE,
  dateRangeToDates,
  FROM_BEGINNING,
  LAST_YEAR,
  PAST_MONTH,
  PAST_YEAR,
  YEAR_TO_DATE,
} from './dateRanges';
import { isDateMoreThanYearAgo, isDateUpcomingInTwoMonths } from './dates';
import {
  formatDateDash,
  formatDateFull,
  formatDateWithoutLeadingZeros,
  getDateYearAgo,
  getDistanceInFullDays,
} from './formatDates';
import { identityCardUpdateNeeded, identityCardValid } from './identityCard';

const isNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });
afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-01', YEAR_TO_DATE, '2027-01-01', '2026-12-31'],
  ['2027-03-31', PAST_MONTH, '2027-02-28', '2027-03-30'],
  ['2028-02-29', PAST_YEAR, '2027-02-28', '2028-02-28'],
  ['2028-02-29', LAST_YEAR, '2027-01-01', '2027-12-31'],
  ['2028-02-29', FROM_BEGINNING, '2007-01-01', '2028-02-28'],
  ['2028-02-29', CUSTOM_DATE_RANGE, '', ''],
])('on %s, %s runs from %s to %s', (day, range, start, end) => {
  // Half past midnight: in zones ahead of UTC, a day taken in UTC would still be the previous one.
  isNow(`${day}T00:30:00`);
  const dates = dateRangeToDates(range);
  // The custom range has nothing that can be read as a date, hence the empty texts.
  expect([formatDateDash(dates[0]), formatDateDash(dates[1])]).toEqual([start, end]);
});

test('restricted portfolios begin in 2022', () => {
  expect(formatDateDash(dateRangeToDates(FROM_BEGINNING, true)[0])).toBe('2022-01-01');
});

test('a year and two months are counted to the moment', () => {
  isNow('2027-05-15T12:00:00');
  // Exactly a year is not more than a year, because isBefore is strict.
  expect(isDateMoreThanYearAgo('2026-05-15T12:00:00')).toBe(false);
  expect(isDateMoreThanYearAgo('2026-05-15T11:59:59')).toBe(true);
  expect(isDateUpcomingInTwoMonths('2027-07-15T12:00:00')).toBe(false);
  expect(isDateUpcomingInTwoMonths('2027-07-15T11:59:59')).toBe(true);
  // These are 47 hours, which hold one full day.
  expect(getDistanceInFullDays('2027-05-13T13:00:00')).toBe(1);
});

test('a leap day a year ago is 1 March', () => {
  isNow('2028-02-29T12:00:00');
  // setFullYear rolls 29 February 2027 over to 1 March, while subMonths would stop at 28 February.
  expect(formatDateFull(getDateYearAgo())).toBe('01.03.2027');
});

test.each([
  ['a day', '2000-01-01', '1.1.2000'],
  ['tens', '2010-10-20T23:59:59', '20.10.2010'],
  ['a missing date', null, ''],
  ['no date', 'soon', ''],
])('day.month.year of %s', (_, date, text) => expect(formatDateWithoutLeadingZeros(date)).toBe(text));

// The clocks change on 28 March 2027, so sixty days are an hour short.
test.each([
  ['2027-04-16T00:00:00', true, false],
  ['2027-04-15T00:00:00', true, true],
  ['2027-02-16T00:00:00', true, true],
  ['2027-02-15T00:00:00', false, true],
])('on 15 February, a document until %s: valid %s, to be renewed %s', (validity, isValid, isNeeded) => {
  isNow('2027-02-15T12:00:00');
  expect(identityCardValid(validity)).toBe(isValid);
  // 16 April is 60 calendar days away (13 + 31 + 16), which is not under the limit; 15 April is
  // 59.
  expect(identityCardUpdateNeeded('2027-02-15', validity)).toBe(isNeeded);
});
