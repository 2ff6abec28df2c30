/*
 * Shows the details for paying a fund order by transfer, with a sentence naming the sum and the
 * fund. `usePurchase` supplies the sum and the fund's id, `useFund` looks up the name, and
 * `PaymentInfoSection` fetches the account details on its own. The button then leads to the
 * introduction of the funds.
 */
import { useTranslation } from 'react-i18next';
import { ButtonAction } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentStepsFund } from '@components/kit/steps';
import { Paragraph, Title } from '@components/kit/text';
import { customerStep } from '@components/screens/app/customerStep';
import { useFund } from '@components/screens/funds/useFund';
import { ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { useNavigation } from '@core/navigation/navigationService';
import { usePurchase } from './buyOrder';
import { PaymentInfoSection } from './PaymentInfoSection';

function PaymentInformationContent() {
  const { t } = useTranslation();
  const { fundId, newInvestment } = usePurchase();
  // An empty id becomes undefined. Without a fund only the sentence is left out; the payment
  // details below do not depend on the lookup, so the customer can still pay.
  const { fund } = useFund(fundId || undefined);
  return (
    <>
      <Title>{t('steps.payment')}</Title>
      {fund && (
        <Paragraph>
          {t('invest.payment-info', { amount: formatCurrency(newInvestment), fund: fund.name })}
        </Paragraph>
      )}
      <PaymentInfoSection isConsultative sum={newInvestment} />
    </>
  );
}

/** How to pay a fund order that has just been confirmed. */
export const PaymentInformationScreen = customerStep(function PaymentInformation() {
  const { t } = useTranslation();
  // The button only navigates. It reports nothing about the transfer, so pressing it does not mean
  // that the sum has been paid.
  const { navigate } = useNavigation();
  return (
    <ScreenWithBlur>
      <PaymentStepsFund currentStep={2} />
      <PaddingHorizontal>
        <PaymentInformationContent />
        <ButtonAction
          type="secondary"
          title={t('button.payment-set')}
          onPress={() => navigate(ROUTE_FUNDS_INTRO)}
        />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
