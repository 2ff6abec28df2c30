/*
 * Shows the sum and the account details for a transfer and then leads on to `nextRoute`. The sum
 * and the investment mode come from `usePurchase`, while the caller decides the route and whether
 * this is onboarding. Onboarding changes the label of the main button and adds a second one for
 * investing later.
 */
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { useNavigation } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';
import { usePurchase } from './buyOrder';
import { PaymentInfoSection } from './PaymentInfoSection';
import { PaymentSumInfo } from './PaymentSumInfo';

interface BankTransferContentProps {
  nextRoute: PlainRoute;
  isOnboarding?: boolean;
}

/** How to pay a deposit by a transfer in one's own bank. */
export function BankTransferContent({ nextRoute, isOnboarding }: BankTransferContentProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { newInvestment, investmentMode } = usePurchase();
  // Both buttons share this, so paying now and paying later lead to the same route, and nothing
  // here records which was pressed. In onboarding the details are asked for as a deposit, even
  // when the mode is 'fund'.
  const goOn = () => navigate(nextRoute);
  return (
    <>
      <PaymentSumInfo title="invest.bank-transaction" sum={newInvestment} isOnboarding={isOnboarding} />
      <PaymentInfoSection sum={newInvestment} isConsultative={!isOnboarding && investmentMode === 'fund'} />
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
}
