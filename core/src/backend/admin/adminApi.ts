/*
 * Turns each administrator call into a single GET or POST with the caller's token and returns its
 * promise as it is. Nothing is stored, retried or caught here, so a failed request is the caller's
 * to handle.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { get, post, type Token } from '@core/http/http';
import { DEFAULT_TIMEOUT_MS } from '@core/http/request';
import { query } from '@core/http/url';

/** Administrator tools. The app calls none of them, so their replies have no shape here. */
export interface AdminApi {
  searchCustomers(
    accessToken: Token,
    userCustomersOnly: boolean,
    includeLostCustomers: boolean,
    keyword?: string,
  ): Promise<unknown>;
  pushToken(customerId: number, accessToken: Token): Promise<{ value: string }>;
  clearCustomerCache(accessToken: Token, request: unknown): Promise<unknown>;
  getTargetMessages(accessToken: Token): Promise<unknown>;
  getCustomers(accessToken: Token, customerIds: readonly number[]): Promise<unknown>;
  updateMessage(accessToken: Token, message: unknown): Promise<unknown>;
  addMessage(accessToken: Token, message: unknown): Promise<unknown>;
}

export const adminApi: AdminApi = {
  // The arguments of get go by position, so the null and the timeout have to be written out to
  // reach the final true. The query string is built apart and joined after the path.
  searchCustomers: (accessToken, userCustomersOnly, includeLostCustomers, keyword) =>
    get(
      `${backendUrl`/Search`}${query({ userCustomersOnly, includeLostCustomers, keyword })}`,
      accessToken,
      null,
      DEFAULT_TIMEOUT_MS,
      true,
    ),

  // The id is interpolated inside the tagged template, so backendUrl receives it apart from the
  // fixed text of the path.
  pushToken: (customerId, accessToken) => get(backendUrl`/Notifications/push/${customerId}`, accessToken),
  clearCustomerCache: (accessToken, request) => post(backendUrl`/Customers/clearCache`, accessToken, request),
  getTargetMessages: (accessToken) => get(backendUrl`/Messages`, accessToken),
  // When query returns an empty string, a bare '?' is added in its place, so the address ends in
  // '/customers?'.
  getCustomers: (accessToken, customerIds) =>
    get(`${backendUrl`/customers`}${query({ customerIds }) || '?'}`, accessToken),
  updateMessage: (accessToken, message) => post(backendUrl`/update`, accessToken, message),
  addMessage: (accessToken, message) => post(backendUrl`/add`, accessToken, message),
};
