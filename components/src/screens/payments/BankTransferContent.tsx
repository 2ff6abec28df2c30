import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { useNavigation } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { PaymentInfoSection } from './PaymentInfoSection';
import { PaymentSumInfo } from './PaymentSumInfo';

interface BankTransferContentProps {
  nextRoute: PlainRoute;
  isOnboarding?: boolean;
}

/** How to pay a deposit by a transfer in one's own bank. */
export const BankTransferContent = observer(function BankTransferContent({
  nextRoute,
  isOnboarding,
}: BankTransferContentProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const [isConsultative] = useState(!isOnboarding && appStore.investmentMode === 'fund');
  const goOn = () => navigate(nextRoute);
  return (
    <>
      <PaymentSumInfo title="invest.bank-transaction" isOnboarding={isOnboarding} />
      <PaymentInfoSection sum={appStore.newInvestment} isConsultative={isConsultative} />
      <UiButton
        title={isOnboarding ? t('button.bank-transaction-done') : t('button.bank-transaction-consent')}
        onPress={goOn}
        containerStyle={{ marginVertical: Spacing.S24 }}
      />
      {isOnboarding && (
        <UiButton
          type="secondaryplain"
          title={t('button.first-invest-later')}
          onPress={goOn}
          containerStyle={{ marginBottom: Spacing.S24 }}
        />
      )}
    </>
  );
});
