/*
 * Judges the typed data in two steps: the schema looks at each field alone, and the expiry check
 * at the date as a whole.
 */
import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import type { IdentityCardData } from '@core/backend/customer/identityCardData';

const LONGEST_VALIDITY_YEARS = 100;

const numberBetween = (t: TFunction, first: number, last: number) =>
  string()
    .required(t(ErrorMessages.mandatory))
    .test('range', `${first}-${last}`, (text) => {
      // Digits only, because Number would read '2e3' as 2000 and '1.' as 1. An empty text passes
      // this test, so that only the required rule complains about it.
      const isNumber = /^\d+$/.test(text);
      return !text || (isNumber && Number(text) >= first && Number(text) <= last);
    });

export function validationSchema(t: TFunction) {
  const thisYear = new Date().getFullYear();
  const required = string().required(t(ErrorMessages.required));
  return object({
    day: numberBetween(t, 1, 31),
    month: numberBetween(t, 1, 12),
    year: numberBetween(t, thisYear, thisYear + LONGEST_VALIDITY_YEARS),
    identityNumber: required,
    identityIssuer: required,
  });
}

/** On its last day a document has expired. A day that the month lacks counts on into the next one. */
export function isIdExpirationDateValid({ day, month, year }: IdentityCardData): boolean {
  if (!day || !month || !year) return false;
  // This is midnight at the start of that day, local time, so no moment of the day itself comes
  // before it.
  return new Date(Number(year), Number(month) - 1, Number(day)) > new Date();
}
