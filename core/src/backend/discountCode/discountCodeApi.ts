/*
 * Describes the discount code requests and carries them out over HTTP. Each method builds its
 * address and passes the identity's access token along. The interface is also what the mock
 * fulfils, so a change to a signature concerns both.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get, post } from '@core/http/http';
import type { DiscountResult, OwnDiscountCode } from './discount';

export interface DiscountCodeApi {
  useDiscountCode(identity: StoredIdentity, customerId: number, code: string): Promise<DiscountResult>;
  validateDiscountCode(identity: StoredIdentity, code: string, customerId?: number): Promise<DiscountResult>;
  /**
   * Untyped, so a caller has to check the reply's shape before using it.
   */
  getDiscounts(identity: StoredIdentity, customerId: number): Promise<unknown>;
  getDiscountCode(identity: StoredIdentity, customerId: number): Promise<OwnDiscountCode>;
}

export const discountCodeApi: DiscountCodeApi = {
  useDiscountCode: (identity, customerId, code) =>
    post(backendUrl`/Discount/${customerId}/use?code=${code}`, identity.accessToken),

  // The customer is optional here. Comparing with undefined, not testing for truth, means that an
  // id of 0 would still be sent.
  validateDiscountCode: (identity, code, customerId) =>
    post(
      backendUrl`/Discount/validate?code=${code}` +
        (customerId === undefined ? '' : `&customerId=${customerId}`),
      identity.accessToken,
    ),

  getDiscounts: (identity, customerId) =>
    get(backendUrl`/Discount/${customerId}/ineffect`, identity.accessToken),

  getDiscountCode: (identity, customerId) =>
    get(backendUrl`/Discount/${customerId}/code`, identity.accessToken),
};
