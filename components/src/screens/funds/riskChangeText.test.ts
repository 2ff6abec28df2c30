/*
 * Checks which text is chosen for a change in volatility, mostly at the limits between steps.
 */
import { riskChangeText } from './riskChangeText';

/**
 * Stands in for the translator and returns the key with its action, so one string shows both
 * choices.
 */
const keyAndAction = ((key: string, values?: { action: string }) =>
  values ? `${key} (${values.action})` : key) as never;

test.each([
  [0.14, 0.14, 'stays-same'],
  // Computed without rounding: 0.16 − 0.14 is a little less than 0.02, and 0.12 − 0.14 a little more than −0.02 down.
  [0.14, 0.16, 'raise-somewhat'],
  [0.02, 0.04, 'raise-significantly'],
  [0.14, 0.12, 'decreases-significantly'],
  [0.04, 0.02, 'decreases-somewhat'],
  [0, 0.01, 'raise-somewhat'],
  [0.01, 0, 'decreases-little'],
  [0.1, 0.1001, 'raise-little'],
  [0, 0, 'stays-same'],
])('from %d to %d the risk %s', (actual, simulated, key) => {
  expect(riskChangeText(actual, simulated, false, keyAndAction)).toBe(`risklevel.${key} (invest.investment)`);
  expect(riskChangeText(actual, simulated, true, keyAndAction)).toContain('(app.lastupdates.withdraw)');
});

// A missing value becomes NaN, null included, and no comparison with NaN holds, so no step is
// found.
test.each([
  [undefined, 0.1],
  [0.1, undefined],
  [null as never, 0.1],
])('says nothing of a volatility that is missing', (actual, simulated) => {
  expect(riskChangeText(actual, simulated, false, keyAndAction)).toBeUndefined();
});
