/*
 * Requests the withdrawal, has the customer confirm it with a code and then updates the store. The
 * withdrawal and the store fields that belong to it are copied once at the start, and both the
 * request and the follow-up work from that copy, so another flow can't alter them halfway. An
 * error offers a retry, and a loading indicator shows until the reply is there.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { customerStep } from '@components/screens/app/customerStep';
import { useConfirmedOperation } from '@components/screens/sms/confirmedOperation';
import { OperationConfirmation } from '@components/screens/sms/OperationConfirmation';
import { sendFeedback } from '@core/backend/customer/feedbackService';
import type { Withdrawal } from '@core/backend/payments/payment';
import { ROUTE_PORTFOLIO, ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_DONE } from '@core/constants/PortfolioRoutes';
import { appStore } from '@core/stores/appStore';
import { readWithdrawal, requestWithdrawal, type WithdrawalInProgress } from './withdrawal';

const FEEDBACK_QUESTION = 'Lunastus';

function tellWithdrawal({ withdrawal, newWithdrawal, investmentMode, customerId }: WithdrawalInProgress) {
  const { sellEverything, whytoRedeem } = withdrawal;
  // Just one of the two is set. When everything is sold the form has cleared the amount, so
  // newWithdrawal is 0 and says nothing about the size of the sale.
  if (sellEverything) appStore.withdrawAll = true;
  else appStore.newWithdrawalConfirmed = newWithdrawal;
  appStore.updateFeedCache = true;
  // Only the orders can tell the sale of one whole fund from that of everything.
  if (investmentMode === 'withdrawfund') appStore.fetchOrders().catch(() => undefined);
  // An empty reason sends nothing. The feedback is not waited for, so it doesn't delay what
  // follows the confirmation.
  if (whytoRedeem) void sendFeedback(FEEDBACK_QUESTION, whytoRedeem, customerId);
}

/** Places the order when the step opens; the customer's code confirms it. */
function PaymentWithdrawalVerificationContent({ withdrawal }: { withdrawal: Withdrawal }) {
  const { t } = useTranslation();
  // The initializer runs on the first render only, so later renders keep the same snapshot.
  const [inProgress] = useState(() => readWithdrawal(withdrawal));
  const { reply, error, retry } = useConfirmedOperation(() => requestWithdrawal(inProgress));
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!reply) return <LoadingIndicator />;
  return (
    <OperationConfirmation
      confirmationId={reply.smsConfirmationId}
      title={t('portfolio.payment-withdraw-confirmation')}
      describe={(phone) => t('portfolio.payment-withdraw-confirm-info', { phone })}
      onConfirmed={() => tellWithdrawal(inProgress)}
      nextRoute={ROUTE_PORTFOLIO_PAYMENT_WITHDRAWAL_DONE}
      afterConflictNavigateTo={ROUTE_PORTFOLIO}
    />
  );
}

export const PaymentWithdrawalVerificationScreen = customerStep(function PaymentWithdrawalVerification() {
  // Taken from the store once, so a later change there doesn't swap the order under the customer's
  // hands. Without a kept withdrawal the content is not mounted and no request goes out.
  const [withdrawal] = useState(appStore.withdrawal);
  return (
    <ScreenWithBlur>
      <PaddingHorizontal style={{ flexGrow: 1 }}>
        {withdrawal && <PaymentWithdrawalVerificationContent withdrawal={withdrawal} />}
      </PaddingHorizontal>
    </ScreenWithBlur>
  );
});
