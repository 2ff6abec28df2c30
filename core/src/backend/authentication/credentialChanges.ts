/*
 * Changes passwords, the user name and the two-factor setting of an account, and asks for a
 * password hint. The changes read the stored identity, send its token with the request and report
 * through withErrorKind under their own names. Only changePassword gets new tokens back and has to
 * store them.
 */
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { handleErrors } from '@core/http/handleErrors';
import { type ServiceResult, succeeded } from '@core/http/serviceResult';
import { isWeb } from '@core/platform/platformFlags';
import { getIdentity, setCredentials, setIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import type { PasswordChange } from './authenticationApi';
import type { Credentials } from './login';
import { getSignedInIdentity } from './signedInIdentity';

export const changePassword = (credentials: Credentials): Promise<ServiceResult> =>
  withErrorKind('changePassword', async () => {
    // The watch starts before the first wait, so a change of session during any of the later ones
    // is noticed.
    const isCurrent = userStore.watchSession();
    const { accessToken } = await getIdentity();
    const login = await api().authentication.changePassword(accessToken, credentials);
    if (!login) return { success: false };
    // What is stored belongs to whoever has signed in meanwhile.
    if (!isCurrent()) return { success: true };
    // On the web the credentials are not stored; the new identity is kept on every platform.
    if (!isWeb) await setCredentials(credentials);
    await setIdentity(login.identity);
    return { success: true };
  });

export const changePasswordSimple = (passwords: PasswordChange) =>
  withErrorKind('changePasswordSimple', async () => {
    // Read before the wait, so the request names the customer for whom the change was asked.
    const { customerId } = appStore;
    const { accessToken } = await getIdentity();
    return succeeded(await api().authentication.changePasswordSimple(accessToken, customerId, passwords));
  });

export const changeUsername = (username: string) =>
  withErrorKind('changeUsername', async () => {
    const { customerId } = appStore;
    const { accessToken } = await getIdentity();
    return succeeded(await api().authentication.changeUsername(accessToken, customerId, username));
  });

export const setTwoFactorAuth = (preference: boolean) =>
  withErrorKind('setTwoFactorAuth', async () =>
    succeeded(await api().authentication.setTwoFactorAuth(await getSignedInIdentity(), preference)),
  );

/**
 * The back end's yes or no is dropped, so the caller cannot tell from the result whether a hint
 * went out.
 */
export async function sendAuthenticationHint(email: string): Promise<void> {
  try {
    await api().authentication.sendAuthenticationHint(email);
  } catch (error) {
    handleErrors(error, 'sendAuthenticationHint');
  }
}
