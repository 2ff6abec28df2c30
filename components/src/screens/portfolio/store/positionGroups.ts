/*
 * Filters the items of the current class by the chosen category and additional information, groups
 * them, and turns the groups into entries with id and name. titleOf looks the chosen ids up in
 * those same entries. Everything is derived from the view passed in, with no state kept here.
 */
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { ASSET_CATEGORY_ID_STRUCTURED } from '@core/constants/assetClasses';
import { formatAssetCategoryName } from '@core/helpers/formatTexts';
import { currentItems, investedClasses, type PortfolioView } from './drillDown';
import { positionName } from '../positionName';
import { assetClassColor, groupAndSum } from '../shares';

const marketValueOf = ({ marketValue }: AssetClassItem) => marketValue;

/**
 * A category should be chosen: without one, this keeps just the items that have no category
 * either.
 */
export const itemsOfCategory = (view: PortfolioView) =>
  currentItems(view).filter((item) => item.assetCategoryId === view.selectedCategory);

/** The items of the deepest group that is chosen. */
export const itemsOfGroup = (view: PortfolioView) =>
  itemsOfCategory(view).filter(
    (item) => !view.selectedAdditionalInfo || item.assetAdditionalInfoId === view.selectedAdditionalInfo,
  );

/**
 * Covers the whole current class whatever category is chosen, so its neighbours stay in the list.
 * Items without a category share one group.
 */
export const categoryGroups = (view: PortfolioView) =>
  groupAndSum(currentItems(view), (item) => item.assetCategoryId, marketValueOf);

/** Only structured products are divided further. */
export const additionalInfoGroups = (view: PortfolioView) =>
  view.selectedCategory === ASSET_CATEGORY_ID_STRUCTURED
    ? groupAndSum(itemsOfCategory(view), (item) => item.assetAdditionalInfoId, marketValueOf)
    : [];

/**
 * The categories of a class all get the same colour here, without fading.
 */
export const categoriesOf = (view: PortfolioView) =>
  categoryGroups(view).map(({ id, first }) => ({
    id,
    name: formatAssetCategoryName(first.assetCategoryName),
    color: assetClassColor(view.assetClass),
  }));

export const additionalInfosOf = (view: PortfolioView) =>
  additionalInfoGroups(view).map(({ id, first }) => ({ id, name: first.assetAdditionalInfoName ?? '' }));

export const positionsOf = (view: PortfolioView) =>
  itemsOfGroup(view).map((item) => ({ id: item.ticker, name: positionName(item) }));

/**
 * An id that is not among the entries gives an empty name, never undefined.
 */
const nameIn = (entries: readonly { id?: string; name: string }[], id?: string) =>
  entries.find((entry) => entry.id === id)?.name ?? '';

/** The name of what is chosen; that of a class is a translation key. */
export function titleOf(view: PortfolioView): string | undefined {
  const { assetClass, selectedCategory, selectedAdditionalInfo, selectedPosition } = view;
  // The search runs within the chosen category and group, so a position outside them gets an empty
  // name.
  if (selectedPosition) return nameIn(positionsOf(view), selectedPosition);
  const category = nameIn(categoriesOf(view), selectedCategory);
  if (selectedAdditionalInfo) {
    // The class is dropped at this depth: "B05 - index", where the category alone would read
    // "interest - B05".
    return `${category} - ${nameIn(additionalInfosOf(view), selectedAdditionalInfo)}`;
  }
  // Cash is not among the invested classes, so choosing it gives an empty name.
  const className = nameIn(investedClasses(view), assetClass);
  if (selectedCategory) return `${className} - ${category}`;
  return assetClass ? className : undefined;
}
