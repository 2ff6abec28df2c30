/*
 * Checks how replies become portfolios, purchase lots and yield histories, above all where the
 * back end leaves gaps: null positions, open totals, absent portfolios and missing history. Small
 * builders make replies with just the fields a case needs, and the expected figures follow from
 * the numbers passed to them.
 */
import { toPortfolio, toPortfolioList } from './portfolio';
import type { PositionReply, PositionsReply } from './positionsReply';
import { type PurchaseLotReply, toPurchaseLots } from './purchaseLots';
import { toYieldHistory } from './yieldHistory';

const euros = (value: number) => ({ baseCurrency: { value } });

/**
 * A value left out stays undefined in the reply, which is how a position without a purchase value
 * is tested. The change is a fixed 0.05 that has nothing to do with the two values.
 */
const held = (
  name: string,
  assetClassId: string,
  marketValue?: number,
  purchaseValue?: number,
  assetCategoryId = '',
): PositionReply => ({
  financialInstrument: { name, assetClassId, assetCategoryId },
  marketValue: marketValue === undefined ? undefined : euros(marketValue),
  purchaseValue: purchaseValue === undefined ? undefined : euros(purchaseValue),
  marketValueChangePercent: euros(0.05),
});

/**
 * The totals are set apart from the positions, so a test can tell whether a figure came from the
 * reply or was summed.
 */
const reply = (positions: PositionsReply['positions'], marketValue = 200): PositionsReply => ({
  marketValue: { value: marketValue },
  purchaseValue: { value: 150 },
  marketValueChange: { oneMonth: 1, oneYear: 2, yearToDate: 3, total: 50 },
  positions,
});

test('groups positions by class, largest first, with shares of the whole portfolio', () => {
  // Four positions of 50 in a total of 200 make 25 % each and 50 % for each class. The null must
  // be skipped without disturbing the rest.
  const positions = [
    held('a', 'B', 50, 40),
    null,
    held('b', 'A', 50),
    held('c', 'B', 50, 40),
    held('d', 'A', 50),
  ];
  const [second, first] = toPortfolio(reply(positions)).assetClasses;
  // Of equal ones the later comes first.
  expect([second.id, first.id]).toEqual(['A', 'B']);
  expect(first.items.map(({ name, sharePercentage }) => [name, sharePercentage])).toEqual([
    ['c', 25],
    ['a', 25],
  ]);
  // Bought for 80 and worth 100, the class has gained 20, which is 25 % of 80.
  expect(first).toMatchObject({ name: 'interest', percentageOfTotal: 50, marketValueChangePercent: 25 });
  // Neither position has a purchase value, so the sum is 0 and no percentage can be formed.
  expect(second).toMatchObject({
    purchaseValue: 0,
    marketValueChange: 100,
    marketValueChangePercent: undefined,
  });
  // The fraction 0.05 of the reply has become 5 percent.
  expect(first.items[0].marketValueChangePercent).toBe(5);
});

test('a portfolio worth nothing has shares of 0', () => {
  // Dividing by a total of 0 would give NaN, so this pins the shares to 0.
  const [assetClass] = toPortfolio(reply([held('a', 'A', 0, 0)], 0)).assetClasses;
  expect(assetClass).toMatchObject({ percentageOfTotal: 0, items: [{ sharePercentage: 0 }] });
});

test('a total that is left open is that of the positions', () => {
  // One total has a null value and the other is null altogether; both must lead to the sums 75 +
  // 25 = 100 and 50.
  const { marketValue, purchaseValue, assetClasses } = toPortfolio({
    ...reply([held('a', 'A', 75, 50), null, held('b', 'B', 25)]),
    marketValue: { value: null as never },
    purchaseValue: null as never,
  });
  expect([marketValue, purchaseValue, ...assetClasses.map((each) => each.percentageOfTotal)]).toEqual([
    100, 50, 75, 25,
  ]);
});

test('a portfolio type without a portfolio costs no other', () => {
  const list = toPortfolioList({ consultative: null as never, discretionary: reply([]) });
  expect(list.map(({ portfolioType }) => portfolioType)).toEqual(['discretionary']);
});

test('a structured product always has a kind', () => {
  // The second position is worth more and so comes first, which is why the expected list starts
  // with the one that is not structured.
  const [{ items }] = toPortfolio(
    reply([held('a', 'B', 1, 1, 'B05'), held('b', 'B', 2, 1, 'B01')]),
  ).assetClasses;
  expect(items.map((item) => [item.assetAdditionalInfoId, item.assetAdditionalInfoName])).toEqual([
    [undefined, undefined],
    ['NOT_KNOWN', 'Ei määritelty'],
  ]);
});

test('purchase lots come newest first, of one day the later first', () => {
  const lot = (purchaseDate: string, quantity: number): PurchaseLotReply => ({
    quantity,
    purchaseDate,
    purchasePrice: euros(1),
    marketValue: euros(1),
    purchaseValue: euros(1),
    marketValueChangePercent: {},
  });
  // Two lots share a day, and the one with quantity 4 stands later in the input, so it must come
  // before the one with 2.
  const lots = [lot('2020-05-01', 1), lot('2021-03-15', 2), lot('2019-11-30', 3), lot('2021-03-15', 4)];
  expect(toPurchaseLots(lots).map(({ quantity }) => quantity)).toEqual([4, 2, 1, 3]);
});

test('a customer without history gets an empty one', () => {
  // Months count from 0, so this is 5 March, a minute before midnight; the end date must still be
  // the start of that same day.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
  expect(toYieldHistory({ twrTimeSerie: [null as never] })).toMatchObject({
    beginDate: '1970-01-01T00:00:00',
    endDate: '2024-03-05T00:00:00',
    timeSerieItems: [],
  });
  jest.useRealTimers();
});
