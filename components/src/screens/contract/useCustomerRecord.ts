import { useEffect, useState } from 'react';
import { getTupasCustomer } from '@core/backend/customer/customerService';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { loadContract } from './loadContract';

async function loadIdentifiedPerson() {
  if (!(await getTupasCustomer())) throw new Error('The identified person could not be loaded.');
}

/**
 * Sees to it that the questionnaire holds the record that the customer form edits. A new customer's comes from the bank
 * that identified them. That of an update is there already, unless the update has begun with the form.
 */
export function useCustomerRecord(isOnboarding: boolean) {
  const [isMissing] = useState(() => isOnboarding || !questionStore.basicInfoLoaded);
  const { loading, error, retry } = useReply(
    isMissing ? 'customer' : undefined,
    isOnboarding ? loadIdentifiedPerson : loadContract,
  );

  // Whatever else waits for a code is none of the contract's.
  useEffect(() => {
    if (!isOnboarding) appStore.smsConfirmationId = undefined;
  }, [isOnboarding]);

  const isAwaited = isMissing && !isOnboarding && (loading || error);
  return { customer: isAwaited ? undefined : questionStore.customerMaybe, error, retry };
}
