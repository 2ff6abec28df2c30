/*
 * Fetches what the app store shows for the customer in view and writes the replies into the store.
 * A load for one customer first asks `viewedCustomer`, which logs and gives nothing when the id is
 * missing, and then hands a request and a write to `load`. `load` wraps `runLoad` and adds the
 * shared `error` flag, cleared at the start and set on failure. `postCustomerView` and
 * `checkWarningNotification` call their service directly and leave `error` alone.
 */
import type { Customer } from '@core/backend/customer/customer';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { PortfolioVersion } from '@core/backend/reports/portfolioVersion';
import { formatDateDash } from '@core/helpers/formatDates';
import { largestFirst } from '@core/helpers/order';
import { runLoad } from '@core/loading/runLoad';
import { logger } from '@core/logger';
import type { AppStoreInternal } from './appStore';

/** The customer to load for. Without an id there is nothing to ask the back end for. */
function viewedCustomer(store: AppStoreInternal, purpose: string): Customer | undefined {
  if (store.activeCustomer.customerId) return store.activeCustomer;
  logger.error(new Error('Customer id empty'), `Customer id empty when ${purpose}`);
  return undefined;
}

/**
 * `request` and `write` are kept apart so that nothing is written before the whole reply is there.
 * `fail` is for a load with a failure mark of its own, beside the shared `error`.
 */
interface Load<Reply> {
  flag?: 'loading' | 'loadingImpact';
  request: () => Promise<Reply>;
  write: (reply: Reply) => void;
  fail?: () => void;
}

/** A failure sets `error` and keeps what is shown. */
function load<Reply>(store: AppStoreInternal, purpose: string, { flag, request, write, fail }: Load<Reply>) {
  // The flag is shared, so the start of one load also clears the error that another has left.
  store.error = false;
  return runLoad(store, {
    name: purpose,
    flag,
    request,
    write,
    // Logs and marks the failure without throwing it on, unlike the handlers for orders and the
    // savings plan. The load's own `fail` runs last.
    fail(error) {
      logger.error(error, `Failed to ${purpose}: ${error}`);
      store.error = true;
      fail?.();
    },
  });
}

/**
 * Discretionary wins: a customer with both flags gives 'discretionary', and one with neither gives
 * 'other'.
 */
const typeOf = ({ isDiscretionary, isConsultative }: Customer) => {
  if (isDiscretionary) return 'discretionary';
  return isConsultative ? 'consultative' : 'other';
};

export async function loadPortfolio(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching portfolio');
  // Set on both paths: true at once without a customer id, otherwise false, so that the mark of an
  // earlier failure does not outlast a new attempt.
  store.portfolioFailed = !customer;
  if (!customer) return;
  const { customerId, isConsultative, isDiscretionary } = customer;
  const { getCustomerPortfolio, getCustomerPortfolioList, getYieldHistory } = store.services;

  await load(store, 'fetch portfolio', {
    flag: 'loading',
    // One failure fails all three, so portfolio, list and history are written together or not at
    // all. The list is asked for only when the customer is both consultative and discretionary;
    // otherwise an empty array takes its place.
    request: () =>
      Promise.all([
        getCustomerPortfolio(customerId),
        isConsultative && isDiscretionary ? getCustomerPortfolioList(customerId) : [],
        getYieldHistory(customerId),
      ]),
    write([received, list, history]) {
      // The id and version come after the spread, so they win over fields of the same name in the
      // reply.
      const portfolio: Portfolio = { ...received, customerId, version: PortfolioVersion };
      store.setPortfolio(portfolio);
      // An empty list, whether returned or never asked for, becomes a list of the one portfolio
      // just loaded. A purely consultative customer thus gets a single entry of type
      // 'consultative'.
      store.portfolioList = list.length > 0 ? list : [{ ...portfolio, portfolioType: typeOf(customer) }];
      store.yieldHistory = history;
      store.portfolioProgress = history.twrChange;
      store.lastRefreshDate = formatDateDash(new Date());
    },
    fail: () => (store.portfolioFailed = true),
  });
}

export async function loadReportingPortfolios(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching reportingPortfolio');
  if (!customer) return;
  await load(store, 'fetch reportingPortfolios', {
    request: () => store.services.getReportingPortfolioList(customer.customerId),
    write: (portfolios) => (store.reportingPortfolioList = portfolios),
  });
}

/** What the refresh buttons load. The list of portfolios and the orders come with the sign-in, unless they fail. */
export function refreshPortfolio(store: AppStoreInternal) {
  // An empty list that has come is truthy, so it is not asked for again.
  if (!store.reportingPortfolioList) void store.loadReportingPortfolios();
  // `loadMissingOrders` rejects on failure, and the catch keeps that from ending as an unhandled
  // rejection. The returned promise covers the portfolio alone.
  store.loadMissingOrders().catch(() => undefined);
  return store.loadPortfolio();
}

export async function loadCustomerImpact(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching total impact and sdgs');
  if (!customer) return;
  await load(store, 'fetch total impact and sdgs', {
    flag: 'loadingImpact',
    request: () =>
      Promise.all([
        store.services.getCustomerImpact(customer.customerId),
        store.services.getCustomerSdgProducts(customer.customerId),
      ]),
    write([impact, holdings]) {
      store.customerImpactProducts = impact.ownImpactProducts;
      store.recommendedImpactProducts = impact.recommendedImpactProducts;
      store.pastImpactProducts = impact.pastImpactProducts;
      store.totalEnergy = impact.totalEnergy;
      store.totalEmission = impact.totalEmission;
      // The impact values are already written at this point. If the holdings reply has no success
      // or no response, `securities` keeps its former value.
      if (!holdings.success || !holdings.response) return;
      store.securities = largestFirst(
        holdings.response.allocations,
        ({ allocationShare }) => allocationShare,
      );
    },
  });
}

export async function loadInvestmentProposalSaved(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'fetching investment proposal saved');
  // Covers both a missing customer and one who is not discretionary; neither leads to a request.
  if (!customer?.isDiscretionary) return;
  await load(store, 'fetch investment proposal saved', {
    request: () => store.services.getInvestmentProposalSaved(customer.customerId),
    write(proposal) {
      store.investmentProposalSaved = proposal;
      // Missing values become 0. For the risk level so does text that is no number, as NaN is
      // falsy; `currentStrategy` takes 0 as no strategy.
      store.impactShare = proposal.impactShare || 0;
      store.expectedReturn = proposal.expectedReturn || 0;
      store.riskLevel = Number(proposal.riskLevel) || 0;
    },
  });
}

/**
 * Passes no customer id, so it does without the check in `viewedCustomer`.
 */
export const loadCustomerFunds = (store: AppStoreInternal) =>
  load(store, 'fetch customer funds', {
    request: () => store.services.getCustomerFunds(),
    write: (funds) => (store.customerFunds = funds),
  });

export const loadCustomerRecommendedFunds = (store: AppStoreInternal) =>
  load(store, 'fetch recommended funds', {
    request: () => store.services.customerFundRecommendations(),
    write: (funds) => (store.recommendedFunds = funds),
  });

export async function postCustomerView(store: AppStoreInternal) {
  const customer = viewedCustomer(store, 'posting customer view');
  if (!customer) return;
  try {
    await store.services.postCustomerView(customer.customerId);
  } catch (error) {
    // Only logged: the promise still resolves, and `error` is not set.
    logger.error(error, `Failed to post customer view: ${error}`);
  }
}

export async function checkWarningNotification(store: AppStoreInternal) {
  const { warning } = await store.services.maintenance();
  store.warningNotificationData = warning;
}
