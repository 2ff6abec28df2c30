import { useState } from 'react';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps, PaymentStepsFund } from '@components/kit/steps';
import { customerStep } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { ROUTE_PORTFOLIO_PAYMENT_INFORMATION } from '@core/constants/PortfolioRoutes';
import { appStore } from '@core/stores/appStore';
import { BankSelection } from './BankSelection';

const PAYMENT_STEP = 2;

function tellPayment() {
  appStore.showPaymentReceivedModal = true;
  appStore.updateFeedCache = true;
}

/** The payment of a deposit or of a one-time fund order. */
export const PaymentBankScreen = customerStep(function PaymentBank() {
  const steps = useFlowSteps();
  const [StepsOfFlow] = useState(() =>
    appStore.investmentMode === 'fund' ? PaymentStepsFund : PaymentSteps,
  );
  // The customer may have turned to a transfer meanwhile, and would pay the same sum again.
  const leave = () => steps.leave(ROUTE_PORTFOLIO_PAYMENT_INFORMATION);
  return (
    <ScreenWithBlur>
      <StepsOfFlow currentStep={PAYMENT_STEP} />
      <PaddingHorizontal style={{ flexGrow: 1 }}>
        <BankSelection onPaid={tellPayment} onSuccess={leave} />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
