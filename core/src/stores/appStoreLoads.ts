import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/authentication/customer';
import {
  incominOrdersBuySum,
  pendingOrdersBuySum,
  pendingOrdersSellEverything,
  pendingOrdersSellSum,
} from '@core/backend/orders/orderSums';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { PortfolioVersion } from '@core/backend/reports/portfolioVersion';
import { formatDateDash } from '@core/helpers/formatDates';
import { largestFirst } from '@core/helpers/order';
import { logger } from '@core/logger';
import type { AppStoreInternal } from './appStore';
import { dropOrders } from './appStoreData';

/** The customer to load for. Without an id there is nothing to ask the back end for. */
function viewedCustomer(store: AppStoreInternal, purpose: string): Customer | undefined {
  if (store.activeCustomer.customerId) return store.activeCustomer;
  logger.error(new Error('Customer id empty'), `Customer id empty when ${purpose}`);
  return undefined;
}

interface Load {
  name: string;
  /** For the log. */
  failure: string;
  flag?: 'loading' | 'loadingImpact';
  run(): Promise<() => void>;
}

/**
 * Runs one load: `run` fetches and returns what writes the result. Only the newest run of a load writes, flags
 * included. A failure sets `error` and keeps what is shown.
 */
async function runLoad(store: AppStoreInternal, { name, failure, flag, run }: Load) {
  const isNewest = store.loadRuns.start(name);
  const finish = (write: () => void) => {
    if (!isNewest()) return;
    runInAction(() => {
      write();
      if (flag) store[flag] = false;
    });
  };
  runInAction(() => {
    if (flag) store[flag] = true;
    store.error = false;
  });
  try {
    finish(await run());
  } catch (error) {
    logger.error(error, `Failed to ${failure}: ${error}`);
    finish(() => (store.error = true));
  }
}

const typeOf = ({ isDiscretionary, isConsultative }: Customer) => {
  if (isDiscretionary) return 'discretionary';
  return isConsultative ? 'consultative' : 'other';
};

export async function loadPortfolio(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching portfolio');
  if (!customer) return;
  const { customerId, isConsultative, isDiscretionary } = customer;
  const { getCustomerPortfolio, getCustomerPortfolioList, getYieldHistory } = store.services;

  await runLoad(store, {
    name: 'portfolio',
    failure: 'fetch portfolio',
    flag: 'loading',
    async run() {
      const [received, list, history] = await Promise.all([
        getCustomerPortfolio(customerId),
        isConsultative && isDiscretionary ? getCustomerPortfolioList(customerId) : [],
        getYieldHistory(customerId),
      ]);
      const portfolio: Portfolio = { ...received, customerId, version: PortfolioVersion };
      return () => {
        store.setPortfolio(portfolio);
        store.portfolioList = list.length > 0 ? list : [{ ...portfolio, portfolioType: typeOf(customer) }];
        store.yieldHistory = history;
        store.portfolioProgress = history.twrChange;
        store.lastRefreshDate = formatDateDash(new Date());
      };
    },
  });
}

export async function loadReportingPortfolios(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching reportingPortfolio');
  if (!customer) return;
  await runLoad(store, {
    name: 'reportingPortfolios',
    failure: 'fetch reportingPortfolios',
    async run() {
      const portfolios = await store.services.getReportingPortfolioList(customer.customerId);
      return () => (store.reportingPortfolioList = portfolios);
    },
  });
}

export async function loadCustomerImpact(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching total impact and sdgs');
  if (!customer) return;
  await runLoad(store, {
    name: 'impact',
    failure: 'fetch total impact and sdgs',
    flag: 'loadingImpact',
    async run() {
      const [impact, holdings] = await Promise.all([
        store.services.getCustomerImpact(customer.customerId),
        store.services.getCustomerSdgProducts(customer.customerId),
      ]);
      return () => {
        store.customerImpactProducts = impact.ownImpactProducts;
        store.recommendedImpactProducts = impact.recommendedImpactProducts;
        store.pastImpactProducts = impact.pastImpactProducts;
        store.totalEnergy = impact.totalEnergy;
        store.totalEmission = impact.totalEmission;
        if (holdings.success && holdings.response) {
          store.securities = largestFirst(
            holdings.response.allocations,
            ({ allocationShare }) => allocationShare,
          );
        }
      };
    },
  });
}

export async function loadInvestmentProposalSaved(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching investment proposal saved');
  if (!customer?.isDiscretionary) return;
  await runLoad(store, {
    name: 'investmentProposalSaved',
    failure: 'fetch investment proposal saved',
    flag: 'loading',
    async run() {
      const proposal = await store.services.getInvestmentProposalSaved(customer.customerId);
      return () => {
        store.investmentProposalSaved = proposal;
        store.impactShare = proposal.impactShare || 0;
        store.expectedReturn = proposal.expectedReturn || 0;
        store.riskLevel = Number(proposal.riskLevel) || 0;
      };
    },
  });
}

/** The only load that passes a failure on: that of the open orders. */
export async function fetchOrders(store: AppStoreInternal) {
  const isNewest = store.loadRuns.start('orders');
  store.loadingOrders = true;
  try {
    const { customerId, isDiscretionary } = store.activeCustomer;
    runInAction(() => dropOrders(store));
    if (!isDiscretionary && !store.isConsultative) return;

    const orders = await store.services.getOrders(customerId);
    const openOrders = await store.services.getOpenOrders(customerId);
    if (!isNewest()) return;
    runInAction(() => {
      store.openOrders = openOrders;
      store.orders = orders;
      store.incomingInvestmentConfirmed = incominOrdersBuySum(orders);
      store.newInvestmentConfirmed = pendingOrdersBuySum(orders);
      store.newWithdrawalConfirmed = pendingOrdersSellSum(orders);
      store.withdrawAll = pendingOrdersSellEverything(orders);
    });
  } catch (error) {
    if (isNewest()) throw error;
  } finally {
    if (isNewest()) store.loadingOrders = false;
  }
}

export async function fetchSavingsPlan(store: AppStoreInternal) {
  const isNewest = store.loadRuns.start('savingsPlan');
  runInAction(() => {
    store.loadingSavingsPlan = true;
    store.savingsPlan = undefined;
  });
  const plan = store.isDigiDiscretionary
    ? await store.services.getSavingsPlan(store.activeCustomer.customerId)
    : undefined;
  if (!isNewest()) return;
  runInAction(() => {
    if (plan?.success) store.savingsPlan = plan.response;
    store.loadingSavingsPlan = false;
  });
}

export const loadCustomerFunds = (store: AppStoreInternal) =>
  runLoad(store, {
    name: 'customerFunds',
    failure: 'fetch customer funds',
    async run() {
      const funds = await store.services.getCustomerFunds();
      return () => (store.customerFunds = funds);
    },
  });

export const loadCustomerRecommendedFunds = (store: AppStoreInternal) =>
  runLoad(store, {
    name: 'recommendedFunds',
    failure: 'fetch recommended funds',
    async run() {
      const funds = await store.services.customerFundRecommendations();
      return () => (store.recommendedFunds = funds);
    },
  });

export async function postCustomerView(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'posting customer view');
  if (!customer) return;
  try {
    await store.services.postCustomerView(customer.customerId);
  } catch (error) {
    logger.error(error, `Failed to post customer view: ${error}`);
  }
}

export async function checkWarningNotification(store: AppStoreInternal) {
  const { warning } = await store.services.maintenance();
  store.warningNotificationData = warning;
}
