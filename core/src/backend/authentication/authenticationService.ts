import { api } from '@core/backend/api';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { setLanguage } from '@core/language/language';
import { logger } from '@core/logger';
import { isWeb } from '@core/platform/platformFlags';
import { settings } from '@core/settings';
import { getFirstSignInDone, setFirstSignInDone, setLocalSignedIn } from '@core/storage/markers';
import {
  getCredentials,
  getIdentity,
  getOnboardingProcessIdentity,
  setCredentials,
  setIdentity,
  setOnboardingProcessIdentity,
} from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import type { PasswordChange, PendingConfirmation } from './authenticationApi';
import type { Credentials, Login } from './login';
import { refreshAccessToken } from './tokenRenewal';

const succeeded: ServiceResult = { success: true };
const conflict: ServiceResult = { success: false, error: ErrorCode.CONFLICT };

/** Runs an operation whose failures end as an error kind. */
async function withErrorKind<Result extends ServiceResult<unknown>>(
  context: string,
  operation: () => Promise<Result>,
  quietUnauthorized = false,
): Promise<Result | ServiceResult<never>> {
  try {
    return await operation();
  } catch (error) {
    return { success: false, error: handleErrors(error, context, 'error', quietUnauthorized) };
  }
}

/** Asks again whether a warning is on: each sign-in shows it anew. */
function refreshWarning() {
  appStore.setWarningNotificationDismissed(false);
  appStore.setWarningNotificationDataToEmpty();
  void appStore.checkWarningNotification();
}

/** A sign-in counts only with a token stored and a portfolio to show. */
async function signInOutcome(): Promise<ServiceResult> {
  const { accessToken } = await getIdentity();
  return accessToken && appStore.portfolio ? succeeded : { success: false, error: ErrorCode.UNEXPECTED };
}

/** The settings may be unset and credentials absent: two absences are no match. */
const isRejected = (email: string, password: string) =>
  (settings.rejectedTestEmail !== null && email === settings.rejectedTestEmail) ||
  (settings.rejectedTestPassword !== null && password === settings.rejectedTestPassword);

const signIn = (email: string, password: string): Promise<ServiceResult> =>
  withErrorKind(
    'signIn',
    async () => {
      if (isRejected(email, password)) return conflict;
      const login = await api().authentication.login(email, password);
      const credentials = { email, password };
      if (login.lastUsedLanguage) setLanguage(login.lastUsedLanguage);
      if (login.twoFactor.isTwoFactor) {
        appStore.setTwoFactor(login.twoFactor, credentials).catch((error) => logger.error(error, 'signIn'));
        return succeeded;
      }
      if (login.isOnboardingInProgress === true) return { success: false, error: ErrorCode.EXPIRED };
      refreshWarning();
      await appStore.signUserIn(login.identity, login.customer, credentials);
      return signInOutcome();
    },
    true,
  );

/** Completes a two-factor sign-in. */
const refresh = (refreshToken: string): Promise<ServiceResult> =>
  withErrorKind('refresh', async () => {
    const { identity, customer } = await api().authentication.refresh(refreshToken);
    await appStore.signUserIn(identity, customer);
    return signInOutcome();
  });

const checkVerificationCode = (
  requestId: string,
  pin: string,
  isTwoFactor: boolean,
): Promise<ServiceResult> =>
  withErrorKind('checkVerificationCode', async () => {
    const identity = await getIdentity();
    const { success, status, refreshToken } = await (isTwoFactor
      ? api().authentication.checkVerificationCode2FA(requestId, pin)
      : api().authentication.checkVerificationCode(identity, requestId, pin));
    logger.devInfo('checkVerificationCode', { requestId, success });
    if (status === 'Expired') {
      const expired = 'Sms verification: User ping has expired because of the amount of attemps or idle time';
      logger.error(new Error(expired), 'SmsVerification', 'fatal');
      return { success, error: ErrorCode.CONFLICT };
    }
    if (isTwoFactor && refreshToken) {
      const signedIn = await refresh(refreshToken);
      // The code is used up, so the customer has to start again; "wrong code" would be untrue.
      if (!signedIn.success && !userStore.loggedIn) return conflict;
    }
    return { success };
  });

const sendVerificationSms = (requestId: string): Promise<ServiceResult> =>
  withErrorKind('sendVerificationSms', async () => {
    const success = await api().authentication.sendVerificationsCode(await getIdentity(), requestId);
    logger.devInfo('sendVerificationSms', { requestId, success });
    return { success };
  });

const startOnboardingProcess = (): Promise<ServiceResult> =>
  withErrorKind('startOnboardingProcess', async () => {
    await setOnboardingProcessIdentity(await api().authentication.getOnboardingProcess(await getIdentity()));
    // The id itself would let anyone create the login of this process.
    logger.devInfo('Fetched OnboardingProcessIdentity');
    return succeeded;
  });

