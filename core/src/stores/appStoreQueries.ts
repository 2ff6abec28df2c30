/*
 * Finds asset classes and their items in portfolios. Looking for a class throws without a
 * portfolio and gives undefined without a match, while the item lookups treat a missing portfolio
 * as one without items.
 */
import type { AssetClass, AssetClassItem, Portfolio } from '@core/backend/reports/portfolio';

function classesOf(portfolio?: Portfolio): AssetClass[] {
  if (!portfolio) throw new Error('no portfolio');
  return portfolio.assetClasses;
}

export const getAssetClass = (portfolio: Portfolio | undefined, name: string): AssetClass | undefined =>
  classesOf(portfolio).find((assetClass) => assetClass.name === name);

export const getAssetClassById = (id: string, portfolio?: Portfolio): AssetClass | undefined =>
  classesOf(portfolio).find((assetClass) => assetClass.id === id);

export const allAssetClassItems = (portfolio?: Portfolio): AssetClassItem[] =>
  portfolio?.assetClasses.flatMap((assetClass) => assetClass.items) ?? [];

/**
 * Only the first portfolio of the type is searched, even if a later one of that type holds the
 * ticker.
 */
export const getItemOfPortfolioType = (
  portfolios: readonly Portfolio[],
  ticker: string,
  portfolioType: string,
): AssetClassItem | undefined =>
  allAssetClassItems(portfolios.find((portfolio) => portfolio.portfolioType === portfolioType)).find(
    (item) => item.ticker === ticker,
  );
