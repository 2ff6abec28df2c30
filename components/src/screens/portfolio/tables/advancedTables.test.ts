/*
 * Checks which columns a table gets for its flags, how the value of a bond is figured, and how an
 * asset class is divided into tables. It calls the plain functions and renders nothing.
 */
import type { AssetClass, AssetClassItem } from '@core/backend/reports/portfolio';
import { categoryTables } from './categoryTables';
import { type ColumnFlags, shownColumns } from './ownershipColumns';

/**
 * Worth 1000, of which 30 is interest, unless a test says otherwise. The cast lets the other
 * fields be absent.
 */
const item = (changes: Partial<AssetClassItem>) =>
  ({ name: '', sharePercentage: 1, marketValue: 1000, accruedInterest: 30, ...changes }) as AssetClassItem;

const bond: ColumnFlags = { isAdvanced: true, isBond: true };

test.each<[string, ColumnFlags, boolean, string]>([
  ['a simple table', {}, false, 'netWorth, share, change-percent'],
  ['a wide simple table', {}, true, 'acquisition, netWorth, share, change-euro, change-percent'],
  [
    'a table of bonds',
    bond,
    false,
    'net-worth-no-interest, accumulated-interest, share-include-interest, change-percent-include-interest, yield, duration',
  ],
  [
    'a table of bonds that tell no interest or yield',
    { ...bond, hideAccruedInterest: true, hideYieldToMaturity: true },
    false,
    'net-worth-no-interest, share-include-interest, change-percent-include-interest, duration',
  ],
  [
    'a table of structured products',
    { ...bond, isStructured: true },
    false,
    'net-worth-include-interest, share-include-interest, change-percent-include-interest',
  ],
])('the columns of %s', (_, flags, isWide, expected) => {
  // Cuts the common prefix to keep the expected lists short; `netWorth` has none and stays as it
  // is.
  const headings = shownColumns(flags, isWide).map(({ heading }) => heading.replace('portfolio.', ''));
  expect(headings.join(', ')).toBe(expected);
});

// 1000 - 30 gives 970. 1000 - 1200 would give -200 and is held at 0. A structured product keeps
// its interest, so it stays at 1000.
test.each([
  ['a bond', bond, { accruedInterest: 30 }, 970],
  ['a bond that is all interest', bond, { accruedInterest: 1200 }, 0],
  ['a structured product', { ...bond, isStructured: true }, { accruedInterest: 30 }, 1000],
])('the value of %s', (_, flags, position, expected) => {
  // The value comes first in a narrow table, because the columns defined before it all need a wide
  // one.
  const [value] = shownColumns(flags, false);
  expect(value.value(item(position), flags)).toBe(expected);
});

test('credit-risk loans stand apart from the structured products', () => {
  const structured = (assetAdditionalInfoName: string) =>
    item({ assetCategoryId: 'B05', assetAdditionalInfoName });
  // The bond stands second here but first in the result, as ordinary categories go before
  // structured ones. The two positions of the same kind are apart here and end up in one table.
  const items = [
    structured('Indeksi'),
    item({ assetCategoryId: 'B01', assetCategoryName: 'Yrityslainat' }),
    structured('Luottoriskilaina'),
    structured('Indeksi'),
  ];
  const tables = categoryTables({ id: 'B', items } as AssetClass, 'Strukturoidut');
  expect(tables.map((table) => [table.assetCategoryName, table.items.length, table.isStructured])).toEqual([
    ['Yrityslainat', 1, false],
    ['Strukturoidut - Indeksi', 2, true],
    ['Strukturoidut - Luottoriskilaina', 1, false],
  ]);
});
