import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { conflict, type ServiceResult } from '@core/http/serviceResult';
import {
  getDevicePushToken,
  readNotificationPermission,
  requestNotificationPermission,
} from '@core/platform/notifications';
import { setPushNotificationToken } from '@core/storage/markers';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';

/** Shows no prompt. */
export const getExistingPushNotificationPermission = () => readNotificationPermission();

/** Asks where nothing has been decided yet. Tells whether the app may send messages. */
export async function askPushNotificationPermissions(): Promise<boolean> {
  if ((await getExistingPushNotificationPermission()).granted) return true;
  const { granted } = await requestNotificationPermission();
  runInAction(() => (appStore.pushNotificationPermissionAsked = true));
  return granted;
}

/** Has the back end send messages to this phone. The token stays on the phone even when the back end refuses it. */
export const setupPushNotifications = (): Promise<ServiceResult> =>
  withErrorKind(
    'setupPushNotifications',
    async () => {
      const token = await getDevicePushToken();
      await setPushNotificationToken(token);
      const isRegistered = await api().notifications.setPushNotificationToken(await getIdentity(), token);
      if (!isRegistered) return conflict;
      runInAction(() => (appStore.pushNotificationsEnabled = true));
      return { success: true };
    },
    { level: 'fatal' },
  );

/** Follows what the phone's owner has changed in its settings since they were asked. */
export async function syncAppAndDevicePushNotificationPermission() {
  if (!appStore.pushNotificationPermissionAsked) return;
  const { granted } = await getExistingPushNotificationPermission();
  if (!granted) runInAction(() => (appStore.pushNotificationsEnabled = false));
  else if (!appStore.pushNotificationsEnabled) await setupPushNotifications();
}
