/*
 * Gathers the customer, fund, impact, order, report and savings plan functions into one object.
 * The type is derived from that object, so a function added here is in the type at once.
 */
import { api } from './api';
import { getCustomer, getInvestmentProposalSaved, postCustomerView } from './customer/customerService';
import { customerFundRecommendations, getCustomerFunds, getOpenOrders } from './funds/fundService';
import { getCustomerImpact, getCustomerSdgProducts } from './impact/impactService';
import { getOrders } from './orders/ordersService';
import {
  getCustomerPortfolio,
  getCustomerPortfolioList,
  getReportingPortfolioList,
  getYieldHistory,
} from './reports/reportsService';
import { getSavingsPlan } from './savingsPlan/savingsPlanService';

/** The service functions that the app store calls. */
export const appStoreServices = {
  getCustomer,
  getInvestmentProposalSaved,
  postCustomerView,
  getCustomerFunds,
  customerFundRecommendations,
  getOpenOrders,
  getCustomerImpact,
  getCustomerSdgProducts,
  getOrders,
  getCustomerPortfolio,
  getCustomerPortfolioList,
  getReportingPortfolioList,
  getYieldHistory,
  getSavingsPlan,
  // The clients are looked up on the call, not when this object is built, so the configuration of
  // that moment decides.
  maintenance: () => api().versionApi.maintenance(),
};

export type AppStoreServices = typeof appStoreServices;
