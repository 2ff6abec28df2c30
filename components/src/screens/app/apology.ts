import { translation } from '@core/language/translation';
import { showAlert } from '@core/platform/alert';
import { userStore } from '@core/stores/userStore';

/** For what a customer has asked for in vain while the screen goes on showing what it showed before. */
export function apologize() {
  // Whoever has been signed out meanwhile sees that.
  if (!userStore.loggedIn) return;
  const { t } = translation;
  showAlert(t('validation.error-apologize-part1'), t('validation.error-apologize-part2'));
}
