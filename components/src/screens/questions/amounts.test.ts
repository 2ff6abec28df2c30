import { shorten, toInitValue, toSaveValue } from './amounts';

test.each([
  ['1 500', 1500],
  ['100 000', 100_000],
  ['1\u00a0000\u00a0000,5 ', 1_000_000.5],
  ['1500,50', 1500.5],
  ['-5', -5],
  ['', 0],
  ['15x', NaN],
  ['1.500', NaN],
  ['100 00', NaN],
  ['1000 000', NaN],
])('the amount in "%s" is %p', (text, amount) => expect(toSaveValue(text)).toBe(amount));

test.each([
  ['100 000', '100 000'],
  ['1234567', '123456'],
  ['100 000 €', '100 000 '],
  ['100 ', '100 '],
])('of "%s" six characters are "%s"', (text, kept) => expect(shorten(text, 6)).toBe(kept));

test('a stored 0 has to be typed again', () =>
  expect([toInitValue(0), toInitValue(2500)]).toEqual(['', '2500']));
