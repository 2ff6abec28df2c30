import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NavigationService } from '@core/navigation/navigationService';
import type { Navigate } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { SmsVerification } from './SmsVerification';
import type { SmsConfirmation } from './useSmsVerification';

/**
 * A confirmation counts as expired also when its code was accepted and the answer got lost on the way: the orders, read
 * anew, show which it was.
 */
const leavingExpired =
  (leaveFlowFor: Navigate, isCurrent: () => boolean): Navigate =>
  (name: string, params?: object) => {
    if (!isCurrent()) return;
    appStore.fetchOrders().catch(() => undefined);
    leaveFlowFor(name as never, params as never);
  };

interface OperationConfirmationProps extends Pick<
  SmsConfirmation,
  'title' | 'onSuccess' | 'afterConflictNavigateTo'
> {
  /** Given the number that the code goes to. */
  describe: (phone: string) => string;
  /** Where the step itself has prepared the operation. */
  confirmationId?: string;
  /** Ends the flow; by default to the portfolio. */
  leaveFlowFor?: Navigate;
}

/**
 * Confirms what the step before has prepared, and nothing that another flow prepares while this one is open. A
 * confirmation that has expired ends the flow.
 */
export function OperationConfirmation({
  describe,
  confirmationId = appStore.smsConfirmationId,
  leaveFlowFor = NavigationService.leaveFlowFor,
  onSuccess,
  ...confirmation
}: OperationConfirmationProps) {
  const { t } = useTranslation();
  const [{ id, customerId }] = useState({ id: confirmationId, customerId: appStore.customerId });
  /** An answer that comes after a switch says nothing about the customer now in view. */
  const isCurrent = () => appStore.customerId === customerId;
  const phone = appStore.customerMaybe?.phone ?? '';
  return (
    <SmsVerification
      {...confirmation}
      t={t}
      description={describe(phone)}
      phone={phone}
      onPrepareVerification={async () => id}
      onSuccess={() => isCurrent() && onSuccess?.()}
      navigate={leavingExpired(leaveFlowFor, isCurrent)}
    />
  );
}
