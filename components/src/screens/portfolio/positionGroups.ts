/*
 * Derives the lists and the title of the portfolio drill-down from the selections in a view. Items
 * are narrowed by category and then by additional info, and each list of groups is built from the
 * items that remain. Nothing is stored here: every function computes its result anew from the view
 * it is given.
 */
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { ASSET_CATEGORY_ID_STRUCTURED } from '@core/constants/assetClasses';
import { assetClassColors, Colors } from '@core/constants/Colors';
import { formatAssetCategoryName } from '@core/helpers/formatTexts';
import { currentItems, investedClasses, type PortfolioView } from './drillDown';
import { positionName } from './positionName';

type GroupId = 'assetCategoryId' | 'assetAdditionalInfoId';

/**
 * Keeps an item only if no earlier one has the same group value, so ids A01, A02, A01 leave the
 * first two. Items that lack the value form one group together.
 */
const firstOfEach = (items: readonly AssetClassItem[], group: GroupId) =>
  items.filter((item, index) => items.findIndex((other) => other[group] === item[group]) === index);

export const itemsOfCategory = (view: PortfolioView) =>
  currentItems(view).filter((item) => item.assetCategoryId === view.selectedCategory);

/**
 * Looks at the additional info alone, whereas itemsOfGroup requires the category to match as well.
 */
export const itemsOfAdditionalInfo = (view: PortfolioView) =>
  currentItems(view).filter((item) => item.assetAdditionalInfoId === view.selectedAdditionalInfo);

/** The items of the deepest group that is chosen. */
export const itemsOfGroup = (view: PortfolioView) =>
  itemsOfCategory(view).filter(
    (item) => !view.selectedAdditionalInfo || item.assetAdditionalInfoId === view.selectedAdditionalInfo,
  );

/**
 * The colour belongs to the selected class, so all categories share it.
 */
export const categoriesOf = (view: PortfolioView) =>
  firstOfEach(currentItems(view), 'assetCategoryId').map((item) => ({
    id: item.assetCategoryId ?? '',
    name: formatAssetCategoryName(item.assetCategoryName),
    color: assetClassColors[view.assetClass ?? ''] ?? Colors.text,
  }));

/** Only structured products are divided further. */
export function additionalInfosOf(view: PortfolioView) {
  if (view.selectedCategory !== ASSET_CATEGORY_ID_STRUCTURED) return [];
  return firstOfEach(itemsOfCategory(view), 'assetAdditionalInfoId').map((item) => ({
    id: item.assetAdditionalInfoId ?? '',
    name: item.assetAdditionalInfoName ?? '',
  }));
}

/**
 * The ticker serves as the id that titleOf compares with the selected position.
 */
export const positionsOf = (view: PortfolioView) =>
  itemsOfGroup(view).map((item) => ({ id: item.ticker, name: positionName(item) }));

const nameIn = (entries: readonly { id?: string; name: string }[], id?: string) =>
  entries.find((entry) => entry.id === id)?.name ?? '';

/** The name of what is chosen; that of a class is a translation key. */
export function titleOf(view: PortfolioView): string | undefined {
  // Checks run from the deepest selection upwards, because the outer ones stay set beneath it.
  // Testing the class first would hide the names of everything inside it.
  const { assetClass, selectedCategory, selectedAdditionalInfo, selectedPosition } = view;
  // The search covers only the chosen group, so a position outside it gives an empty title.
  if (selectedPosition) return nameIn(positionsOf(view), selectedPosition);
  const category = nameIn(categoriesOf(view), selectedCategory);
  if (selectedAdditionalInfo) {
    return `${category} - ${nameIn(additionalInfosOf(view), selectedAdditionalInfo)}`;
  }
  const className = nameIn(investedClasses(view), assetClass);
  if (selectedCategory) return `${className} - ${category}`;
  return assetClass ? className : undefined;
}
