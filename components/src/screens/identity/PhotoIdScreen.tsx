/*
 * Asks for the document's picture in one of two ways, chosen by isContractUpdate in questionStore:
 * a renewing customer may use the camera or the image library, a new one may use the camera or
 * postpone. useRenewalMode sets the mode for screens that are meant for customers, and the
 * observers render again when the store changes. Taking the picture itself is left to the camera
 * routes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { useNoWayBack } from '@components/screens/app/flowSteps';
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';
import { ROUTE_APP } from '@core/constants/AppRoutes';
import { ROUTE_IDENTITY_CARD_CAMERA } from '@core/constants/IdentityCardRoutes';
import { ROUTE_ONBOARDING_CAMERA } from '@core/constants/OnboardingRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { questionStore } from '@core/stores/questionStore';
import { ConfirmPassIdentityModal } from './ConfirmPassIdentityModal';
import { PhotoIdContent } from './PhotoIdContent';
import { PickImageButton } from './PickImageButton';

/** Asks for a picture of the identity document: of a customer who renews it, or of one who has just become one. */
export const PhotoIdScreen = observer(function PhotoIdScreen() {
  return (
    <OnboardingContainer>
      {questionStore.isContractUpdate ? <RenewalContent /> : <OnboardingContent />}
    </OnboardingContainer>
  );
});

/** Tells the steps that follow whose document it is. */
export const useRenewalMode = () =>
  useEffect(() => {
    // Set in an effect because rendering must not change the store. It runs once per mount and is
    // not undone on leaving, so the mode outlives the screen.
    questionStore.questionMode = 'contract';
  }, []);

/** For a customer, whichever way has led here. */
export const CustomerPhotoIdScreen = observer(function CustomerPhotoIdScreen() {
  useRenewalMode();
  // Nothing is shown until the effect has set the mode. Otherwise PhotoIdScreen would first render
  // the onboarding content, and its useNoWayBack would run for a customer as well.
  return questionStore.isContractUpdate ? <PhotoIdScreen /> : null;
});

function RenewalContent() {
  const { t } = useTranslation();
  return (
    <>
      <PhotoIdContent />
      <UiButton
        title={t('idUpdate.take-picture')}
        onPress={openIdentityCardCamera}
        containerStyle={{ marginTop: Spacing.S24 }}
      />
      <PickImageButton />
    </>
  );
}

/**
 * The portfolio screen uses this too, so both record the same event before the camera opens.
 */
export function openIdentityCardCamera() {
  Analytics.event('IdentityCard', 'Start process');
  NavigationService.navigate(ROUTE_IDENTITY_CARD_CAMERA);
}

function OnboardingContent() {
  const { t } = useTranslation();
  const [isPostponing, setPostponing] = useState(false);
  // Behind it lies the sign-in form, and the new customer is signed in.
  useNoWayBack();

  const takePicture = () => {
    Analytics.event('Onboarding', 'Start photo');
    NavigationService.navigate(ROUTE_ONBOARDING_CAMERA);
  };
  // Only opens the question. Nobody leaves the screen before it has been answered.
  const askToPostpone = () => {
    Analytics.event('Onboarding', 'Vahvista henkilötodistus myöhemmin');
    setPostponing(true);
  };
  // The modal's no means postponing: it closes and the app opens. Its yes merely closes it, and
  // the customer stays here to take the picture.
  const postpone = () => {
    setPostponing(false);
    NavigationService.navigate(ROUTE_APP);
  };

  return (
    <>
      <ConfirmPassIdentityModal visible={isPostponing} onYes={() => setPostponing(false)} onNo={postpone} />
      <PhotoIdContent />
      <UiButton
        title={t('idUpdate.take-picture')}
        onPress={takePicture}
        containerStyle={{ marginTop: Spacing.S24 }}
      />
      <UiButton
        type="secondaryplain"
        title={t('idUpdate.later')}
        onPress={askToPostpone}
        containerStyle={{ marginTop: Spacing.S16 }}
      />
    </>
  );
}
