/*
 * Signs a person in and out and tells when time in the background calls for a logout. A sign-in
 * stores the identity, loads the customer to show, falls back to the person's own record if
 * another customer cannot be shown, and then runs the follow-up checks. Other sign-ins or a
 * sign-out may come during the waits, so `sessionRun` gives a check that is asked again after
 * them, and an overtaken run stops there. Sign-out starts a run of its own for the same reason.
 */
import { runInAction } from 'mobx';
import type { Credentials, Identity, TwoFactor } from '@core/backend/authentication/login';
import type { Customer } from '@core/backend/customer/customer';
import { endBankVisit } from '@core/bank/bankVisit';
import { identityCardValid } from '@core/helpers/identityCard';
import { isWeb } from '@core/platform/platformFlags';
import {
  getVisitCount,
  removeLocalAuthentication,
  removeLocalSignedIn,
  removeLoggedIn,
  setLocalAuthentication,
  setLoggedIn,
  setVisitCount,
} from '@core/storage/markers';
import { removeIdentity, setCredentials, setIdentity } from '@core/storage/secureItems';
import type { AppStoreInternal } from './appStore';
import { loadViewedCustomer, setActiveCustomer } from './appStoreCustomers';
import { forgetSession } from './appStoreData';
import { dropCustomerData } from './customerData';
import { questionStore } from './questionStore';
import { userStore } from './userStore';

const FEEDBACK_VISITS = 9;
const BACKGROUND_LIMIT_MS = 900_000;

/** Tells whether the sign-in still stands: a later sign-in or a sign-out ends the one before, as does leaving it. */
type IsCurrent = () => boolean;

function sessionRun(store: AppStoreInternal): IsCurrent {
  // Starting a run makes it the newest, so this call by itself ends a sign-in that is still under
  // way.
  const [isNewest, isSameSession] = [store.sessionRun(), userStore.watchSession()];
  return () => isNewest() && isSameSession();
}

const keepCredentials = async (credentials?: Credentials) => {
  if (credentials && !isWeb) await setCredentials(credentials);
};

export async function signUserIn(
  store: AppStoreInternal,
  identity: Identity,
  customer: Customer,
  credentials?: Credentials,
) {
  const isCurrent = sessionRun(store);
  // Not awaited, so the sign-in does not depend on how long the bank visit takes to end.
  void endBankVisit();
  runInAction(() => {
    store.runInBackground = undefined;
    store.isOnboardingSignedIn = false;
    // The change is announced before the new customer is set. Both happen in one action, so
    // observers see no state in between.
    store.customerChanged(customer.customerId);
    store.setCustomer(customer);
  });
  await setIdentity(identity);
  await setLoggedIn();
  await loadSignedInCustomer(store, customer, isCurrent);
  if (!isCurrent()) return;
  await keepCredentials(credentials);
  // Comes last, when the customer's data is loaded and the credentials are kept. The onboarding
  // sign-in loads no such data and sets it at the start.
  if (isCurrent()) userStore.setLoggedIn(true);
}

export const signInCustomer = (store: AppStoreInternal, customer: Customer) =>
  loadSignedInCustomer(store, customer, sessionRun(store));

async function loadSignedInCustomer(store: AppStoreInternal, customer: Customer, isCurrent: IsCurrent) {
  await openDefaultCustomer(store, customer, isCurrent);
  if (!isCurrent()) return;

  runInAction(() => {
    store.allFunds = [];
    store.adminToken = undefined;
  });
  // The orders may still be on their way here. They are awaited only after the checks below, which
  // need not wait for them.
  let { orders } = await loadViewedCustomer(store, isCurrent);
  if (!isCurrent()) return;
  if (!store.portfolio && !store.isBaseCustomerActive) {
    // Whoever cannot be shown must not keep the person from their own money.
    runInAction(() => setActiveCustomer(store, customer));
    // The parentheses are needed, as a statement that begins with a brace would be read as a
    // block. These orders replace those of the first attempt.
    ({ orders } = await loadViewedCustomer(store, isCurrent));
    if (!isCurrent()) return;
  }

  await countVisit(store);
  await store.contractUpdateCheck();
  await store.identityCardUpdateCheck();
  // Without a validity date the card counts as not updated, and `identityCardValid` decides only
  // when there is one.
  store.identityCardUpdated = Boolean(customer.idValidity) && identityCardValid(customer.idValidity);
  await orders;
  if (!isCurrent()) return;

  runInAction(() => {
    questionStore.basicInfoLoaded = false;
    store.contractNextScreen = undefined;
    store.smsConfirmationId = undefined;
    store.showDefaultCustomerSelection = store.customerHasAuthorizations() && !store.defaultCustomerId;
  });
}

