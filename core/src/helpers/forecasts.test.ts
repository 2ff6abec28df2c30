/*
 * Checks the savings forecast, the carbon offset and the rounding of large sums with amounts small
 * enough to recompute by hand. The rounding step grows with the value: 1 000 up to 100 000, then
 * 10 000, and 100 000 above a million.
 */
import { calculateCo2Compensation, co2OffsetImpact } from './co2';
import { roundToNearestThousandValue } from './numbers';
import { getFinalBalance, getInvestedCapitalTimeseries, getRevenueTimeseries } from './savingsForecast';

const balances = (series: { y: number }[]) => series.map(({ y }) => y);

test('savings grow monthly and are rounded once a year', () => {
  const series = getRevenueTimeseries(0.06, 100, 1, 40, 3);
  // Each year starts from the rounded balance: 118.5 leads to 138.14, where the unrounded
  // 118.50334 would lead to 138.15.
  expect(balances(series)).toEqual([100, 118.5, 138.14, 159]);
  expect(balances(getInvestedCapitalTimeseries(100, 1, 40, 3))).toEqual([100, 112, 124, 136]);
  expect(getFinalBalance(series, 42)).toBe(138.14);
  // The labels end at 43, so the last balance answers for 65.
  expect(getFinalBalance(series, 65)).toBe(159);
});

test('the offset counts the year-end balances and what is offset already', () => {
  const investment = {
    impactShare: 50,
    expectedReturn: 0.05,
    initialInvestment: 100,
    monthlyInvestment: 0,
    investmentTime: 3,
    actualizedCo2Kilos: 5.4,
    isPrivateEquity: false,
  };
  expect(calculateCo2Compensation(investment)).toBe(75);
  expect(calculateCo2Compensation({ ...investment, isPrivateEquity: true })).toBe(485);
  // Zero years leave the starting balance alone in the series, and that does not count.
  expect(co2OffsetImpact(getRevenueTimeseries(0.05, 100, 0, 0, 0), 50)).toBe(0);
});

test.each([
  [99_001, 100_000],
  [100_001, 110_000],
  [1_000_001, 1_100_000],
])('%d is rounded up to %d', (value, rounded) => expect(roundToNearestThousandValue(value)).toBe(rounded));
