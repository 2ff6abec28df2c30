/*
 * Pins down which typed amounts are read and which are refused.
 */
import { toInitValue, toSaveValue } from './amounts';

// "100 00" fails for its group of two digits, "1000 000" for four digits before the blank.
test.each([
  ['1 500', 1500],
  ['100 000', 100_000],
  ['1\u00a0000\u00a0000,5 ', 1_000_000.5],
  ['1500,50', 1500.5],
  ['100 000 €', 100_000],
  ['-5', -5],
  ['', 0],
  ['15x', NaN],
  ['1.500', NaN],
  ['100 00', NaN],
  ['1000 000', NaN],
])('the amount in "%s" is %p', (text, amount) => expect(toSaveValue(text)).toBe(amount));

test('a stored 0 has to be typed again', () =>
  expect([toInitValue(0), toInitValue(2500)]).toEqual(['', '2500']));
