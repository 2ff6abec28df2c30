import { authentication } from '@core/backend/authentication/authenticationService';
import type { BankReturn } from '@core/bank/bankVisit';
import { ROUTE_CHANGE_PASSWORD, ROUTE_CUSTOMER_NOT_FOUND } from '@core/constants/AppRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { userStore } from '@core/stores/userStore';

export const PasswordRecoveryMode = {
  NotFound: 'notfound',
  NewCustomer: 'new',
  ForgotPassword: 'forgotpassword',
} as const;

export interface ChangePasswordParams {
  mode?: (typeof PasswordRecoveryMode)[keyof typeof PasswordRecoveryMode];
  email?: string;
  token?: string;
  customerid?: string;
}

const openPassword = (params: ChangePasswordParams) =>
  NavigationService.navigate(ROUTE_CHANGE_PASSWORD, { ...params });

/** Leads on from the identification at the bank. */
export async function handleRedirect(
  { result, token = '', username = '', customerid = '' }: BankReturn,
  onError: () => void,
) {
  if (result === 'error') return onError();
  if (result === PasswordRecoveryMode.NotFound) return NavigationService.navigate(ROUTE_CUSTOMER_NOT_FOUND);
  if (result === PasswordRecoveryMode.NewCustomer) {
    return openPassword({ mode: PasswordRecoveryMode.NewCustomer, email: username, token, customerid });
  }
  const isCurrent = userStore.watchSession();
  // The link may name anybody; the login belongs to whoever the token identifies.
  const { email } = token ? await authentication.resetInfo(token) : {};
  // Whoever has begun to sign in meanwhile, or has left, wants no new password.
  if (!isCurrent()) return;
  return email ? openPassword({ mode: PasswordRecoveryMode.ForgotPassword, email, token }) : onError();
}
