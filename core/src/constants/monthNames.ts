/*
 * Lists the translation keys of the months in calendar order, so Date.getMonth() fits as index: 0
 * is January.
 */
import type { TextKey } from '@core/language/translation';

export const monthNames: readonly TextKey[] = [
  'datetime.january',
  'datetime.february',
  'datetime.march',
  'datetime.april',
  'datetime.may',
  'datetime.june',
  'datetime.july',
  'datetime.august',
  'datetime.september',
  'datetime.october',
  'datetime.november',
  'datetime.december',
];
