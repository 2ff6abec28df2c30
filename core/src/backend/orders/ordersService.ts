/*
 * Fetches a customer's orders with the stored identity and leaves it to the caller to deal with a
 * failure.
 */
import { api } from '@core/backend/api';
import { handleErrors } from '@core/http/handleErrors';
import { getIdentity } from '@core/storage/secureItems';
import type { Order } from './order';

export async function getOrders(customerId: number): Promise<Order[]> {
  try {
    // The await is needed: a bare returned promise would reject outside this try, and the catch
    // would never see it.
    return await api().orders.orders(await getIdentity(), customerId);
  } catch (error) {
    handleErrors(error, 'orders', 'fatal');
    // Raised again so that a failed request can't be taken for an empty list of orders.
    throw error;
  }
}
