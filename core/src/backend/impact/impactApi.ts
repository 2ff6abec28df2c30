/*
 * Fetches a customer's impact figures and goal holdings. Both calls take the whole stored identity
 * but use its access token alone, and pass the reply on unconverted; impactService fills the gaps
 * in the figures.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get } from '@core/http/http';
import type { CustomerImpact, SdgHoldings } from './impact';

export interface ImpactApi {
  getCustomerImpact(identity: StoredIdentity, customerId: number): Promise<CustomerImpact>;
  getCustomerSdgProducts(identity: StoredIdentity, customerId: number): Promise<SdgHoldings>;
}

export const impactApi: ImpactApi = {
  getCustomerImpact: (identity, customerId) =>
    get(backendUrl`/Impact/customer/${customerId}`, identity.accessToken),

  getCustomerSdgProducts: (identity, customerId) =>
    get(backendUrl`/Impact/customer/${customerId}/holdings`, identity.accessToken),
};
