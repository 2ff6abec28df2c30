/*
 * Answers the administrator calls without a back end: a customer search finds nobody after half a
 * second, a push token is empty, and the other tools reject.
 */
import { wait } from '@core/helpers/wait';
import type { AdminApi } from './adminApi';

const foundCustomers: unknown[] = [];

async function notMocked(): Promise<never> {
  throw new Error('The mock back end has no such administrator tool.');
}

export const adminApiMock: AdminApi = {
  async searchCustomers() {
    await wait(500);
    return foundCustomers;
  },
  pushToken: async () => ({ value: '' }),
  clearCustomerCache: notMocked,
  getTargetMessages: notMocked,
  getCustomers: notMocked,
  updateMessage: notMocked,
  addMessage: notMocked,
};
