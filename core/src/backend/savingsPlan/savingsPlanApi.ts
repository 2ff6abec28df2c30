/*
 * Defines the savings plan requests and sends them to the back end with the access token of the
 * given identity. Replies are passed on as they come, and failures are left to the caller.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { deleteApi, get, post } from '@core/http/http';
import type { SavingsPlan } from './savingsPlan';

export interface SavingsPlanApi {
  getSavingsPlan(identity: StoredIdentity, customerId: number): Promise<SavingsPlan>;
  createSavingsPlan(identity: StoredIdentity, customerId: number, targetAmount: number): Promise<SavingsPlan>;
  deleteSavingsPlan(identity: StoredIdentity, customerId: number): Promise<unknown>;
}

export const savingsPlanApi: SavingsPlanApi = {
  getSavingsPlan: (identity, customerId) =>
    get(backendUrl`/SavingsPlans/${customerId}`, identity.accessToken),

  // One address both creates a plan and changes an existing one. The target travels in the query,
  // so the request has no body.
  createSavingsPlan: (identity, customerId, targetAmount) =>
    post(
      backendUrl`/SavingsPlans/createOrUpdate/${customerId}?targetAmount=${targetAmount}`,
      identity.accessToken,
    ),

  deleteSavingsPlan: (identity, customerId) =>
    deleteApi(backendUrl`/SavingsPlans/delete/${customerId}`, identity.accessToken),
};
