/*
 * Answers every payment call after two seconds without sending a request. Each payment counts as
 * confirmed, so polling for its status ends with the first answer.
 */
import { wait } from '@core/helpers/wait';
import type { PaymentsApi } from './paymentsApi';

const DELAY_MS = 2000;

export const paymentsApiMock: PaymentsApi = {
  async setupWithdrawal() {
    await wait(DELAY_MS);
    return { smsConfirmationId: '' };
  },

  async getPaymentMeta() {
    await wait(DELAY_MS);
    return { reference: '', accountNumber: '', barCode: '' };
  },

  async getPaymentStatus() {
    await wait(DELAY_MS);
    return { value: true };
  },
};
