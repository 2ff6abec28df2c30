import { toInitValue, toSaveValue } from './amounts';

test.each([
  ['1 500', 1500],
  ['1500,50', 1500.5],
  ['-5', -5],
  ['', 0],
  ['15x', NaN],
  ['1.500', NaN],
])('the amount in "%s" is %p', (text, amount) => expect(toSaveValue(text)).toBe(amount));

test('a stored 0 has to be typed again', () =>
  expect([toInitValue(0), toInitValue(2500)]).toEqual(['', '2500']));
