/*
 * Checks quantiles to six decimals in the middle and in both tails, and the case without any
 * deviation.
 */
import { normalQuantile } from './normalQuantile';

test.each([
  [0.5, 0],
  [0.8, 0.841621],
  [0.2, -0.841621],
  [0.975, 1.959964],
  [0.0001, -3.719016],
])('%p of a standard normal distribution lies below %p', (probability, value) =>
  expect(normalQuantile(probability, 0, 1)).toBeCloseTo(value, 6),
);

test('what does not deviate is the mean', () => expect(normalQuantile(0.2, 1500, 0)).toBe(1500));
