/*
 * Checks the grouping of fund positions into classes, categories and instruments, and the guard
 * that decides whether there is anything to show. A small fund worth 200 serves as the common
 * input, so that half of each value is its percentage.
 */
import type { FundPositionReply } from '@core/backend/funds/fund';
import { assetClassesOf, categoriesOf, hasHoldings, instrumentsOf } from './holdings';

const position = (assetClassId: string, assetCategoryId: string, ticker: string, value: number) =>
  ({
    financialInstrument: {
      name: ticker,
      ticker,
      assetClassId,
      assetClassName: assetClassId,
      assetCategoryId,
      assetCategoryName: `Osakkeet - ${assetCategoryId}`,
      securityNameSwedish: `${ticker} sv`,
    },
    marketValue: { baseCurrency: { value } },
  }) as FundPositionReply;

const fund = {
  marketValue: { value: 200 },
  positions: [
    position('A', 'A01', 'first', 20),
    position('A', 'A02', 'second', 50),
    position('C', 'C01', 'cash', 90),
    position('A', 'A01', 'third', 20),
    position('A', 'A03', 'fourth', 20),
  ],
};

// Class A sums to 110 of 200, hence 55 %. The two instruments of A01 tie at 10 %, and the later
// position is expected first.
test('every level counts shares of the whole fund, the largest first', () => {
  const shares = (holdings: { name: string; share: number }[]) =>
    holdings.map(({ name, share }) => `${name} ${share} %`);
  expect(shares(assetClassesOf(fund))).toEqual(['A 55 %', 'C 45 %']);
  expect(shares(categoriesOf(fund, 'A'))).toEqual(['A02 25 %', 'A01 20 %', 'A03 10 %']);
  expect(shares(instrumentsOf(fund, 'A01', 'sv'))).toEqual(['third sv 10 %', 'first sv 10 %']);
});

test('positions without a category stand in one that bears the name of their class', () => {
  const [cash, other] = [position('C', null as never, 'cash', 90), position('D', null as never, 'other', 10)];
  // The helper always fills in a category name, so it is removed here to reach the fallback to the
  // class name.
  cash.financialInstrument.assetCategoryName = undefined;
  const data = { ...fund, positions: [cash, other] };
  const [category] = categoriesOf(data, 'C');
  expect(category.name).toBe('C');
  expect(instrumentsOf(data, category.id, 'sv').map(({ id }) => id)).toEqual(['cash']);
});

// A total of zero must be refused even when positions exist, because shares are divided by it.
test.each([
  ['a fund that tells nothing', undefined],
  ['an empty fund', { marketValue: { value: 0 }, positions: [] }],
  ['a worthless fund', { ...fund, marketValue: { value: 0 } }],
])('%s has no holdings to show', (_, data) => expect(hasHoldings(data)).toBe(false));
