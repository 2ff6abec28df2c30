import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { conflict, ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { setLanguage } from '@core/language/language';
import { logger } from '@core/logger';
import { settings } from '@core/settings';
import { getFirstSignInDone, setFirstSignInDone, setLocalSignedIn } from '@core/storage/markers';
import { getCredentials, getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import type { Credentials, Login } from './login';

/** Asks again whether a warning is on: each sign-in shows it anew. */
function refreshWarning() {
  appStore.setWarningNotificationDismissed(false);
  appStore.setWarningNotificationDataToEmpty();
  void appStore.checkWarningNotification();
}

/** A sign-in counts only with a token stored and a portfolio to show. */
async function signInOutcome(): Promise<ServiceResult> {
  const { accessToken } = await getIdentity();
  const isComplete = Boolean(accessToken && appStore.portfolio);
  return isComplete ? { success: true } : { success: false, error: ErrorCode.UNEXPECTED };
}

/** The settings may be unset and credentials absent: two absences are no match. */
const isRejected = (email?: string, password?: string) =>
  (settings.rejectedTestEmail !== null && email === settings.rejectedTestEmail) ||
  (settings.rejectedTestPassword !== null && password === settings.rejectedTestPassword);

/** Ends the sign-in that is under way, if one is: its screen has been left. */
export function leaveSignIn() {
  if (!userStore.loggedIn) userStore.endSession();
}

/** Hands the login that a password, a bank or an administrator has brought over to the app store. */
export async function completeSignIn({ identity, customer, twoFactor }: Login, credentials?: Credentials) {
  runInAction(() => (appStore.twoFactorEnabled = twoFactor.isTwoFactor));
  refreshWarning();
  await appStore.signUserIn(identity, customer, credentials);
}

const signInByPassword = (
  email: string,
  password: string,
  isCurrent: () => boolean,
): Promise<ServiceResult> =>
  withErrorKind(
    'signIn',
    async () => {
      if (isRejected(email, password)) return conflict;
      const login = await api().authentication.login(email, password);
      if (!isCurrent()) return { success: false };
      const credentials = { email, password };
      if (login.lastUsedLanguage) setLanguage(login.lastUsedLanguage);
      if (login.twoFactor.isTwoFactor) {
        appStore.setTwoFactor(login.twoFactor, credentials).catch((error) => logger.error(error, 'signIn'));
        return { success: true };
      }
      if (login.isOnboardingInProgress === true) return { success: false, error: ErrorCode.EXPIRED };
      await completeSignIn(login, credentials);
      return signInOutcome();
    },
    { quietUnauthorized: true },
  );

/** A sign-in that is reported as failed leaves nobody signed in. */
export async function signIn(email: string, password: string): Promise<ServiceResult> {
  userStore.endSession();
  const isCurrent = userStore.watchSession();
  const result = await signInByPassword(email, password, isCurrent);
  if (!isCurrent()) return { success: false };
  if (!result.success) await appStore.signOut();
  return result;
}

/** Completes a two-factor sign-in. */
export const refresh = (refreshToken: string): Promise<ServiceResult> =>
  withErrorKind('refresh', async () => {
    userStore.endSession();
    const isCurrent = userStore.watchSession();
    const { identity, customer } = await api().authentication.refresh(refreshToken);
    if (!isCurrent()) return { success: false };
    if (!identity.accessToken) return { success: false, error: ErrorCode.UNEXPECTED };
    refreshWarning();
    // Its reply says nothing about the second factor, which has just been used.
    await appStore.signUserIn(identity, customer);
    return signInOutcome();
  });

export const signInAdmin = (customerId: number, adminToken: string): Promise<ServiceResult> =>
  withErrorKind(
    'signInAdmin',
    async () => {
      userStore.endSession();
      await completeSignIn(await api().authentication.loginAdmin(customerId, adminToken));
      runInAction(() => (appStore.adminToken = adminToken));
      return signInOutcome();
    },
    { quietUnauthorized: true },
  );

/** Called when the phone has recognised its owner. The first time, a sign-in by password has just gone before. */
export async function doLocalAuthentication(): Promise<ServiceResult> {
  const isSetUp = await getFirstSignInDone();
  await appStore.setLocalAuthenticationEnabled(true);
  await setLocalSignedIn();
  if (!isSetUp) await setFirstSignInDone();

  const hasJustSignedIn = userStore.loggedIn || appStore.isTwoFactor;
  if (!isSetUp && hasJustSignedIn) return { success: true };
  const { email, password } = await getCredentials();
  return signIn(email as string, password as string);
}
