import { api } from '@core/backend/api';
import { backendUrl } from '@core/backend/backendUrl';
import { withErrorKind } from '@core/backend/resultStyles';
import { isLocal } from '@core/config/buildFlags';
import { handleErrors } from '@core/http/handleErrors';
import { conflict, type ServiceResult, succeeded } from '@core/http/serviceResult';
import { isWeb } from '@core/platform/platformFlags';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import type { PaymentMeta, Withdrawal, WithdrawalReply } from './payment';

/**
 * Where the payment of the sum now being invested begins in a bank. It opens in a browser, without a token. The
 * payment of a fund order confirms that order, and so names it.
 */
export function paymentUrl(bankId: string, customerId: number): string {
  const { newInvestment, investmentMode, smsConfirmationId } = appStore;
  const clientType = isWeb ? 'Web' : 'Mobile';
  const start = backendUrl`/Payments/${customerId}/InitPayment/${bankId}?amount=${newInvestment}&clientType=${clientType}`;
  const debug = isLocal ? '&isDebug=true' : '';
  const order =
    investmentMode === 'fund' ? `&smsConfirmationId=${encodeURIComponent(smsConfirmationId ?? '')}` : '';
  return start + debug + order;
}

/** Whether the bank has confirmed the payment. A failed question counts as "not yet". */
export async function getPaymentStatus(customerId: number, requestId: string): Promise<boolean> {
  try {
    const { value } = await api().payments.getPaymentStatus(await getIdentity(), customerId, requestId);
    return Boolean(value);
  } catch (error) {
    handleErrors(error, 'getPaymentStatus');
    return false;
  }
}

/** What the customer needs to pay by bank transfer. A failure is raised, its kind as the message. */
export async function getPaymentMeta(amount: number, isConsultative: boolean): Promise<PaymentMeta> {
  const { customerId } = appStore;
  try {
    const meta = await api().payments.getPaymentMeta(await getIdentity(), customerId, amount, isConsultative);
    // Nobody can pay without an account, nor be found without a reference.
    if (typeof meta?.accountNumber !== 'string' || typeof meta.reference !== 'string') {
      throw new Error('Incomplete data for a bank transfer');
    }
    return meta;
  } catch (error) {
    throw new Error(handleErrors(error, 'getPaymentMeta'));
  }
}

/** A withdrawal counts only with an SMS confirmation to complete it. */
export const setWithdrawal = (withdrawal: Withdrawal): Promise<ServiceResult<WithdrawalReply>> =>
  withErrorKind<WithdrawalReply>('setWithdrawal', async () => {
    const { customerId } = appStore;
    const reply = await api().payments.setupWithdrawal(await getIdentity(), customerId, withdrawal);
    const { smsConfirmationId } = reply;
    return smsConfirmationId ? succeeded({ smsConfirmationId }) : conflict;
  });
