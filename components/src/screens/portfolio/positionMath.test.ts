/*
 * Checks the arithmetic behind the portfolio tables and charts: the near-zero test, weighted
 * durations, total rows and changes of a series. The cases centre on missing figures and zero
 * divisors.
 */
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import {
  calculateMarketValueChange,
  calculateTotalDuration,
  calculateTwrChange,
  getFinalMarketValue,
  isAlmostZero,
  tableTotals,
} from './positionMath';

/**
 * Lets a case name only the fields that matter to it.
 */
const positions = (...items: Partial<AssetClassItem>[]) => items as AssetClassItem[];

// The limit itself no longer counts as almost zero, on either side.
test.each([
  [0.01, false],
  [-0.01, false],
  [-0.009, true],
  [undefined, true],
  [NaN, true],
])('%d is almost zero: %s', (value, expected) => expect(isAlmostZero(value)).toBe(expected));

// The first case is (2 * 100 + 4 * 300) / 400 = 3.5. Weights of 100 and -100 sum to zero, which
// would otherwise be a division by zero.
test.each([
  [
    'weighted by value',
    [
      { duration: 2, marketValue: 100 },
      { duration: 4, marketValue: 300 },
    ],
    3.5,
  ],
  [
    'positions without a duration or a value do not dilute it',
    [{ duration: 2, marketValue: 100 }, { marketValue: 100 }, { duration: 10, marketValue: 0 }],
    2,
  ],
  [
    'weights that cancel out',
    [
      { duration: 2, marketValue: 100 },
      { duration: 4, marketValue: -100 },
    ],
    0,
  ],
  ['no positions', [], 0],
])('the duration of a table: %s', (_, items, duration) =>
  expect(calculateTotalDuration(positions(...items))).toBe(duration),
);

test('the totals of a table count missing figures as nothing', () => {
  const items = positions(
    { marketValue: 150, purchaseValue: 100, sharePercentage: 60, accruedInterest: 3 },
    { marketValue: 100, sharePercentage: 40, commitmentAmount: 7 },
  );
  expect(tableTotals(items)).toMatchObject({
    marketValue: 250,
    purchaseValue: 100,
    sharePercentage: 100,
    marketValueChangePercent: 150,
    accruedInterest: 3,
    commitmentAmount: 7,
  });
  // The second item has no purchase value, so the percentage is 0 rather than infinite.
  expect(tableTotals(items.slice(1)).marketValueChangePercent).toBe(0);
});

// A difference needs two points, but the last change is measured from the fixed base of 100, so
// 105 gives 5.
test('the changes of a series with one point', () => {
  const series = [{ value: 105 }];
  expect([
    calculateMarketValueChange(series),
    getFinalMarketValue(series),
    calculateTwrChange(series),
  ]).toEqual([0, 0, 5]);
});
