/*
 * Serves the canned impact data after a short wait.
 */
import { wait } from '@core/helpers/wait';
import { cannedImpact, cannedSdgHoldings, cannedSmallImpact } from './cannedImpact';
import type { ImpactApi } from './impactApi';

/**
 * This one customer gets the small figures; any other id gets the large ones.
 */
const SMALL_CUSTOMER_ID = 11111112;

export const impactApiMock: ImpactApi = {
  async getCustomerImpact(_identity, customerId) {
    await wait(100);
    return customerId === SMALL_CUSTOMER_ID ? cannedSmallImpact : cannedImpact;
  },

  async getCustomerSdgProducts() {
    await wait(100);
    return cannedSdgHoldings;
  },
};
