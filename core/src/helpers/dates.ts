/*
 * Works out the days and limits that dates are measured against: now, yesterday, some months back,
 * the edges of a year and a few fixed starts. Where the current time matters it is read at the
 * call, not when the module loads, so results move on in a long-running app and follow a faked
 * clock.
 */
import { endOfYesterday } from 'date-fns/endOfYesterday';
import { isBefore } from 'date-fns/isBefore';
import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { type DateInput, readDate } from './formatDates';

export const today = () => new Date();
/**
 * The last millisecond of yesterday, so a comparison up to it takes in the whole day.
 */
export const yesterday = () => endOfYesterday();

/** A day that the earlier month lacks becomes its last day. */
export const dateMonthAgo = () => subMonths(new Date(), 1);
export const dateSixMonthsAgo = () => subMonths(new Date(), 6);
export const dateYearAgo = () => subMonths(new Date(), 12);

export const firstDayOfYear = (date: DateInput) => startOfYear(readDate(date));
export const firstDayOfThisYear = () => firstDayOfYear(new Date());
/**
 * 29 February 2028 goes by way of 28 February 2027 to 1 January 2027.
 */
export const firstDayOfPreviousYear = () => firstDayOfYear(dateYearAgo());
/**
 * Months count from 0, so 11 is December. The time is the midnight that begins the day, not its
 * end.
 */
export const lastDayOfPreviousYear = () => new Date(dateYearAgo().getFullYear(), 11, 31);
export const firstOf2007 = () => new Date(2007, 0, 1);
export const firstOf2022 = () => new Date(2022, 0, 1);
/**
 * An instant in UTC, unlike the two above, which are local midnights.
 */
export const firstOf1970 = () => new Date(0);
export const getPreviousYear = (date: DateInput) => readDate(date).getFullYear() - 1;

export const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Not for a moment ahead, either: the phone's clock has been set back since. */
export function isWithinLast(ms: number, moment: number) {
  const age = Date.now() - moment;
  return age >= 0 && age < ms;
}

/**
 * An unreadable date gives false, since no comparison with NaN holds.
 */
const isMoreThanMonthsAgo = (date: DateInput, months: number) =>
  isBefore(readDate(date), subMonths(new Date(), months));

export const isDateMoreThanYearAgo = (date: DateInput) => isMoreThanMonthsAgo(date, 12);
export const isDateMoreThanElevenMonthsAgo = (date: DateInput) => isMoreThanMonthsAgo(date, 11);
export const isDateMoreThanThirteenMonthsAgo = (date: DateInput) => isMoreThanMonthsAgo(date, 13);

/** Also for a date that has passed. */
export const isDateUpcomingInTwoMonths = (date: DateInput) =>
  isBefore(subMonths(readDate(date), 2), new Date());
