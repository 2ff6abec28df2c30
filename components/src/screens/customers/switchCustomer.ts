import type { Authorization } from '@core/backend/customer/customer';
import { translation } from '@core/language/translation';
import { showAlert } from '@core/platform/alert';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';

/** A customer who cannot be read leaves the former one in view, who must not be taken for the one asked for. */
export async function switchCustomer(authorization: Authorization) {
  const hasCome = await appStore.changeCustomer(authorization);
  // Whoever has been signed out meanwhile sees that.
  if (hasCome || !userStore.loggedIn) return;
  const { t } = translation;
  showAlert(t('validation.error-apologize-part1'), t('validation.error-apologize-part2'));
}
