import { addMonths } from 'date-fns/addMonths';
import { runInAction } from 'mobx';
import type { Authorization, Customer } from '@core/backend/customer/customer';
import { isDateUpcomingInTwoMonths } from '@core/helpers/dates';
import { formatDateDash, readDate } from '@core/helpers/formatDates';
import { identityCardUpdateNeeded } from '@core/helpers/identityCard';
import { wait } from '@core/helpers/wait';
import type { AppStoreInternal } from './appStore';
import { dropCustomerData } from './customerData';
import { userStore } from './userStore';

const CONTRACT_MONTHS = 12;
const MODAL_PAUSE_MS = 1000;

/** The one way in which another customer comes into view. */
export function setActiveCustomer(store: AppStoreInternal, customer: Customer) {
  if (store.activeCustomerMaybe?.customerId !== customer.customerId) dropCustomerData(customer.customerId);
  store.activeCustomerMaybe = customer;
}

/** A sign-in of the same customer keeps what is shown until the new loads replace it. */
export function customerChanged(store: AppStoreInternal, customerId: number) {
  if (store.customerMaybe?.customerId !== customerId) {
    store.showContractBox = false;
    store.showIdentityCardBox = false;
  }
  if (store.activeCustomerMaybe?.customerId !== customerId) dropCustomerData(customerId);
}

/** Nobody waits for these, so they don't stand in line before what is waited for: a phone sends few requests at a time. */
async function loadBesides(store: AppStoreInternal, isCurrent: () => boolean) {
  await wait(0);
  if (!isCurrent()) return;
  void store.loadReportingPortfolios();
  void store.loadInvestmentProposalSaved();
  void store.loadCustomerImpact();
  void store.postCustomerView();
}

/** Resolves with the figures, and hands back the orders, which may still be on their way. */
export async function loadViewedCustomer(store: AppStoreInternal, isCurrent: () => boolean) {
  const figures = store.loadPortfolio();
  // One box of the home tab needs them: it can do without.
  const orders = store.fetchOrders().catch(() => undefined);
  void loadBesides(store, isCurrent);
  await figures;
  return { orders };
}

/** Another customer in view or a sign-out ends this between any two steps. */
async function openCustomer(store: AppStoreInternal, customer: Customer) {
  const isSameSession = userStore.watchSession();
  const isInView = () => isSameSession() && store.customerId === customer.customerId;
  runInAction(() => {
    setActiveCustomer(store, customer);
    store.loading = true;
  });
  const { orders } = await loadViewedCustomer(store, isInView);
  await orders;
  if (isInView()) store.defaultCustomerId = customer.customerId;
}

/** False when the customer cannot be read. Nobody misses one whom a later choice has replaced. */
export async function changeCustomer(
  store: AppStoreInternal,
  authorization: Authorization,
): Promise<boolean> {
  const isNewest = store.sessionRun();
  store.loading = true;
  try {
    const customer = await store.services.getCustomer(Number(authorization.id));
    if (!isNewest()) return true;
    if (!customer) return false;
    const isOpen = !store.customerId || store.customerId === customer.customerId;
    if (isOpen) store.defaultCustomerId = customer.customerId;
    else await openCustomer(store, customer);
    return true;
  } finally {
    if (isNewest()) store.loading = false;
  }
}

export async function updateIsBlocked(store: AppStoreInternal) {
  const { customerId } = store;
  if (!customerId) return;
  const customer = await store.services.getCustomer(customerId);
  if (customer && store.customerId === customerId) store.activeCustomer.isBlocked = customer.isBlocked;
}

/** The box comes two months before the signed data expires, and then stays until a contract is signed. */
export function contractUpdateCheck(store: AppStoreInternal) {
  const signed = store.customer.basicContractSigned;
  if (!signed) store.showContractBox = false;
  else if (isDateUpcomingInTwoMonths(addMonths(readDate(signed), CONTRACT_MONTHS))) {
    store.showContractBox = true;
  }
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
    store[flag] = false;
    setTimeout(() => (store[flag] = true), MODAL_PAUSE_MS);
  }
}
