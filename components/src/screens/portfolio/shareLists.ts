/*
 * Turns the level at which a view stands into the parts that make it up, with name, colour,
 * percentage and market value. sharesOf picks the level and hands over to the builder for classes,
 * categories, additional information or positions. sortedSharesOf puts that result in order of
 * value and then replaces its colours, so fading follows size there.
 */
import type { AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';
import { assetClassColors, assetClassColorsRgb, Colors } from '@core/constants/Colors';
import { sum } from '@core/helpers/numbers';
import { largestFirst } from '@core/helpers/order';
import { currentItems, type PortfolioView } from './drillDown';
import {
  additionalInfosOf,
  categoriesOf,
  itemsOfAdditionalInfo,
  itemsOfCategory,
  itemsOfGroup,
} from './positionGroups';
import { positionName } from './positionName';

/** One part of what the view shows. */
export interface Share {
  /**
   * An id for classes and categories, but a name for additional information and positions.
   */
  id: string;
  name: string;
  color: string;
  /**
   * For classes this is the figure the portfolio brings along; below that it is worked out here
   * against the value of the level.
   */
  percentage: number;
  marketValue: number;
}

type Items = readonly AssetClassItem[];

const valueOf = (items: Items) => sum(items.map(({ marketValue }) => marketValue));
/**
 * An empty or worthless whole gives 0 instead of NaN or Infinity.
 */
const percentOf = (part: number, whole: number) => (whole === 0 ? 0 : (part / whole) * 100);

/** The whole colour for the first of `count` parts, and less of it for each that follows. */
const fadedClassColor = (id: string | undefined, index: number, count: number) =>
  (assetClassColorsRgb[id ?? ''] ?? 'rgba(71, 55, 41, 1)').replace(/1\)$/, `${1 - index / count})`);

const classShares = ({ assetClasses }: Portfolio): Share[] =>
  assetClasses.map(({ id, name, percentageOfTotal, marketValue }) => ({
    id,
    name,
    color: assetClassColors[id] ?? Colors.text,
    percentage: percentageOfTotal,
    marketValue,
  }));

function categoryShares(view: PortfolioView): Share[] {
  const items = currentItems(view);
  return categoriesOf(view).map(({ id, name }, index, categories) => {
    const marketValue = valueOf(items.filter(({ assetCategoryId }) => assetCategoryId === id));
    // The fading follows the order of categoriesOf, not the size: three categories get opacities
    // of 1, about 0.67 and about 0.33.
    const color = fadedClassColor(view.assetClass, index, categories.length);
    return { id, name, color, percentage: percentOf(marketValue, valueOf(items)), marketValue };
  });
}

function additionalInfoShares(view: PortfolioView): Share[] {
  const items = itemsOfCategory(view);
  return additionalInfosOf(view).map(({ id, name }) => {
    // Measured against the chosen category, not the class: 100 out of a category of 400 is 25
    // percent.
    const marketValue = valueOf(items.filter(({ assetAdditionalInfoId }) => assetAdditionalInfoId === id));
    const percentage = percentOf(marketValue, valueOf(items));
    return { id: name, name, color: Colors.text, percentage, marketValue };
  });
}

const positionShares = (items: Items, whole: Items): Share[] =>
  items.map((item) => ({
    id: item.name,
    name: positionName(item),
    color: Colors.text,
    percentage: percentOf(item.marketValue ?? 0, valueOf(whole)),
    marketValue: item.marketValue ?? 0,
  }));

/** The parts of the level at which the view stands. */
export function sharesOf(view: PortfolioView): Share[] {
  const { portfolio, assetClass, selectedCategory, selectedAdditionalInfo } = view;
  // A portfolio that is missing or has no classes has no parts.
  if (!portfolio?.assetClasses.length) return [];
  // The deepest choice is tested first, because a view that has one normally carries the levels
  // above it as well.
  if (selectedAdditionalInfo) return positionShares(itemsOfGroup(view), itemsOfAdditionalInfo(view));
  if (selectedCategory) {
    const groups = additionalInfoShares(view);
    // A category that is not divided further lists its positions directly.
    return groups.length > 0 ? groups : positionShares(itemsOfCategory(view), itemsOfCategory(view));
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
