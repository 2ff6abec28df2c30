import { api } from '@core/backend/api';
import type { Order } from '@core/backend/funds/order';
import { handleErrors } from '@core/http/handleErrors';
import { getIdentity } from '@core/storage/secureItems';

export async function getOrders(customerId: number): Promise<Order[]> {
  try {
    return await api().orders.orders(await getIdentity(), customerId);
  } catch (error) {
    handleErrors(error, 'orders', 'fatal');
    throw error;
  }
}
