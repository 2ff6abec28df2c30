import { apologize } from '@components/screens/app/apology';
import type { Authorization } from '@core/backend/customer/customer';
import { appStore } from '@core/stores/appStore';

/** A customer who cannot be read leaves the former one in view, who must not be taken for the one asked for. */
export async function switchCustomer(authorization: Authorization) {
  if (!(await appStore.changeCustomer(authorization))) apologize();
}
