import { EmptyImpactOverPeriod } from '@core/backend/impact/impact';
import { outdateLoads } from '@core/loading/runLoad';
import type { AppStoreInternal } from './appStore';

export function dropOrders(store: AppStoreInternal) {
  store.openOrders = [];
  store.openOrdersLoaded = false;
  store.orders = [];
  store.ordersLoaded = false;
  store.incomingInvestmentConfirmed = 0;
  store.newInvestmentConfirmed = 0;
  store.newWithdrawalConfirmed = 0;
  store.withdrawAll = false;
}

/** Whatever belongs to the customer now viewed. The records of the customers themselves stay. */
export function dropHoldings(store: AppStoreInternal) {
  outdateLoads(store);
  // Up during a customer switch, which ends with this.
  store.loading = false;
  dropOrders(store);
  store.setPortfolio(undefined);
  store.portfolioFailed = false;
  store.portfolioList = [];
  store.reportingPortfolioList = undefined;
  store.yieldHistory = undefined;
  store.portfolioProgress = undefined;
  store.totalEmission = EmptyImpactOverPeriod;
  store.totalEnergy = EmptyImpactOverPeriod;
  store.customerImpactProducts = [];
  store.recommendedImpactProducts = [];
  store.pastImpactProducts = [];
  store.securities = [];
  store.customerFunds = [];
  store.recommendedFunds = [];
  store.investmentProposalSaved = undefined;
  store.impactShare = 0;
  store.expectedReturn = 0;
  store.riskLevel = 0;
  store.savingsPlan = undefined;
  store.feeds = undefined;
  store.photoId = undefined;
  store.withdrawal = undefined;
  store.recurringOrderId = undefined;
}

export function forgetSession(store: AppStoreInternal) {
  store.authorizations = undefined;
  store.runInBackground = undefined;
  store.adminToken = undefined;
  store.isOnboardingSignedIn = false;
  store.twoFactorEnabled = false;
  store.lastRefreshDate = undefined;
  store.investmentMode = 'default';
}
