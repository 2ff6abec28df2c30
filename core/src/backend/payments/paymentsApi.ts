/*
 * Sends the payment requests of a customer: starting a withdrawal, fetching the data for a bank
 * transfer and asking whether a payment has gone through. Replies are passed on unchecked. The
 * payments service tests the fields it depends on, so a caller that goes round it must do the
 * same.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get, post } from '@core/http/http';
import { appStore } from '@core/stores/appStore';
import type { PaymentMeta, PaymentStatus, Withdrawal, WithdrawalReply } from './payment';

export interface PaymentsApi {
  setupWithdrawal(
    identity: StoredIdentity,
    customerId: number,
    withdrawal: Withdrawal,
  ): Promise<WithdrawalReply>;
  getPaymentMeta(
    identity: StoredIdentity,
    customerId: number,
    amount: number,
    isConsultative: boolean,
  ): Promise<PaymentMeta>;
  getPaymentStatus(identity: StoredIdentity, customerId: number, requestId: string): Promise<PaymentStatus>;
}

export const paymentsApi: PaymentsApi = {
  // The customer id and the direct-order flag come after the spread, so they win over fields of
  // the same name in the withdrawal. The flag depends on the investment mode at the moment of the
  // call, which must therefore still be "withdrawfund" when a fund withdrawal is sent.
  setupWithdrawal: (identity, customerId, withdrawal) =>
    post(backendUrl`/Payments/withdraw/${customerId}`, identity.accessToken, {
      ...withdrawal,
      customerId,
      isDirectOrder: appStore.investmentMode === 'withdrawfund',
    }),

  getPaymentMeta: (identity, customerId, amount, isConsultative) =>
    get(
      backendUrl`/Payments/${customerId}/PaymentInfo?amount=${amount}&isConsultative=${isConsultative}`,
      identity.accessToken,
    ),

  getPaymentStatus: (identity, customerId, requestId) =>
    get(backendUrl`/Payments/${customerId}/PaymentStatus?requestId=${requestId}`, identity.accessToken),
};