/** The customer last switched to, if the person may still act for them. */
async function openDefaultCustomer(store: AppStoreInternal, customer: Customer, isCurrent: IsCurrent) {
  const { defaultCustomerId } = store;
  // A single authorization is not enough, and the stored default must be among them. Ids are
  // compared as text, so 7 and '7' match.
  const mayOpen =
    customer.customerAuthorizations.length > 1 &&
    customer.customerAuthorizations.some(({ id }) => String(id) === String(defaultCustomerId));
  if (!mayOpen || !defaultCustomerId || defaultCustomerId === customer.customerId) return;
  const opened = await store.services.getCustomer(defaultCustomerId);
  // The session may have ended during the request; the fetched customer is then left out of view.
  if (opened && isCurrent()) runInAction(() => setActiveCustomer(store, opened));
}

async function countVisit(store: AppStoreInternal) {
  const visits = await getVisitCount();
  // Compared before this visit is added: a stored 9 does not open the modal but is saved as 10,
  // and the next visit opens it.
  if (visits > FEEDBACK_VISITS) store.showFeedbackModal = true;
  await setVisitCount(visits + 1);
}

/** The flags are set before the first wait: the route after sign-in is decided from them at once. */
export async function setTwoFactor(store: AppStoreInternal, twoFactor: TwoFactor, credentials: Credentials) {
  runInAction(() => {
    store.isTwoFactor = twoFactor.isTwoFactor;
    store.twoFactorEnabled = twoFactor.isTwoFactor;
    store.smsConfirmationId = twoFactor.twoFactorId;
  });
  await keepCredentials(credentials);
}

export async function signOnboardingUserIn(
  store: AppStoreInternal,
  credentials: Credentials,
  identity: Identity,
) {
  void endBankVisit();
  userStore.setLoggedIn(true);
  runInAction(() => {
    store.runInBackground = undefined;
    store.isOnboardingSignedIn = true;
  });
  await setIdentity(identity);
  await setLoggedIn();
  await keepCredentials(credentials);
}

export async function signOut(store: AppStoreInternal) {
  // The returned check is not needed. Starting a run outdates a sign-in that is still waiting, so
  // that it stops instead of filling the store again after it is cleared.
  store.sessionRun();
  userStore.endSession();
  dropCustomerData();
  runInAction(() => forgetSession(store));
  // A marker that stays does no harm; whoever signs out must get to the sign-in screen all the same.
  await Promise.allSettled([removeLoggedIn(), removeLocalSignedIn()]);
}

export async function signOutWeb(store: AppStoreInternal) {
  await signOut(store);
  await removeIdentity();
}

export async function setLocalAuthenticationEnabled(store: AppStoreInternal, enabled: boolean) {
  // Set before the wait, so the store has the new choice before the marker is written or removed.
  store.localAuthenticationEnabled = enabled;
  await (enabled ? setLocalAuthentication() : removeLocalAuthentication());
}

export function logoutNeeded({ runInBackground, portfolio }: AppStoreInternal): boolean {
  // Without a portfolio no logout is asked for, however long the app was away. The limit of
  // 900,000 ms is 15 minutes, and exactly 15 minutes is still within it.
  return Boolean(runInBackground && portfolio) && Date.now() - Number(runInBackground) > BACKGROUND_LIMIT_MS;
}
