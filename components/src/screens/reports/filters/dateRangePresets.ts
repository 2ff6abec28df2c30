import type { TFunction } from 'i18next';
import { profitFilterTranslateHelper } from '@components/kit/textHelpers';
import { FROM_BEGINNING, LAST_YEAR, PAST_MONTH, PAST_YEAR, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { getPreviousYear } from '@core/helpers/dates';
import { formatDateFull } from '@core/helpers/formatDates';

/** The periods on offer, each with the key of its title; after a colon stands the number in that text. */
export const dateRangeValueKeys = () => [
  { id: FROM_BEGINNING, value: 'filter.from-start' },
  { id: LAST_YEAR, value: `app.calculator.year:${getPreviousYear(new Date())}` },
  { id: PAST_YEAR, value: 'filter.year' },
  { id: YEAR_TO_DATE, value: 'filter.start-of-year' },
  { id: PAST_MONTH, value: 'filter.month' },
];

/** The same periods with their titles as texts. */
export const dateRangeValues = (t: TFunction) =>
  dateRangeValueKeys().map(({ id, value }) => ({ id, value: profitFilterTranslateHelper(value, t) }));

/** The key of the period's title, or its dates where it has none. `profitFilterTranslateHelper` reads both. */
export const dateRangeTitle = (dateRange: string, startDate?: Date, endDate?: Date) =>
  dateRangeValueKeys().find(({ id }) => id === dateRange)?.value ??
  `${formatDateFull(startDate)} - ${formatDateFull(endDate)}`;
