/*
 * Shows how to set up a monthly bank payment and, on the button, creates a savings plan with the
 * same sum. The sum comes from the purchase in progress and goes both to the payment instructions
 * and to the service, so what is shown is what is saved. After a successful request the flow ends
 * at the savings plan, provided that the customer is still in it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { InfoContainer } from '@components/kit/borderContainers';
import { ButtonAbsolute, fadingStripHeight } from '@components/kit/buttons';
import { Divider, PaddingHorizontal } from '@components/kit/layoutPieces';
import { NumberedSection, NumberedSectionBox } from '@components/kit/numberedSections';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps } from '@components/kit/steps';
import { Paragraph, ParagraphBoldFirst, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { usePurchase } from '@components/screens/payments/buyOrder';
import { PaymentInfoSection } from '@components/screens/payments/PaymentInfoSection';
import { createSavingsPlan } from '@core/backend/savingsPlan/savingsPlanService';
import { ROUTE_SAVINGS_PLAN } from '@core/constants/PortfolioRoutes';
import { appStore } from '@core/stores/appStore';
import { useSingleRequest } from './useSingleRequest';

const gap = { marginTop: Spacing.S24 };

/** How to have one's own bank pay the same sum every month. */
function PaymentMonthlyContent({ sum }: { sum: number }) {
  // The three sections carry their numbers by hand, so adding or moving one means renumbering the
  // rest. The first sits inside PaymentInfoSection, as it introduces the details given there.
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('steps.payment')}</Title>
      <Paragraph>{t('invest.monthly-payment-text')}</Paragraph>
      <PaymentInfoSection hideTitle isConsultative={false} sum={sum}>
        <NumberedSection
          count={1}
          title={t('invest.bank-transaction-payment-info')}
          paragraph={t('invest.bank-transaction-payment-info-desc')}
        />
        <Divider style={{ marginTop: Spacing.S24, marginBottom: 0 }} />
      </PaymentInfoSection>
      <NumberedSectionBox
        count={2}
        title={t('invest.online-payment')}
        paragraph={t('invest.online-payment-desc')}
        style={gap}
      />
      <InfoContainer>
        <ParagraphBoldFirst>{t('invest.online-payment-info')}</ParagraphBoldFirst>
      </InfoContainer>
      <NumberedSectionBox
        count={3}
        title={t('invest.finalize-payment')}
        paragraph={t('invest.finalize-payment-desc')}
        style={gap}
      />
    </>
  );
}

/** The last step of a monthly deposit: the sum becomes the goal of the customer's savings plan. */
export const PaymentMonthlyScreen = customerStep(function PaymentMonthly() {
  const { t } = useTranslation();
  const { newInvestment } = usePurchase();
  const steps = useFlowSteps();
  // The first function makes the request and the second handles its success. The customer id and
  // the sum are read when the request is made, not when the screen opens.
  const { send, isSending } = useSingleRequest(
    () => createSavingsPlan(appStore.customerId, newInvestment),
    () => {
      // The customer may have left the flow while the request was running. Then they are neither
      // moved elsewhere nor shown the message.
      if (!steps.isOpen()) return;
      // Kept in the app store, since this screen is gone by the time the message is to be seen.
      appStore.setShowSavingsPlanDoneModal(true);
      // A plan that is open below still shows its former goal.
      steps.endWith(ROUTE_SAVINGS_PLAN);
    },
  );
  // The button lies over the scrolling content, outside it. The empty view at the end is as high
  // as the fading strip, so the last section can be scrolled clear of it.
  return (
    <>
      <ScreenWithBlur>
        <PaymentSteps currentStep={2} />
        <PaddingHorizontal>
          <PaymentMonthlyContent sum={newInvestment} />
          <View style={{ height: fadingStripHeight() }} />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <ButtonAbsolute title={t('invest.recurring-text')} loading={isSending} onPress={send} />
    </>
  );
});
