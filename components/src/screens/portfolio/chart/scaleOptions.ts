/*
 * Holds the time scales in the order in which the picker lists them, and picks out those a chart
 * offers.
 */
import {
  FROM_BEGINNING,
  PAST_FIVE_YEARS,
  PAST_MONTH,
  PAST_THREE_YEARS,
  PAST_YEAR,
  SIX_MONTHS,
  YEAR_TO_DATE,
} from '@core/helpers/dateRanges';

/** The scales that a chart offers only when its series has something to show for them. */
export interface OptionalScales {
  pastMonth?: boolean;
  yearToDate?: boolean;
  sixMonth?: boolean;
  threeYears?: boolean;
  fiveYears?: boolean;
}

/**
 * The const assertion keeps each offeredWith as a literal, so it can index OptionalScales with
 * type checking.
 */
const scales = [
  { id: FROM_BEGINNING, label: 'filter.from-start' },
  { id: PAST_FIVE_YEARS, label: 'filter.years', value: 5, offeredWith: 'fiveYears' },
  { id: PAST_THREE_YEARS, label: 'filter.years', value: 3, offeredWith: 'threeYears' },
  { id: PAST_YEAR, label: 'filter.year' },
  { id: YEAR_TO_DATE, label: 'filter.start-of-year', offeredWith: 'yearToDate' },
  { id: SIX_MONTHS, label: 'filter.months', value: 6, offeredWith: 'sixMonth' },
  { id: PAST_MONTH, label: 'filter.month', offeredWith: 'pastMonth' },
] as const;

export type ScaleOption = (typeof scales)[number];

/**
 * A scale without offeredWith is always kept; a missing flag counts as false. With only pastMonth
 * set, the list is from the beginning, one year and one month.
 */
export const scaleOptions = (offered: OptionalScales): ScaleOption[] =>
  scales.filter((scale) => !('offeredWith' in scale) || offered[scale.offeredWith]);
