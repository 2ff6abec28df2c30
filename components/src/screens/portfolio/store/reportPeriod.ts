import {
  EARLIEST_POSSIBLE_DATE,
  EARLIEST_POSSIBLE_DATE_CONVERTED,
  FROM_BEGINNING,
  LAST_YEAR,
  PAST_MONTH,
  PAST_YEAR,
  SIX_MONTHS,
  YEAR_TO_DATE,
} from '@core/helpers/dateRanges';
import { getPreviousYear } from '@core/helpers/dates';
import { formatDateDash } from '@core/helpers/formatDates';

const earliestStart = formatDateDash(EARLIEST_POSSIBLE_DATE);
const earliestRestrictedStart = formatDateDash(EARLIEST_POSSIBLE_DATE_CONVERTED);

/** The ranges on offer, each with the end of its text's key and the number in the text. */
export const dateRangeValues = () => [
  { id: FROM_BEGINNING, value: 'from-start' },
  { id: LAST_YEAR, value: `year-with-number-${getPreviousYear(new Date())}` },
  { id: PAST_YEAR, value: 'year' },
  { id: SIX_MONTHS, value: 'months-6' },
  { id: YEAR_TO_DATE, value: 'start-of-year' },
  { id: PAST_MONTH, value: 'month' },
];

interface Period {
  dateRange: string;
  startDate: string;
  /** A portfolio among those selected is restricted: its history has a later start. */
  additionalFilterRestrictions: boolean;
}

export const startWithin = (startDate: string, isRestricted: boolean) =>
  isRestricted && startDate < earliestRestrictedStart ? earliestRestrictedStart : startDate;

/** Without a begin date the back end begins where the history does. */
export function indexBeginDate({ dateRange, startDate, additionalFilterRestrictions }: Period) {
  if (dateRange === FROM_BEGINNING && !additionalFilterRestrictions) return '';
  return startWithin(startDate, additionalFilterRestrictions);
}

export function benchmarkFromDate({ dateRange, startDate, additionalFilterRestrictions }: Period) {
  if (dateRange !== FROM_BEGINNING) return startDate;
  return additionalFilterRestrictions ? earliestRestrictedStart : earliestStart;
}
