import type { Customer } from '@core/backend/authentication/customer';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { PortfolioVersion } from '@core/backend/reports/portfolioVersion';
import { formatDateDash } from '@core/helpers/formatDates';
import { largestFirst } from '@core/helpers/order';
import { logger } from '@core/logger';
import type { AppStoreInternal } from './appStore';
import { runLoad, viewedCustomer } from './appStoreRunLoad';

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
