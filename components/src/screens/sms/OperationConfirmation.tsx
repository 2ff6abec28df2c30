import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import type { Navigate, PlainRoute, RouteName } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { SmsVerification } from './SmsVerification';
import type { SmsConfirmation } from './useSmsVerification';

interface OperationConfirmationProps extends Pick<SmsConfirmation, 'title' | 'afterConflictNavigateTo'> {
  /** Given the number that the code goes to. */
  describe: (phone: string) => string;
  /** Where the step itself has prepared the operation. */
  confirmationId?: string;
  /** The screen from which the flow began; by default the first one of its tab. */
  start?: RouteName;
  /** Takes over what has been confirmed, unless another customer is in view by then. */
  onConfirmed?: () => void | Promise<void>;
  /** Hands on to `nextRoute` what this step was opened with. */
  takeUp?: () => void;
  /** Takes the place of the steps. */
  nextRoute: PlainRoute;
}

/**
 * Confirms what the step before has prepared, and nothing that another flow prepares while this one is open. The code ends
 * the flow, whether it is accepted or has expired.
 */
export function OperationConfirmation({
  describe,
  confirmationId = appStore.smsConfirmationId,
  start,
  onConfirmed,
  takeUp,
  nextRoute,
  ...confirmation
}: OperationConfirmationProps) {
  const { t } = useTranslation();
  const steps = useFlowSteps(start);
  const [{ id, customerId }] = useState({ id: confirmationId, customerId: appStore.customerId });
  const phone = appStore.customerMaybe?.phone ?? '';
  /** An answer that comes after a switch says nothing about the customer now in view. */
  const isCurrent = () => appStore.customerId === customerId;

  const goOn = async () => {
    if (!isCurrent()) return;
    await onConfirmed?.();
    if (!steps.isOpen()) return;
    takeUp?.();
    steps.endWith(nextRoute);
  };
  /**
   * A confirmation counts as expired also when its code was accepted and the answer got lost on the way: the orders, read
   * anew, show which it was.
   */
  const leaveExpired: Navigate = (name: string, params?: object) => {
    if (isCurrent()) appStore.fetchOrders().catch(() => undefined);
    steps.endWith(name as never, params as never);
  };

  return (
    <SmsVerification
      {...confirmation}
      t={t}
      description={describe(phone)}
      phone={phone}
      onPrepareVerification={async () => id}
      onSuccess={() => void goOn()}
      navigate={leaveExpired}
    />
  );
}
