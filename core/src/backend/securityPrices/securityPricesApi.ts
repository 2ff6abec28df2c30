/*
 * Fetches the prices of a security between two dates, keeping one such request under way at a
 * time.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { abortService } from '@core/http/abortService';
import { get } from '@core/http/http';

export interface SecurityPricesApi {
  /** Both dates are sent even when empty. */
  getSecurityPrices(
    identity: StoredIdentity,
    securityId: string,
    startDate: string,
    endDate: string,
  ): Promise<unknown>;
}

export const securityPricesApi: SecurityPricesApi = {
  // The abort key does not contain the security, so a new request cancels the previous one even
  // when that was for another security.
  getSecurityPrices: (identity, securityId, startDate, endDate) =>
    get(
      backendUrl`/SecurityPrices/${securityId}?startDate=${startDate}&endDate=${endDate}`,
      identity.accessToken,
      { signal: abortService.abortAndGetNewSignal('securityPrice') },
    ),
};
