import { onModalHidden } from '@components/kit/hiddenModal';
import { PhaseStore } from '@components/kit/phaseStore';
import { appStoreServices } from '@core/backend/appStoreServices';
import { refreshAccessToken } from '@core/backend/authentication/tokenRenewal';
import { saveLanguage } from '@core/backend/customer/customerService';
import { connectTokenRenewal } from '@core/http/http';
import { connectLanguageSaving } from '@core/language/language';
import { questionPhase, questionPhaseCount } from '@core/questionnaire/questionRouting';
import { appStore } from '@core/stores/appStore';

/** Joins what may not import each other. Runs once, before the first render and before any test that needs it. */
export function wire() {
  onModalHidden(appStore.checkMultipleModals);
  PhaseStore.connect({ questionPhase, questionPhaseCount });
  connectTokenRenewal(refreshAccessToken);
  connectLanguageSaving(saveLanguage);
  appStore.connect(appStoreServices);
}
