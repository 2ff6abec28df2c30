import type { Authorization } from '@core/backend/authentication/customer';
import { appStore } from '@core/stores/appStore';

export async function switchCustomer(authorization: Authorization) {
  try {
    await appStore.changeCustomer(authorization);
  } catch {
    // Only the open orders did not load; the customer has changed.
  }
}
