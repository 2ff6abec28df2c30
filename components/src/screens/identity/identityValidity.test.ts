/*
 * Tests the expiry rule and the messages of the schema against a fixed clock, since both depend on
 * today's date.
 */
import { translation } from '@core/language/translation';
import { isIdExpirationDateValid, validationSchema } from './identityValidity';

const complete = { day: '1', month: '1', year: '2030', identityNumber: 'XA1', identityIssuer: 'Poliisi' };

// Months count from 0, so this is 30 April 2026 at 14:00. A document valid until that day has
// expired, and 31 April becomes 1 May, which is still ahead.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 3, 30, 14) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['30', '4', '2026', false],
  ['1', '5', '2026', true],
  // Counts on into May.
  ['31', '04', '2026', true],
  ['7', '', '2030', false],
])('a document that is valid until %s.%s.%s counts: %s', (day, month, year, expected) => {
  expect(isIdExpirationDateValid({ ...complete, day, month, year })).toBe(expected);
});

// Each row replaces one or more fields of the complete data. An undefined message means that
// validation succeeds and gives back an object.
test.each([
  [{ day: '07', month: '12', year: '2126' }, undefined],
  [{ day: '32' }, '1-31'],
  [{ month: '1.' }, '1-12'],
  [{ year: '2025' }, '2026-2126'],
  [{ year: '2e3' }, '2026-2126'],
  [{ day: undefined }, 'Pakollinen'],
  [{ identityIssuer: undefined }, 'Pakollinen tieto'],
])('%j gives the message %s', async (values, message) => {
  const check = validationSchema(translation.t).validate({ ...complete, ...values });
  await expect(check.catch((error: Error) => error.message)).resolves.toEqual(message ?? expect.any(Object));
});
