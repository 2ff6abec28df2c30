/*
 * Describes the back-end calls that the app store's functions reach through `store.services`, so
 * that those functions need not import the service modules themselves. The imports are types only
 * and leave nothing at run time. Through `typeof` a signature follows the real function, so a
 * change there shows up as a type error at the callers.
 */
import type {
  getCustomer,
  getInvestmentProposalSaved,
  postCustomerView,
} from '@core/backend/customer/customerService';
import type {
  customerFundRecommendations,
  getCustomerFunds,
  getOpenOrders,
} from '@core/backend/funds/fundService';
import type { getCustomerImpact, getCustomerSdgProducts } from '@core/backend/impact/impactService';
import type { getOrders } from '@core/backend/orders/ordersService';
import type {
  getCustomerPortfolio,
  getCustomerPortfolioList,
  getReportingPortfolioList,
  getYieldHistory,
} from '@core/backend/reports/reportsService';
import type { getSavingsPlan } from '@core/backend/savingsPlan/savingsPlanService';
import type { MaintenanceNotice } from '@core/backend/version/version';

/** The service functions that the app store calls. */
export interface AppStoreServices {
  getCustomer: typeof getCustomer;
  getInvestmentProposalSaved: typeof getInvestmentProposalSaved;
  postCustomerView: typeof postCustomerView;
  getCustomerFunds: typeof getCustomerFunds;
  customerFundRecommendations: typeof customerFundRecommendations;
  getOpenOrders: typeof getOpenOrders;
  getCustomerImpact: typeof getCustomerImpact;
  getCustomerSdgProducts: typeof getCustomerSdgProducts;
  getOrders: typeof getOrders;
  getCustomerPortfolio: typeof getCustomerPortfolio;
  getCustomerPortfolioList: typeof getCustomerPortfolioList;
  getReportingPortfolioList: typeof getReportingPortfolioList;
  getYieldHistory: typeof getYieldHistory;
  getSavingsPlan: typeof getSavingsPlan;
  /**
   * Spelled out rather than taken from a function, so whatever resolves to a notice fits.
   * `checkWarningNotification` reads its `warning`.
   */
  maintenance: () => Promise<MaintenanceNotice>;
}
