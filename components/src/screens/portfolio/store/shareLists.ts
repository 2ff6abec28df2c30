/*
 * Splits what the view shows into parts with a name, colour, value and percentage. `sharesOf`
 * picks the level from the choices in the view: classes, categories, additional infos or
 * positions. `sortedSharesOf` orders that result by value and colours it anew.
 */
import type { AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';
import { Colors } from '@core/constants/Colors';
import { formatAssetCategoryName } from '@core/helpers/formatTexts';
import { percentOf, sum } from '@core/helpers/numbers';
import { largestFirst } from '@core/helpers/order';
import { currentItems, type PortfolioView } from './drillDown';
import { additionalInfoGroups, categoryGroups, itemsOfCategory, itemsOfGroup } from './positionGroups';
import { positionName } from '../positionName';
import { assetClassColor, fadedClassColor } from '../shares';

/** One part of what the view shows. */
export interface Share {
  /**
   * A real id only for classes and categories; for additional infos and positions it is a name.
   */
  id: string;
  name: string;
  color: string;
  percentage: number;
  marketValue: number;
}

const valueOf = (items: readonly AssetClassItem[]) => sum(items.map(({ marketValue }) => marketValue));

/**
 * Takes the percentages from the portfolio as they are, whereas the deeper levels calculate theirs
 * from market values.
 */
const classShares = ({ assetClasses }: Portfolio): Share[] =>
  assetClasses.map(({ id, name, percentageOfTotal, marketValue }) => ({
    id,
    name,
    color: assetClassColor(id),
    percentage: percentageOfTotal,
    marketValue,
  }));

function categoryShares(view: PortfolioView): Share[] {
  // The whole is the current items, so percentages relate to this level and not to the portfolio:
  // 30 in a class worth 120 is a quarter of it.
  const whole = valueOf(currentItems(view));
  return categoryGroups(view).map(({ id, first, value }, index, groups) => ({
    id,
    name: formatAssetCategoryName(first.assetCategoryName),
    color: fadedClassColor(view.assetClass, index, groups.length),
    percentage: percentOf(value, whole),
    marketValue: value,
  }));
}

function additionalInfoShares(view: PortfolioView): Share[] {
  const whole = valueOf(itemsOfCategory(view));
  return additionalInfoGroups(view).map(({ first, value }) => {
    // A group without a name gets an empty text as both id and name.
    const name = first.assetAdditionalInfoName ?? '';
    return { id: name, name, color: Colors.text, percentage: percentOf(value, whole), marketValue: value };
  });
}

function positionShares(view: PortfolioView): Share[] {
  const items = itemsOfGroup(view);
  const whole = valueOf(items);
  // A missing market value counts as 0, so the position stays in the list.
  return items.map((item) => ({
    id: item.name,
    name: positionName(item),
    color: Colors.text,
    percentage: percentOf(item.marketValue ?? 0, whole),
    marketValue: item.marketValue ?? 0,
  }));
}

/** The parts of the level at which the view stands. */
export function sharesOf(view: PortfolioView): Share[] {
  const { portfolio, assetClass, selectedCategory, selectedAdditionalInfo } = view;
  if (!portfolio?.assetClasses.length) return [];
  // A chosen additional info leads straight to the positions. A chosen category shows its
  // additional infos first, or its positions if it has none, so no empty level appears.
  if (selectedCategory || selectedAdditionalInfo) {
    const groups = selectedAdditionalInfo ? [] : additionalInfoShares(view);
    return groups.length > 0 ? groups : positionShares(view);
  }
  return assetClass ? categoryShares(view) : classShares(portfolio);
}

/** Largest first, and the smaller a part the fainter its colour. */
export const sortedSharesOf = (view: PortfolioView): Share[] =>
  largestFirst(sharesOf(view), ({ marketValue }) => marketValue).map((share, index, shares) => ({
    ...share,
    color: view.assetClass
      ? fadedClassColor(view.assetClass, index, shares.length)
      : fadedClassColor(share.id, 0, 1),
  }));
