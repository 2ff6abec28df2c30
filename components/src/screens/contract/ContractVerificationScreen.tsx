/*
 * Has the customer sign the contract update with a code sent by SMS. SmsVerification runs the
 * exchange: it asks contractToSign for the id to confirm, and on success the signature is recorded
 * and the flow ends at the summary.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { QuestionContainer } from '@components/kit/questionContainer';
import { NOTES_ROOM } from '@components/kit/scrollViews';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { SmsVerification } from '@components/screens/sms/SmsVerification';
import { updateContract } from '@core/backend/contract/contractService';
import { ROUTE_CONTRACT_SUMMARY } from '@core/constants/ContractRoutes';
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { recordSignature } from './recordSignature';

/** A contract that was drawn up for review is the one to sign. */
async function contractToSign() {
  // Asking for an update again would draw up another contract than the one the customer has read.
  if (appStore.smsConfirmationId) return appStore.smsConfirmationId;
  const { response } = await updateContract();
  return response?.smsConfirmationId;
}

export const ContractVerificationScreen = () => (
  <QuestionContainer extraScrollHeight={NOTES_ROOM}>
    <ContractVerification />
  </QuestionContainer>
);

/** The customer signs the updated contract with a code. */
function ContractVerification() {
  const { t } = useTranslation();
  // Holds the customer of the first render, so the phone shown and the customer recorded stay the
  // same one even if the store gets another object meanwhile.
  const [customer] = useState(questionStore.customer);
  const { phone } = customer;
  const steps = useFlowSteps();
  return (
    <SmsVerification
      t={t}
      title={t('basicInfoUpdate.confirm-update')}
      description={t('basicInfoUpdate.confirm-update-description', { phone })}
      phone={phone}
      navigate={steps.endWith}
      afterConflictNavigateTo={ROUTE_PROFILE}
      onPrepareVerification={contractToSign}
      onSuccess={() => {
        // Recorded before the flow is ended, while this screen is still the current step.
        recordSignature(customer);
        steps.endWith(ROUTE_CONTRACT_SUMMARY);
      }}
    />
  );
}