/** Called when the phone has recognised its owner. */
async function doLocalAuthentication(): Promise<ServiceResult> {
  const isSetUp = await getFirstSignInDone();
  await appStore.setLocalAuthenticationEnabled(true);
  await setLocalSignedIn();
  if (!isSetUp) await setFirstSignInDone();

  const hasJustSignedIn = userStore.loggedIn || appStore.isTwoFactor;
  if (!isSetUp && hasJustSignedIn) return succeeded;
  const { email, password } = await getCredentials();
  return signIn(email as string, password as string);
}

const doRegistration = (credentials: Credentials, accessToken?: string): Promise<ServiceResult> =>
  withErrorKind('doRegistration', async () => {
    const processId = String(await getOnboardingProcessIdentity());
    const identity = await api().authentication.registration(processId, credentials, accessToken);
    if (identity) await appStore.signOnboardingUserIn(credentials, identity);
    return { success: identity !== null };
  });

/** Signs in with a login that came back after a bank identification. */
async function signInWith(login: Login | null, credentials: Credentials): Promise<ServiceResult> {
  if (login) await appStore.signUserIn(login.identity, login.customer, credentials);
  return { success: Boolean(login?.identity) };
}

const doRegistrationExisting = (token: string, credentials: Credentials): Promise<ServiceResult> =>
  withErrorKind('doRegistrationExisting', async () => {
    const login = await api().authentication.registrationExisting(token, credentials);
    if (login && login.customer.customerId === undefined && credentials.customerid) {
      login.customer.customerId = parseInt(credentials.customerid, 10);
    }
    return signInWith(login, credentials);
  });

const changeForgottenPassword = (token: string) => (credentials: Credentials) =>
  withErrorKind('changeForgottenPassword', async () =>
    signInWith(await api().authentication.changePassword(token, credentials), credentials),
  );

const resetInfo = (token: string): Promise<ServiceResult & { email?: string }> =>
  withErrorKind('resetInfo', async () => ({
    success: true,
    email: await api().authentication.resetInfo(token),
  }));

const changePassword = (credentials: Credentials): Promise<ServiceResult> =>
  withErrorKind('changePassword', async () => {
    const { accessToken } = await getIdentity();
    const login = await api().authentication.changePassword(accessToken, credentials);
    if (!login?.identity) return { success: false };
    if (!isWeb) await setCredentials(credentials);
    await setIdentity(login.identity);
    return succeeded;
  });

const changePasswordSimple = (passwords: PasswordChange): Promise<ServiceResult<unknown>> =>
  withErrorKind('changePasswordSimple', async () => {
    const { accessToken } = await getIdentity();
    const { customerId } = appStore;
    const response = await api().authentication.changePasswordSimple(accessToken, customerId, passwords);
    return { success: true, response };
  });

const changeUsername = (username: string): Promise<ServiceResult<PendingConfirmation>> =>
  withErrorKind('changeUsername', async () => {
    const { accessToken } = await getIdentity();
    const response = await api().authentication.changeUsername(accessToken, appStore.customerId, username);
    return { success: true, response };
  });

const setTwoFactorAuth = (preference: boolean): Promise<ServiceResult<PendingConfirmation>> =>
  withErrorKind('setTwoFactorAuth', async () => {
    const identity = await getIdentity();
    // A renewed identity may lack the customer's id and then carries a stand-in.
    const customerId = appStore.baseCustomerId || identity.customerId;
    const response = await api().authentication.setTwoFactorAuth({ ...identity, customerId }, preference);
    return { success: true, response };
  });

async function sendAuthenticationHint(email: string): Promise<void> {
  try {
    await api().authentication.sendAuthenticationHint(email);
  } catch (error) {
    handleErrors(error, 'sendAuthenticationHint');
  }
}

const signInAdmin = (customerId: number, adminToken: string): Promise<ServiceResult> =>
  withErrorKind(
    'signInAdmin',
    async () => {
      refreshWarning();
      const { identity, customer } = await api().authentication.loginAdmin(customerId, adminToken);
      await appStore.signUserIn(identity, customer);
      appStore.adminToken = adminToken;
      return signInOutcome();
    },
    true,
  );

/** The one way in which screens sign people in and out, confirm SMS codes and change credentials. */
export const authentication = {
  signIn,
  refresh,
  refreshAccessToken,
  checkVerificationCode,
  sendVerificationSms,
  startOnboardingProcess,
  doLocalAuthentication,
  doRegistration,
  doRegistrationExisting,
  resetInfo,
  changePassword,
  changeForgottenPassword,
  changePasswordSimple,
  changeUsername,
  setTwoFactorAuth,
  sendAuthenticationHint,
  signInAdmin,
  signOut: () => appStore.signOut(),
};
