/*
 * Creates logins during onboarding or after a bank identification, and signs the person in with
 * the result. The onboarding process has to be started first, because it stores the process id
 * that doRegistration reads back. Each path watches the session while its request runs and drops
 * the reply if the session has changed meanwhile.
 */
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { type ServiceResult, succeeded } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import { getIdentity, getOnboardingProcessId, setOnboardingProcessIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import type { Credentials, Login } from './login';
import { completeSignIn } from './signIn';

export const startOnboardingProcess = (): Promise<ServiceResult> =>
  withErrorKind('startOnboardingProcess', async () => {
    // Works from the inside out: the stored identity is read, the process is requested with it,
    // and the id that comes back is stored.
    await setOnboardingProcessIdentity(await api().authentication.getOnboardingProcess(await getIdentity()));
    // The id itself would let anyone create the login of this process.
    logger.devInfo('Fetched OnboardingProcessIdentity');
    return { success: true };
  });

export const doRegistration = (credentials: Credentials, accessToken?: string): Promise<ServiceResult> =>
  withErrorKind('doRegistration', async () => {
    const isCurrent = userStore.watchSession();
    const processId = await getOnboardingProcessId();
    const identity = await api().authentication.registration(processId, credentials, accessToken);
    if (!identity || !isCurrent()) return { success: false };
    // Comes after the check, so that a refused or outdated registration leaves the running session
    // alone.
    userStore.endSession();
    await appStore.signOnboardingUserIn(credentials, identity);
    return { success: true };
  });

/** Signs in with the login that comes back after a bank identification, unless its form has been left by then. */
async function signInWith(request: Promise<Login | null>, credentials: Credentials): Promise<ServiceResult> {
  // The request is already under way here, but no reply can have been handled yet: the watch
  // starts in the same turn.
  const isCurrent = userStore.watchSession();
  const login = await request;
  if (!login || !isCurrent()) return { success: false };
  userStore.endSession();
  await completeSignIn(login, credentials);
  return { success: Boolean(login.identity) };
}

export const doRegistrationExisting = (token: string, credentials: Credentials): Promise<ServiceResult> =>
  withErrorKind('doRegistrationExisting', () => {
    const request = async () => {
      const login = await api().authentication.registrationExisting(token, credentials);
      // A reply without a customer record or id leaves the id undefined. The one from the form
      // then fills in, so "125849" becomes the number 125849.
      if (login && login.customer.customerId === undefined && credentials.customerid) {
        login.customer.customerId = parseInt(credentials.customerid, 10);
      }
      return login;
    };
    return signInWith(request(), credentials);
  });

/**
 * Takes the token first and the credentials later, so a form can be handed a function that needs
 * only what the user types.
 */
export const changeForgottenPassword = (token: string) => (credentials: Credentials) =>
  withErrorKind('changeForgottenPassword', () =>
    signInWith(api().authentication.changePassword(token, credentials), credentials),
  );

/** Carries the e-mail address of the account that the token identifies. */
export async function resetInfo(token: string): Promise<ServiceResult & { email?: string }> {
  // Renames the general response to email and passes the other members of the result on unchanged.
  const { response: email, ...result } = await withErrorKind('resetInfo', async () =>
    succeeded(await api().authentication.resetInfo(token)),
  );
  return { ...result, email };
}
