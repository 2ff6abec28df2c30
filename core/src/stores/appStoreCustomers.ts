import { addMonths } from 'date-fns/addMonths';
import { runInAction } from 'mobx';
import type { Authorization, Customer } from '@core/backend/authentication/customer';
import { EmptyImpactOverPeriod } from '@core/backend/impact/impact';
import { isDateUpcomingInTwoMonths } from '@core/helpers/dates';
import { formatDateDash } from '@core/helpers/formatDates';
import { identityCardUpdateNeeded } from '@core/helpers/identityCard';
import type { AppStoreInternal } from './appStore';

const CONTRACT_MONTHS = 12;
const MODAL_PAUSE_MS = 1000;

/** Whatever belongs to the customer now viewed. Nothing of it may ever stand under another name. */
export function dropCustomerData(store: AppStoreInternal) {
  store.loadRuns.cancelAll();
  store.setPortfolio(undefined);
  store.portfolioList = [];
  store.yieldHistory = undefined;
  store.portfolioProgress = undefined;
  store.reportingPortfolioList = undefined;
  store.totalEmission = EmptyImpactOverPeriod;
  store.totalEnergy = EmptyImpactOverPeriod;
  store.customerImpactProducts = [];
  store.recommendedImpactProducts = [];
  store.pastImpactProducts = [];
  store.securities = [];
  store.investmentProposalSaved = undefined;
  store.impactShare = 0;
  store.expectedReturn = 0;
  store.riskLevel = 0;
  store.customerFunds = [];
  store.recommendedFunds = [];
  store.savingsPlan = undefined;
  store.feeds = undefined;
  dropOrders(store);
}

export function dropOrders(store: AppStoreInternal) {
  store.openOrders = [];
  store.orders = [];
  store.incomingInvestmentConfirmed = 0;
  store.newInvestmentConfirmed = 0;
  store.newWithdrawalConfirmed = 0;
  store.withdrawAll = false;
}

/** The one way in which another customer comes into view. */
export function setActiveCustomer(store: AppStoreInternal, customer: Customer) {
  if (store.activeCustomerMaybe?.customerId !== customer.customerId) dropCustomerData(store);
  store.activeCustomerMaybe = customer;
}

/** A sign-in of the same customer keeps what is shown until the new loads replace it. */
export function customerChanged(store: AppStoreInternal, customerId: number) {
  if (store.customerMaybe?.customerId !== customerId) {
    store.showContractBox = false;
    store.showIdentityCardBox = false;
  }
  if (store.activeCustomerMaybe?.customerId !== customerId) dropCustomerData(store);
}

export async function changeCustomer(store: AppStoreInternal, authorization: Authorization) {
  const isNewest = store.sessionRun();
  runInAction(() => (store.loading = true));
  try {
    const customer = await store.services.getCustomer(Number(authorization.id));
    if (!customer || !isNewest()) return;
    if (!store.customerId || store.customerId === customer.customerId) {
      runInAction(() => (store.defaultCustomerId = customer.customerId));
      return;
    }
    runInAction(() => {
      setActiveCustomer(store, customer);
      store.loading = true;
    });
    void store.loadReportingPortfolios();
    void store.loadCustomerImpact();
    void store.postCustomerView();
    await store.loadInvestmentProposalSaved();
    await store.loadPortfolio();
    await store.fetchOrders();
    if (customer.customerId && isNewest()) {
      runInAction(() => (store.defaultCustomerId = customer.customerId));
    }
  } finally {
    if (isNewest()) runInAction(() => (store.loading = false));
  }
}

export async function updateIsBlocked(store: AppStoreInternal) {
  const customer = await store.services.getCustomer(store.customer.customerId);
  const active = store.activeCustomerMaybe;
  if (customer && active) runInAction(() => (active.isBlocked = customer.isBlocked));
}

/** The box comes two months before the signed data expires, and then stays until a contract is signed. */
export function contractUpdateCheck(store: AppStoreInternal) {
  const signed = store.customer.basicContractSigned;
  if (!signed) store.showContractBox = false;
  else if (isDateUpcomingInTwoMonths(addMonths(new Date(signed), CONTRACT_MONTHS)))
    store.showContractBox = true;
}

export function identityCardUpdateCheck(store: AppStoreInternal) {
  const { idValidity } = store.customer;
  if (!store.isBaseCustomerAllowedToUpdateContract || !idValidity) return;
  store.showIdentityCardBox = identityCardUpdateNeeded(formatDateDash(new Date()), idValidity);
}

const frontModals = [
  'showOnboardingSuccessModal',
  'showContractkModal',
  'showContractForcekModal',
  'showDefaultCustomerSelection',
] as const;

/** Phones show one modal at a time: those that wait are taken down and raised again when another has closed. */
export function raiseFrontModalsAgain(store: AppStoreInternal) {
  for (const flag of frontModals) {
    if (!store[flag]) continue;
    runInAction(() => (store[flag] = false));
    setTimeout(() => runInAction(() => (store[flag] = true)), MODAL_PAUSE_MS);
  }
}
