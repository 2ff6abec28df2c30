/*
 * Lists the portfolio screens, two of which take their parameters from the loaded portfolio.
 */
import {
  ROUTE_PORTFOLIO,
  ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL,
  ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL,
  ROUTE_PURCHASE_LOTS,
} from '@core/constants/PortfolioRoutes';
import type { Screens } from './screen';

export const portfolioScreens: Screens = {
  [ROUTE_PORTFOLIO]: {},
  [ROUTE_PORTFOLIO_ASSET_CLASS_DETAIL]: {
    // The portfolio must have loaded with at least one asset class, or this throws in the page.
    params: ({ appStore }) => ({ assetClass: appStore.portfolio!.assetClasses[0].name }),
  },
  [ROUTE_PURCHASE_LOTS]: {
    params: ({ appStore }) => ({ assetClassItem: appStore.portfolio!.assetClasses[0].items[0] }),
  },
  [ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL]: { params: { navigateTo: ROUTE_PORTFOLIO } },
};
