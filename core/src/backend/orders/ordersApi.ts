/*
 * Fetches a customer's orders in the app's current language. The reply goes through listOrNothing,
 * but no field is converted here, so the back end must already send the fields of Order.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { get } from '@core/http/http';
import { listOrNothing } from '@core/http/lists';
import { appStore } from '@core/stores/appStore';
import type { Order } from './order';

export interface OrdersApi {
  orders(identity: StoredIdentity, customerId: number): Promise<Order[]>;
}

export const ordersApi: OrdersApi = {
  orders: async (identity, customerId) =>
    listOrNothing<Order>(
      await get(
        backendUrl`/CustomerOrders/${customerId}?language=${appStore.currentLanguage}`,
        identity.accessToken,
      ),
    ),
};
