/*
 * Checks drilling down through a small portfolio: the step back up, the narrowed portfolio, the
 * title and the shares at each depth. The same view object goes to narrowedPortfolio, titleOf and
 * sharesOf, so a row of the table shows whether they agree on the level.
 */
import type { AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';
import { type DrillDown, levelAbove, narrowedPortfolio } from './drillDown';
import { titleOf } from './positionGroups';
import { sharesOf, sortedSharesOf } from './shareLists';

/**
 * The category name has a prefix that the expected titles lack, so the tests also cover its
 * removal.
 */
const item = (ticker: string, marketValue: number, category: string, info?: string) =>
  ({
    ticker,
    name: ticker,
    marketValue,
    assetCategoryId: category,
    assetCategoryName: `JVK - ${category}`,
    assetAdditionalInfoId: info,
    assetAdditionalInfoName: info,
  }) as AssetClassItem;

/**
 * The items of the first class add up to its 800, which gives round shares: 300 is 37.5 percent,
 * 400 is 50 and 100 is 12.5.
 */
const portfolio = {
  marketValue: 1000,
  assetClasses: [
    {
      id: 'B',
      name: 'interest',
      marketValue: 800,
      percentageOfTotal: 80,
      items: [
        item('loan', 300, 'B01'),
        item('note', 100, 'B05', 'index'),
        item('credit', 300, 'B05', 'credit'),
        item('fund', 100, 'B02'),
      ],
    },
    {
      id: 'C',
      name: 'cash',
      marketValue: 200,
      percentageOfTotal: 20,
      items: [item('MONEY', 200, 'C02')],
    },
  ],
} as unknown as Portfolio;

/**
 * The marks stand for class, category, additional information and position, in that order. A
 * shorter row leaves the deeper levels undefined.
 */
const [A, c, i, p] = ['A', 'c', 'i', 'p'];
test.each([
  [
    [A, c, i, p],
    [A, c],
  ],
  [[A, c, undefined, p], [A]],
  [
    [A, c, i],
    [A, c],
  ],
  [[A, c], [A]],
  [[A], []],
])('one level up from %j', (before, after) => {
  const [assetClass, selectedCategory, selectedAdditionalInfo, selectedPosition] = before;
  // With additional information chosen, it goes together with the position in one step. Without
  // it, the category goes too and just the class remains.
  const above = levelAbove({ assetClass, selectedCategory, selectedAdditionalInfo, selectedPosition });
  expect(Object.values(above).filter(Boolean)).toEqual(after);
});

const assetClass = 'B';
/**
 * The one category here whose items carry additional information, so its shares are groups and not
 * positions.
 */
const structured = { assetClass, selectedCategory: 'B05' };
test.each<[string, DrillDown, string | undefined, string[], string[]]>([
  [
    'the whole portfolio',
    {},
    undefined,
    ['loan', 'note', 'credit', 'fund', 'MONEY'],
    ['interest 80%', 'cash 20%'],
  ],
  [
    'a class',
    { assetClass },
    'interest',
    ['loan', 'note', 'credit', 'fund'],
    ['B01 37.5%', 'B05 50%', 'B02 12.5%'],
  ],
  ['a category', { assetClass, selectedCategory: 'B01' }, 'interest - B01', ['loan'], ['loan 100%']],
  ['structured products', structured, 'interest - B05', ['note', 'credit'], ['index 25%', 'credit 75%']],
  [
    'a group of them',
    { ...structured, selectedAdditionalInfo: 'index' },
    'B05 - index',
    ['note'],
    ['note 100%'],
  ],
])('%s', (_, drillDown, title, tickers, shares) => {
  const view = { ...drillDown, portfolio };
  const narrowed = narrowedPortfolio(view);
  expect(titleOf(view)).toBe(title);
  // Narrowing removes items but must not touch the total, even when a single item is left.
  expect(narrowed?.marketValue).toBe(1000);
  expect(narrowed?.assetClasses.flatMap(({ items }) => items.map(({ ticker }) => ticker))).toEqual(tickers);
  expect(sharesOf(view).map(({ name, percentage }) => `${name} ${percentage}%`)).toEqual(shares);
});

test('sorted parts fade from the largest to the smallest', () => {
  const parts = sortedSharesOf({ portfolio, assetClass });
  // The categories occur as B01, B05, B02 with values of 300, 400 and 100. The expected order and
  // the opacities of 1 − index / 3 therefore hold only if the colours are given out after sorting.
  expect(parts.map(({ name, color }) => [name, color])).toEqual([
    ['B05', 'rgba(43, 201, 175, 1)'],
    ['B01', 'rgba(43, 201, 175, 0.6666666666666667)'],
    ['B02', 'rgba(43, 201, 175, 0.33333333333333337)'],
  ]);
});
