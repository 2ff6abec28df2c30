/*
 * Shows the step in which a customer enters the code sent by text message, and leads on to the app
 * afterwards. The navigator holds the code screen and a screen for failure. SmsVerification does
 * the checking with the confirmation id from appStore, then calls onSuccess, which opens the app
 * if this flow is still open. The flag isTwoFactor in appStore marks that the step is pending and
 * is dropped at the end.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { TFunction } from 'i18next';
import { runInAction } from 'mobx';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { CloseToSignInButton } from '@components/screens/app/CloseButtons';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { screenLayout } from '@components/screens/app/screenLayout';
import { TwoFactorAuthFailedScreen } from '@components/screens/sms/ContractUnsuccessfullScreen';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import {
  ROUTE_APP,
  ROUTE_SIGN_IN,
  ROUTE_TWO_FACTOR,
  ROUTE_TWO_FACTOR_AUTH_FAILED,
} from '@core/constants/AppRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';

const Stack = createNativeStackNavigator();

/**
 * Neither a back button nor a swipe leads out of this step; the header offers the close button
 * instead.
 */
export const TwoFactorOptions = (t: TFunction): NativeStackNavigationOptions => ({
  ...defaultStackNavigationOptions,
  title: t('profile.two-way-authentication'),
  headerLeft: () => null,
  headerRight: () => <CloseToSignInButton />,
  gestureEnabled: false,
});

/** The second step of a sign-in with two factors. */
export function TwoFactorNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={TwoFactorOptions(t)} screenLayout={screenLayout}>
      <Stack.Screen name={ROUTE_TWO_FACTOR} component={TwoFactorAuthScreen} />
      <Stack.Screen name={ROUTE_TWO_FACTOR_AUTH_FAILED} component={TwoFactorAuthFailedScreen} />
    </Stack.Navigator>
  );
}

/**
 * Used by the navigator above its own definition, which works because the name is read at
 * rendering, after the module has loaded.
 */
const TwoFactorAuthScreen = () => (
  <ScreenWithBlur>
    <PaddingHorizontal>
      <TwoFactorVerification />
    </PaddingHorizontal>
  </ScreenWithBlur>
);

/**
 * Accepting the code is not enough: without a login the customer goes back to the sign-in screen,
 * and isTwoFactor stays as it was.
 */
function openApp() {
  if (!userStore.loggedIn) {
    // Set before navigating, so that it is in place when the sign-in screen takes over.
    userStore.failedAfterCode = true;
    return NavigationService.navigate(ROUTE_SIGN_IN);
  }
  // The tabs are there already; dropping the flag first would show the sign-in screen for a moment.
  NavigationService.navigate(ROUTE_APP);
  runInAction(() => (appStore.isTwoFactor = false));
  Analytics.event('Login', '2FA');
}

function TwoFactorVerification() {
  const { t } = useTranslation();
  const steps = useFlowSteps();
  // No code is requested here: the preparation hands over the id already in the store, and turns
  // an empty or absent one into null.
  return (
    <SmsVerification
      t={t}
      isTwoFactor
      title={t('profile.two-way-authentication')}
      description={t('signin.sent-verification-code')}
      onPrepareVerification={async () => appStore.smsConfirmationId || null}
      // Somebody else may be signing in by then.
      onSuccess={() => steps.isOpen() && openApp()}
      afterConflictNavigateTo={ROUTE_SIGN_IN}
      navigate={steps.endWith}
    />
  );
}
