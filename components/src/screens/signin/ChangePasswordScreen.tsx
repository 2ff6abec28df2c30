/*
 * Lets somebody who comes from a bank identification choose a password and then opens the app. The
 * mode in the route parameters decides between two ways: a new customer's login is registered, and
 * otherwise a forgotten password is changed. RegisterForm does the input and the submitting, while
 * this screen supplies the request, the texts and what follows on success.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Screen, ScreenWithPadding } from '@components/kit/screens';
import { UiKeyboardAwareScrollView } from '@components/kit/scrollViews';
import { TitleWithoutNav } from '@components/kit/text';
import { CloseToSignInButton } from '@components/screens/app/CloseButtons';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { authentication } from '@core/backend/authentication/authenticationService';
import type { Credentials } from '@core/backend/authentication/login';
import { ROUTE_APP } from '@core/constants/AppRoutes';
import { type ChangePasswordParams, PasswordRecoveryMode } from './identificationReturn';
import { RegisterForm } from './RegisterForm';
import { navigateToApp } from './signInRoute';

/** Sets a password after a bank identification: a new one, or the first of an existing customer. */
export function ChangePasswordScreen() {
  const { t } = useTranslation();
  // Missing parameters become empty strings, so the screen renders without them. An empty e-mail
  // then sends no hint.
  const { mode, email = '', token = '', customerid = '' } = (useRoute().params ?? {}) as ChangePasswordParams;
  const isNewLogin = mode === PasswordRecoveryMode.NewCustomer;

  useEffect(() => {
    if (email) void authentication.sendAuthenticationHint(email);
  }, [email]);

  const steps = useFlowSteps();
  // RegisterForm calls this without waiting for it, and the steps are ended only once
  // navigateToApp has settled.
  const openApp = async () => {
    await navigateToApp();
    // Left under the signed-in part, it would show the password to whoever is signed out there.
    steps.endWith(ROUTE_APP);
  };

  // Both requests go out with the token of the identification. The access token that RegisterForm
  // offers as a second argument is not used.
  const apiCall = (values: Credentials) =>
    isNewLogin
      ? authentication.doRegistrationExisting(token, values)
      : authentication.changeForgottenPassword(token)(values);

  // The address is locked only for a changed password without a customer number: the mode
  // forgotpassword alone locks it, while the same mode with customerid 7 leaves it open and brings
  // in the consents.
  return (
    <Screen>
      <UiKeyboardAwareScrollView extraScrollHeight={40}>
        <ScreenWithPadding>
          <TitleWithoutNav>
            {isNewLogin
              ? t('profile.settingsSection.change-password-info')
              : t('profile.settingsSection.change-password')}
          </TitleWithoutNav>
          <CloseToSignInButton absolute />
          <RegisterForm
            registration={{ email, password: '', customerid }}
            token={token}
            isOnboarding={false}
            emailDisabled={!isNewLogin && !customerid}
            buttonTitle={t('button.save-and-login')}
            apiCall={apiCall}
            toNextRoute={openApp}
            analyticsCategory="Forgot password"
            analyticsAction={isNewLogin ? 'Create account' : 'Change password'}
          />
        </ScreenWithPadding>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
}
