import type { AssetClass, AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';
import { ASSET_CLASS_ID_CASH } from '@core/constants/assetClasses';

/** How far the view has gone into the positions. */
export interface DrillDown {
  assetClass?: string;
  selectedCategory?: string;
  selectedAdditionalInfo?: string;
  /** A ticker. */
  selectedPosition?: string;
}

export interface PortfolioView extends DrillDown {
  portfolio?: Portfolio;
}

export const nothingChosen: DrillDown = {
  assetClass: undefined,
  selectedCategory: undefined,
  selectedAdditionalInfo: undefined,
  selectedPosition: undefined,
};

export const isDrillDown = (view: DrillDown) =>
  Boolean(view.assetClass || view.selectedCategory || view.selectedAdditionalInfo || view.selectedPosition);

/** A position that was chosen without additional information leads back to its class. */
export const levelAbove = (view: DrillDown): DrillDown => ({
  ...nothingChosen,
  assetClass: view.selectedCategory && view.assetClass,
  selectedCategory: view.selectedAdditionalInfo && view.selectedCategory,
});

/** There is nothing to go into in cash. */
export const investedClasses = ({ portfolio }: PortfolioView): AssetClass[] =>
  portfolio?.assetClasses.filter(({ id }) => id !== ASSET_CLASS_ID_CASH) ?? [];

/** The chosen class, or the largest one. */
export function currentClass(view: PortfolioView): AssetClass | undefined {
  const classes = investedClasses(view);
  return classes.find(({ id }) => id === view.assetClass) ?? classes[0];
}

export const currentItems = (view: PortfolioView): AssetClassItem[] => currentClass(view)?.items ?? [];

/** The sums stay those of the whole portfolio. */
export function narrowedPortfolio(view: PortfolioView): Portfolio | undefined {
  const { portfolio, selectedCategory, selectedAdditionalInfo, selectedPosition } = view;
  if (!portfolio || !isDrillDown(view)) return portfolio;
  const isKept = (item: AssetClassItem) => {
    if (selectedPosition) return item.ticker === selectedPosition;
    if (selectedAdditionalInfo) return item.assetAdditionalInfoId === selectedAdditionalInfo;
    return !selectedCategory || item.assetCategoryId === selectedCategory;
  };
  const current = currentClass(view);
  const assetClasses = current ? [{ ...current, items: current.items.filter(isKept) }] : [];
  return { ...portfolio, assetClasses };
}
