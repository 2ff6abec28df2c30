import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { QuestionContainer } from '@components/kit/questionContainer';
import { NOTES_ROOM } from '@components/kit/scrollViews';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import {
  ROUTE_ONBOARDING_CONTRACTS,
  ROUTE_ONBOARDING_CREATING_CUSTOMER,
} from '@core/constants/OnboardingRoutes';
import type { Navigate } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

/** A new customer signs the contract with a code. */
export function OnboardingVerificationScreen({ navigation }: StackScreenProps) {
  const { t } = useTranslation();
  const [id] = useState(appStore.smsConfirmationId);
  const phone = questionStore.customerMaybe?.phone ?? '';

  // Without an id the contract is drawn up anew. Nothing leads back to a code that has expired.
  const leaveExpired: Navigate = (name: string, params?: object) => {
    appStore.smsConfirmationId = undefined;
    navigation.replace(name, params);
  };
  // What has been signed is not to be changed: the steps so far are dropped.
  const waitForCustomer = () =>
    navigation.reset({ index: 0, routes: [{ name: ROUTE_ONBOARDING_CREATING_CUSTOMER }] });

  return (
    <QuestionContainer extraScrollHeight={NOTES_ROOM}>
      <SmsVerification
        t={t}
        title={t('questions.accountCreation.contract-signing')}
        description={t('questions.accountCreation.confirm-sign-with-text-code', { phone })}
        phone={phone}
        onPrepareVerification={async () => id}
        onSuccess={waitForCustomer}
        afterConflictNavigateTo={ROUTE_ONBOARDING_CONTRACTS}
        navigate={leaveExpired}
      />
    </QuestionContainer>
  );
}
