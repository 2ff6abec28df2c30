/*
 * Takes the form's values through the expiry check, the sending and the move to the next screen.
 * The picture is not passed in: it must already lie in appStore, and questionStore tells whether a
 * customer renews a document or a new one sends the first. The hook's flags tell the form what to
 * show meanwhile.
 */
import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { runInAction } from 'mobx';
import { useState } from 'react';
import { Analytics } from '@components/kit/analytics';
import { updateIdentityCard } from '@core/backend/customer/customerService';
import type { IdentityCardData } from '@core/backend/customer/identityCardData';
import { ROUTE_IDENTITY_CARD_SUMMARY } from '@core/constants/IdentityCardRoutes';
import { ROUTE_ONBOARDING_IDENTITY_VALIDITY } from '@core/constants/OnboardingRoutes';
import type { Navigate } from '@core/navigation/routeParams';
import { nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { isIdExpirationDateValid } from './identityValidity';

/** Nothing without a picture. */
async function sendUpdate(validity: IdentityCardData) {
  const { photoId } = appStore;
  if (!photoId) return undefined;
  Analytics.event('IdentityCard', questionStore.isContractUpdate ? 'Update submit' : 'Create submit');
  const customer = questionStore.isContractUpdate ? appStore.customer : questionStore.customer;
  const { success } = await updateIdentityCard(validity, customer, photoId);
  return success;
}

function openNextScreen(navigate: Navigate) {
  const usualRoute = questionStore.isContractUpdate
    ? ROUTE_IDENTITY_CARD_SUMMARY
    : nextOnboardingRoute(ROUTE_ONBOARDING_IDENTITY_VALIDITY);
  // A route stored for this update takes precedence over the usual one.
  const next = questionStore.nextRouteIdentityUpdate || usualRoute;
  if (next) navigate(next);
  // The stored route serves one update. If it stayed, it would divert the next one as well.
  questionStore.nextRouteIdentityUpdate = '';
}

/** Sends the picture of the identity document with what was typed about it. */
export function useIdentityUpload(navigate: Navigate) {
  const [isBusy, setBusy] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [isExpired, setExpired] = useState(false);
  const screen = useScreenNavigation();

  const submit = async (validity: IdentityCardData) => {
    const isValid = isIdExpirationDateValid(validity);
    setExpired(!isValid);
    if (!isValid) return;

    questionStore.validityDate = validity;
    setBusy(true);
    setFailed(false);
    // Remembered before the wait, to be compared with whoever is signed in afterwards. Nobody
    // before and nobody after counts as the same.
    const sender = appStore.customerMaybe;
    const isSent = await sendUpdate(validity);
    setBusy(false);
    // Compared with false on purpose: undefined, the result without a picture, is not shown as a
    // failed sending.
    setFailed(isSent === false);
    // Somebody else may have signed in meanwhile.
    if (!isSent || appStore.customerMaybe?.customerId !== sender?.customerId) return;

    // One action for both changes, so observers react once and do not see the first without the
    // second.
    runInAction(() => {
      appStore.identityCardUpdated = true;
      appStore.showIdentityCardBox = false;
    });
    // It may lie in another tab, so whoever looks elsewhere is not led there.
    if (screen.isFocused()) openNextScreen(navigate);
  };

  return { submit, isBusy, hasFailed, isExpired };
}
