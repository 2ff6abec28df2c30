/*
 * Checks how key figures and past returns are built from an index that may lack some or all of its
 * values.
 */
import { createKeyFigure, PERFORMANCE, toHistoricalChange, toKeyFigures, VOLATILITY } from './keyFigures';

const volatilityOf = (start?: number, end?: number) => {
  const point = (value?: number) => (value === undefined ? undefined : { date: '2024-06-30', value });
  const figures = toKeyFigures({ volatilityStartValue: point(start), volatilityEndValue: point(end) }, 0);
  const { value, difference } = figures.find(({ id }) => id === VOLATILITY)!;
  return [value, difference];
};

// A start of 0 counts like a missing one: the value is shown, but without a difference.
test.each([
  ['both ends', volatilityOf(10, 12.5), [12.5, 2.5]],
  ['a start of 0', volatilityOf(0, 12.5), [12.5, undefined]],
  ['no start', volatilityOf(undefined, 12.5), [12.5, undefined]],
  ['nothing', volatilityOf(), [undefined, undefined]],
])('the volatility of an index with %s', (_, figure, expected) => expect(figure).toEqual(expected));

// This also fixes the order of the figures.
test('an empty index still gives the net worth, and no other value', () => {
  expect(toKeyFigures({}, 250).map(({ id, value }) => [id, value])).toEqual([
    ['MARKET_VALUE', 250],
    ['UNREALIZED_PROFIT', undefined],
    ['PERFORMANCE', undefined],
    ['SHARPE', undefined],
    ['VOLATILITY', undefined],
  ]);
});

// The first two are smaller than 0.01 in size, and NaN fails any comparison, so all three are
// formatted as 0.
test.each([-0.009, 0.004, NaN])('a return of %d shows as zero', (value) => {
  expect(createKeyFigure(PERFORMANCE).format(value)).toBe('0,00 %');
});

test('the previous year is that of the index', () => {
  // The end date lies in 2025, so the label must say 2024 whatever the day of the test run.
  const changes = toHistoricalChange({ endDate: '2025-01-01T00:00:00', performanceLastYear: 4 });
  expect(changes[3]).toEqual({ id: 'form.year:2024', value: 4 });
});
