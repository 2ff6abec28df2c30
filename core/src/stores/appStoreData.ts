import { EmptyImpactOverPeriod } from '@core/backend/impact/impact';
import type { AppStoreInternal } from './appStore';
import { questionStore } from './questionStore';

/** What is still on its way is no longer wanted, and no longer awaited. */
function cancelLoads(store: AppStoreInternal) {
  store.loadRuns.cancelAll();
  store.loading = false;
  store.loadingOrders = false;
  store.loadingImpact = false;
  store.loadingSavingsPlan = false;
}

export function dropOrders(store: AppStoreInternal) {
  store.openOrders = [];
  store.orders = [];
  store.incomingInvestmentConfirmed = 0;
  store.newInvestmentConfirmed = 0;
  store.newWithdrawalConfirmed = 0;
  store.withdrawAll = false;
}

function dropHoldings(store: AppStoreInternal) {
  cancelLoads(store);
  store.setPortfolio(undefined);
  store.portfolioList = [];
  store.totalEmission = EmptyImpactOverPeriod;
  store.totalEnergy = EmptyImpactOverPeriod;
  store.customerImpactProducts = [];
  store.recommendedImpactProducts = [];
  store.pastImpactProducts = [];
  store.securities = [];
  store.customerFunds = [];
  store.recommendedFunds = [];
}

/** Whatever belongs to the customer now viewed. Nothing of it may ever stand under another name. */
export function dropCustomerData(store: AppStoreInternal) {
  dropHoldings(store);
  dropOrders(store);
  store.yieldHistory = undefined;
  store.portfolioProgress = undefined;
  store.reportingPortfolioList = undefined;
  store.investmentProposalSaved = undefined;
  store.impactShare = 0;
  store.expectedReturn = 0;
  store.riskLevel = 0;
  store.savingsPlan = undefined;
  store.feeds = undefined;
  // The questionnaire's answers are another customer's until they are loaded anew.
  questionStore.basicInfoLoaded = false;
  // A new customer brings along the proposal that the onboarding made for them.
  if (questionStore.questionMode === 'contract') questionStore.investmentProposal = undefined;
}

/** The customer records stay: the next sign-in compares with them and drops what is another customer's. */
export function forgetSession(store: AppStoreInternal) {
  dropHoldings(store);
  store.orders = [];
  store.openOrders = [];
  store.feeds = [];
  store.authorizations = undefined;
  store.runInBackground = undefined;
  store.adminToken = undefined;
  store.isOnboardingSignedIn = false;
  store.twoFactorEnabled = false;
  store.lastRefreshDate = undefined;
  store.investmentMode = 'default';
}
