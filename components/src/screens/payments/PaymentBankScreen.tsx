/*
 * Hosts the choice of how to pay as one step of a longer flow and decides what happens once a bank
 * payment succeeds. `onPaid` sets flags in `appStore`, and `onSuccess` ends the flow at the
 * portfolio. `transferSteps` names further pages that count as part of this flow, so a customer
 * waiting on one of them is brought back as well.
 */
import { useState } from 'react';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps, PaymentStepsFund } from '@components/kit/steps';
import { customerStep } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import {
  ROUTE_PORTFOLIO,
  ROUTE_PORTFOLIO_BANK_TRANSFER,
  ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
} from '@core/constants/PortfolioRoutes';
import { appStore } from '@core/stores/appStore';
import { BankSelection } from './BankSelection';

const PAYMENT_STEP = 2;
/** Whoever has turned to a transfer before the bank confirms the payment would pay the same sum again. */
const transferSteps = [
  ROUTE_PORTFOLIO_BANK_TRANSFER,
  ROUTE_PORTFOLIO_PAYMENT_CONFIRM,
  ROUTE_PORTFOLIO_PAYMENT_INFORMATION,
];

/**
 * Touches only the store and no navigation, so it does not depend on which page is open.
 */
function tellPayment() {
  appStore.showPaymentReceivedModal = true;
  appStore.updateFeedCache = true;
}

/** The payment of a deposit or of a one-time fund order. */
export const PaymentBankScreen = customerStep(function PaymentBank() {
  const steps = useFlowSteps(ROUTE_PORTFOLIO, transferSteps);
  // A component is itself a function, and `useState` would call it if it were passed directly. The
  // outer arrow returns it instead, and the bar of steps stays the same even if the mode changes
  // later.
  const [StepsOfFlow] = useState(() =>
    appStore.investmentMode === 'fund' ? PaymentStepsFund : PaymentSteps,
  );
  return (
    <ScreenWithBlur>
      <StepsOfFlow currentStep={PAYMENT_STEP} />
      <PaddingHorizontal style={{ flexGrow: 1 }}>
        <BankSelection onPaid={tellPayment} onSuccess={() => steps.endWith(ROUTE_PORTFOLIO)} />
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
