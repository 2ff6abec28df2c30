/*
 * Wraps the transfer details of a deposit in the payment step of its flow. `isOnboarding` is left
 * out, so the content shows the consent label and no button for investing later.
 */
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { PaymentSteps } from '@components/kit/steps';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_PORTFOLIO_BANK_TRANSFER_DONE } from '@core/constants/PortfolioRoutes';
import { BankTransferContent } from './BankTransferContent';

export const PaymentBankTransferScreen = customerStep(() => (
  <ScreenWithBlur>
    <PaymentSteps currentStep={2} />
    <PaddingHorizontal>
      <BankTransferContent nextRoute={ROUTE_PORTFOLIO_BANK_TRANSFER_DONE} />
    </PaddingHorizontal>
  </ScreenWithBlur>
));
