import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { QuestionContainer } from '@components/kit/questionContainer';
import { useIsOpen } from '@components/screens/app/useIsOpen';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import { updateContract } from '@core/backend/contract/contractService';
import { ROUTE_CONTRACT_SUMMARY } from '@core/constants/ContractRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { Navigate } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { recordSignature } from './recordSignature';

/** A contract that was drawn up for review is the one to sign. */
async function contractToSign() {
  if (appStore.smsConfirmationId) return appStore.smsConfirmationId;
  const { response } = await updateContract();
  return response?.smsConfirmationId;
}

export const ContractVerificationScreen = () => (
  <QuestionContainer>
    <ContractVerification navigate={NavigationService.navigate} />
  </QuestionContainer>
);

/** The customer signs the updated contract with a code. */
function ContractVerification({ navigate }: { navigate: Navigate }) {
  const { t } = useTranslation();
  const [{ customerId, phone }] = useState(questionStore.customer);
  const isOpen = useIsOpen();
  return (
    <SmsVerification
      t={t}
      title={t('basicInfoUpdate.confirm-update')}
      description={t('basicInfoUpdate.confirm-update-description', { phone })}
      phone={phone}
      navigate={navigate}
      afterConflictNavigateTo={ROUTE_PROFILE}
      onPrepareVerification={contractToSign}
      onSuccess={() => {
        recordSignature(customerId);
        if (isOpen.current) navigate(ROUTE_CONTRACT_SUMMARY);
      }}
    />
  );
}
