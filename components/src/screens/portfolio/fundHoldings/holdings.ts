/*
 * Turns the raw positions of a fund into sorted lists for three levels: asset classes, the
 * categories of a class and the instruments of a category. Each function filters or groups the
 * positions, sums their base currency values and expresses them as shares of the fund's total. The
 * id of an entry on one level selects the positions of the next. Callers check hasHoldings first,
 * since the total is a divisor.
 */
import type { Fund, FundPositionReply } from '@core/backend/funds/fund';
import { formatAssetCategoryName } from '@core/helpers/formatTexts';
import { largestFirst } from '@core/helpers/order';
import { fiKey } from '@core/language/translation';
import { assetClassColor, fadedClassColor, groupAndSum } from '../shares';

export type PositionsData = NonNullable<Fund['positionsData']>;

/** What a fund holds of an asset class, a category or an instrument. Shares are percent of the whole fund. */
export interface Holding {
  id: string;
  name: string;
  share: number;
}

export interface HoldingGroup extends Holding {
  color: string;
}

const valueOf = (position: FundPositionReply) => position.marketValue?.baseCurrency.value;
/** What has no category counts as one of its class. */
const categoryOf = ({ financialInstrument: { assetCategoryId, assetClassId } }: FundPositionReply) =>
  assetCategoryId || assetClassId;
/**
 * A position without a value counts as 0. With a fund of 200, a value of 50 gives 25.
 */
const shareOf = (value = 0, { marketValue }: PositionsData) => (100 * value) / marketValue.value;
const bySize = <Item extends Holding>(items: readonly Item[]) => largestFirst(items, ({ share }) => share);

/**
 * Also narrows the type, so that callers can pass the data on without further checks. A missing or
 * zero total and an empty list of positions all fail.
 */
export const hasHoldings = (data?: PositionsData): data is PositionsData =>
  Boolean(data?.marketValue?.value && data.positions?.length > 0);

export function assetClassesOf(data: PositionsData): HoldingGroup[] {
  const groups = groupAndSum(
    data.positions,
    (position) => position.financialInstrument.assetClassId,
    valueOf,
  );
  return bySize(
    groups.map(({ id, first, value }) => ({
      id,
      name: first.financialInstrument.assetClassName ?? '',
      share: shareOf(value, data),
      color: assetClassColor(id),
    })),
  );
}

export function categoriesOf(data: PositionsData, assetClassId: string): HoldingGroup[] {
  const positions = data.positions.filter(
    ({ financialInstrument }) => financialInstrument.assetClassId === assetClassId,
  );
  const categories = groupAndSum(positions, categoryOf, valueOf).map(({ id, first, value }) => {
    const { assetCategoryName, assetClassName = '' } = first.financialInstrument;
    return {
      id,
      name: formatAssetCategoryName(assetCategoryName) || assetClassName,
      share: shareOf(value, data),
    };
  });
  // Colours are given after sorting, so the index passed on is the rank by size, starting at 0 for
  // the largest category.
  return bySize(categories).map((category, index) => ({
    ...category,
    color: fadedClassColor(assetClassId, index, categories.length),
  }));
}

export function instrumentsOf(data: PositionsData, categoryId: string, language: string): Holding[] {
  // Uses the same key as the grouping in categoriesOf, so an id from there also finds positions
  // that were grouped under their class.
  const positions = data.positions.filter((position) => categoryOf(position) === categoryId);
  return bySize(
    positions.map((position) => {
      // Any language other than Finnish takes the Swedish name; the general name steps in when the
      // chosen one is empty.
      const { ticker = '', name, securityNameFinnish, securityNameSwedish } = position.financialInstrument;
      const shownName = language === fiKey ? securityNameFinnish : securityNameSwedish;
      return { id: ticker, name: shownName || name, share: shareOf(valueOf(position), data) };
    }),
  );
}
