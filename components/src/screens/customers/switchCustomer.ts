import type { Authorization } from '@core/backend/customer/customer';
import { appStore } from '@core/stores/appStore';

export async function switchCustomer(authorization: Authorization) {
  try {
    await appStore.changeCustomer(authorization);
  } catch {
    // What failed shows where it is missing. A customer who did not come leaves the former one in view.
  }
}
