import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_CHANGE_PASSWORD, ROUTE_CUSTOMER_NOT_FOUND } from '@core/constants/AppRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { dismissInAppBrowser } from '@core/platform/inAppBrowser';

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

/** Follows the link with which the bank identification returns to the app. */
export async function handleRedirect(link: string, onError: () => void) {
  await dismissInAppBrowser();
  const query = new URLSearchParams(link.split('?')[1]);
  const result = query.get('result');
  const token = query.get('token') ?? '';

  if (result === 'error') return onError();
  if (result === PasswordRecoveryMode.NotFound) return NavigationService.navigate(ROUTE_CUSTOMER_NOT_FOUND);
  if (result === PasswordRecoveryMode.NewCustomer) {
    return openPassword({
      mode: PasswordRecoveryMode.NewCustomer,
      email: query.get('username') ?? '',
      token,
      customerid: query.get('customerid') ?? '',
    });
  }
  // The link may name anybody; the login belongs to whoever the token identifies.
  const { email } = token ? await authentication.resetInfo(token) : {};
  return email ? openPassword({ mode: PasswordRecoveryMode.ForgotPassword, email, token }) : onError();
}
