import {
  dateMonthAgo,
  dateSixMonthsAgo,
  dateYearAgo,
  firstDayOfPreviousYear,
  firstDayOfThisYear,
  firstOf2007,
  firstOf2022,
  lastDayOfPreviousYear,
  yesterday,
} from './dates';

export const FROM_BEGINNING = 'FROM_BEGINNING';
export const PAST_YEAR = 'PAST_YEAR';
export const PAST_MONTH = 'PAST_MONTH';
export const SIX_MONTHS = 'SIX_MONTHS';
export const YEAR_TO_DATE = 'YEAR_TO_DATE';
export const LAST_YEAR = 'LAST_YEAR';
export const PAST_THREE_YEARS = 'PAST_THREE_YEARS';
export const PAST_FIVE_YEARS = 'PAST_FIVE_YEARS';
export const CUSTOM_DATE_RANGE = 'CUSTOM';

export const EARLIEST_POSSIBLE_DATE = firstOf2007();
/** For restricted portfolios: one day after the start that "FROM_BEGINNING" gives them. */
export const EARLIEST_POSSIBLE_DATE_CONVERTED = new Date(2022, 0, 2);

export type DateRange = [start?: Date, end?: Date];

const startOf: Readonly<Record<string, (() => Date) | undefined>> = {
  [PAST_MONTH]: dateMonthAgo,
  [PAST_YEAR]: dateYearAgo,
  [SIX_MONTHS]: dateSixMonthsAgo,
  [YEAR_TO_DATE]: firstDayOfThisYear,
};

/** The dates of a report period. A caller that gets none keeps the period it had. */
export function dateRangeToDates(range: string, isRestricted = false): DateRange {
  if (range === LAST_YEAR) return [firstDayOfPreviousYear(), lastDayOfPreviousYear()];
  if (range === FROM_BEGINNING) return [isRestricted === true ? firstOf2022() : firstOf2007(), yesterday()];
  const start = startOf[range];
  return start ? [start(), yesterday()] : [];
}
