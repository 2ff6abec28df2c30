/*
 * Returns one shared array of canned orders, so a caller that changed it would change later
 * answers too.
 */
import { cannedOrders } from './cannedOrders';
import type { OrdersApi } from './ordersApi';

export const ordersApiMock: OrdersApi = {
  orders: async () => cannedOrders,
};
