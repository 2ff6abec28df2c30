import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import { hasOldVersion } from '@core/backend/version/version';
import { isProd } from '@core/config/buildFlags';
import { configStore, configStoreLoaded } from '@core/config/configStore';
import { ROUTE_SIGN_IN } from '@core/constants/AppRoutes';
import { logger } from '@core/logger';
import { NavigationService } from '@core/navigation/navigationService';
import { installedVersion } from '@core/platform/installedVersion';
import { getLoggedIn } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';

export async function checkMaintenance() {
  const notice = await api().versionApi.maintenance();
  runInAction(() => (appStore.maintenance = notice.ongoing ? notice : undefined));
}

export async function checkForUpdate() {
  try {
    const { currentVersion, requiredVersion } = await api().versionApi.appVersion();
    const storeUpdate = hasOldVersion(currentVersion, installedVersion);
    const storeUpdateForce = hasOldVersion(requiredVersion, installedVersion);
    runInAction(() => Object.assign(appStore, { storeUpdate, storeUpdateForce }));
  } catch (error) {
    logger.devInfo('Update check', error);
  }
}

/** Only a production build talks to production, whatever an earlier build has saved. */
function leaveProductionEnvironment() {
  if (!isProd && configStore.environment === 'Prod') runInAction(() => (configStore.environment = 'Test'));
}

/** The saved configuration says which back end to ask. */
export async function onStart() {
  await configStoreLoaded;
  leaveProductionEnvironment();
  void checkMaintenance();
  void checkForUpdate();
}

/** The time is taken first: the phone may suspend the app while the marker is read. */
export async function onBackground() {
  const leftAt = new Date();
  if (await getLoggedIn()) appStore.setRunInBackground(leftAt);
}

async function endLeftSession() {
  if (!(await getLoggedIn()) || !appStore.logoutNeeded()) return;
  await appStore.signOut();
  // A new one: under the question that may follow a sign-in, the old one still holds the password.
  NavigationService.reset(1, ROUTE_SIGN_IN);
}

/** What is on the screen may have lain open for hours, so that comes before any request. */
export async function onForeground() {
  await endLeftSession();
  await checkMaintenance();
  await checkForUpdate();
}
