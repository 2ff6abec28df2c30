/*
 * Two screens that confirm an order with a code, both built on `OperationConfirmation`. Both go on
 * to the payment information and fall back to the portfolio after a conflict. They differ in the
 * text, in the bar of steps and in what is tied to the confirmation.
 */
import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentStepsFund } from '@components/kit/steps';
import { customerStep } from '@components/screens/app/customerStep';
import { OperationConfirmation } from '@components/screens/sms/OperationConfirmation';
import { ROUTE_PORTFOLIO, ROUTE_PORTFOLIO_PAYMENT_INFORMATION } from '@core/constants/PortfolioRoutes';
import { appStore } from '@core/stores/appStore';
import { usePurchase } from './buyOrder';

function PaymentConfirmContent() {
  const { t } = useTranslation();
  // Passed on so that the confirmation can take up this purchase. The catch in `onConfirmed` turns
  // a failed reload of the orders into a normal end, so an order already confirmed is not reported
  // as failed.
  const { takeUp } = usePurchase();
  return (
    <OperationConfirmation
      title={t('invest.confirm-transaction')}
      describe={(phone) => t('invest.confirmation-sent-desc', { phone })}
      // The order stands, whether or not the list of orders can be read.
      onConfirmed={() => appStore.fetchOrders().catch(() => undefined)}
      takeUp={takeUp}
      nextRoute={ROUTE_PORTFOLIO_PAYMENT_INFORMATION}
      afterConflictNavigateTo={ROUTE_PORTFOLIO}
    />
  );
}

/** Confirms a one-time fund order that is paid by bank transfer. */
export const PaymentConfirmScreen = customerStep(() => (
  <ScreenWithBlur>
    <PaymentStepsFund currentStep={2} />
    <PaddingHorizontal>
      <PaymentConfirmContent />
    </PaddingHorizontal>
  </ScreenWithBlur>
));

/**
 * Passes neither `onConfirmed` nor `takeUp`, so this screen itself does not reload the orders or
 * take up a purchase. It also shows no bar of steps.
 */
export const PaymentRecurringConfirmScreen = customerStep(function PaymentRecurringConfirm() {
  const { t } = useTranslation();
  return (
    <ScreenWithBlur>
      <PaddingHorizontal>
        <OperationConfirmation
          title={t('invest.confirm-transaction')}
          describe={(phone) => t('invest.confirm-transaction-info', { phone })}
          nextRoute={ROUTE_PORTFOLIO_PAYMENT_INFORMATION}
          afterConflictNavigateTo={ROUTE_PORTFOLIO}
        />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
