import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { SmsVerification } from './SmsVerification';
import type { SmsConfirmation } from './useSmsVerification';

interface OperationConfirmationProps extends Pick<
  SmsConfirmation,
  'title' | 'onSuccess' | 'afterConflictNavigateTo'
> {
  /** Given the number that the code goes to. */
  describe: (phone: string) => string;
}

/**
 * Confirms what the step before has prepared, and nothing that another flow prepares while this one is open. A
 * confirmation that has expired ends the flow.
 */
export function OperationConfirmation({ describe, ...confirmation }: OperationConfirmationProps) {
  const { t } = useTranslation();
  const [id] = useState(appStore.smsConfirmationId);
  const phone = appStore.customerMaybe?.phone ?? '';
  return (
    <SmsVerification
      {...confirmation}
      t={t}
      description={describe(phone)}
      phone={phone}
      onPrepareVerification={async () => id}
      navigate={NavigationService.leaveFlowFor}
    />
  );
}
