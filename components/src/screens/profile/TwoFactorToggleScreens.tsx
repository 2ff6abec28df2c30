/*
 * Leads a customer through switching the second factor on or off: a start screen, a confirmation
 * by SMS code and a closing screen. All three read appStore.twoFactorEnabled, and the flag changes
 * only after the code is accepted, so the closing screen can word its result from the store alone.
 * The start and closing screens share one layout with a button fixed over the content.
 */
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { Paragraph, Title } from '@components/kit/text';
import { customerPage, customerStep } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_TWO_FACTOR_TOGGLE, ROUTE_TWO_FACTOR_TOGGLE_DONE } from '@core/constants/AppRoutes';
import { ROUTE_PROFILE, ROUTE_PROFILE_CHANGE_PHONE } from '@core/constants/ProfileRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';

interface ScreenWithContinueProps {
  next: PlainRoute;
  /** What the button reads where it leads elsewhere. */
  title?: string;
}

/**
 * The empty view at the end is as high as the fading strip, so the last paragraph can be scrolled
 * clear of the button that lies over the content. A missing title falls back to the general
 * continue text.
 */
function ScreenWithContinue({ next, title, children }: PropsWithChildren<ScreenWithContinueProps>) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <>
      <ScreenWithBlur>
        <PaddingHorizontal>{children}</PaddingHorizontal>
        <View style={{ height: fadingStripHeight() }} />
      </ScreenWithBlur>
      <ButtonAbsolute title={title ?? t('button.continue')} onPress={() => navigate(next)} />
    </>
  );
}

export const TwoFactorToggleStartScreen = customerStep(function TwoFactorToggleStart() {
  const { t } = useTranslation();
  // The flag decides the texts, and together with the phone number also the target. Off with no
  // number leads to the phone form first; off with a number, or on with or without one, goes
  // straight to the confirmation.
  const isOn = appStore.twoFactorEnabled;
  // Whoever signs in by a code gets it, also without a number in their record.
  const needsPhone = !isOn && !appStore.customer.phone;
  return (
    <ScreenWithContinue
      next={needsPhone ? ROUTE_PROFILE_CHANGE_PHONE : ROUTE_TWO_FACTOR_TOGGLE}
      title={needsPhone ? t('profile.change-phonenumber') : undefined}
    >
      <Title>
        {isOn ? t('profile.remove-two-way-authentication') : t('profile.settingsSection.add-two-factor')}
      </Title>
      <Paragraph>{isOn ? t('profile.remove-two-way-info') : t('profile.enable-two-way-info')}</Paragraph>
      <Paragraph>{t('profile.remove-two-way-info-2')}</Paragraph>
    </ScreenWithContinue>
  );
});

function TwoFactorToggleVerification() {
  const { t } = useTranslation();
  // The target is fixed in the first render. When the flag starts as false this is true, and it
  // stays true after finish has stored it; computed anew, it would turn to false and the text
  // would speak of removal.
  const [isWanted] = useState(!appStore.twoFactorEnabled);
  // The arrow function matters: React calls it once and keeps the function that watchSession
  // returns. Given that function directly, useState would take it for an initialiser and keep its
  // result instead.
  const [isSignedIn] = useState(() => userStore.watchSession());
  const steps = useFlowSteps();
  const phone = appStore.customer.phone;

  // Asks the back end for the change and passes on the id that the SMS code will confirm. A
  // refused request gives null. The store is left alone here, since nothing has been confirmed
  // yet.
  const requestChange = async () => {
    const { success, response } = await authentication.setTwoFactorAuth(isWanted);
    return success ? response?.smsConfirmationId : null;
  };
  const finish = () => {
    // The code may be accepted after the session it was asked for has ended. The flag and the
    // navigation would then touch someone else's session, so both are skipped.
    if (!isSignedIn()) return;
    // Set before leaving, because the closing screen picks its text by this flag.
    appStore.twoFactorEnabled = isWanted;
    steps.endWith(ROUTE_TWO_FACTOR_TOGGLE_DONE);
  };

  const describe = () => {
    // The other texts name the number.
    if (!phone) return t('profile.username-change-verification');
    return isWanted
      ? t('profile.verify-two-way-activation', { phone })
      : t('profile.verify-two-way-removal', { phone });
  };

  return (
    <SmsVerification
      t={t}
      title=""
      description={describe()}
      phone={phone}
      onPrepareVerification={requestChange}
      onSuccess={finish}
      afterConflictNavigateTo={ROUTE_PROFILE}
      navigate={steps.endWith}
    />
  );
}

export const TwoFactorToggleVerificationScreen = customerPage(TwoFactorToggleVerification);

export const TwoFactorToggleDonenScreen = observer(function TwoFactorToggleDonenScreen() {
  const { t } = useTranslation();
  return (
    <ScreenWithContinue next={ROUTE_PROFILE}>
      <Title>{t('profile.two-way-authentication')}</Title>
      <Paragraph>
        {appStore.twoFactorEnabled ? t('profile.two-way-enabled') : t('profile.two-way-disabled')}
      </Paragraph>
    </ScreenWithContinue>
  );
});
