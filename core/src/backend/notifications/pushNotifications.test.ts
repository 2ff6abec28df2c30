/*
 * Checks how the push token and the enabled flag in the store change with the back end's answer
 * and the phone's permission. The tests share one appStore and must run in this order, since the
 * second starts from the flag that the first left switched on.
 */
import { api } from '@core/backend/api';
import * as notifications from '@core/platform/notifications';
import { getPushNotificationToken } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';
import {
  askPushNotificationPermissions,
  setupPushNotifications,
  syncAppAndDevicePushNotificationPermission,
} from './pushNotifications';

jest.mock('@core/platform/notifications');

const phone = jest.mocked(notifications);

function answer(isRegistered: boolean) {
  jest.spyOn(api().notifications, 'setPushNotificationToken').mockResolvedValue(isRegistered);
}

test('a refused token stays on the phone, and only an accepted one switches messages on', async () => {
  phone.getDevicePushToken.mockResolvedValue('token');
  answer(false);
  expect(await setupPushNotifications()).toEqual({ success: false, error: 'CONFLICT' });
  // The token is saved before the back end is asked, so the refusal doesn't undo it.
  expect(await getPushNotificationToken()).toBe('token');
  expect(appStore.pushNotificationsEnabled).toBe(false);
  answer(true);
  expect(await setupPushNotifications()).toEqual({ success: true });
  expect(appStore.pushNotificationsEnabled).toBe(true);
});

test('follows the permission once it has been asked for', async () => {
  phone.readNotificationPermission.mockResolvedValue({ granted: false });
  phone.requestNotificationPermission.mockResolvedValue({ granted: true });
  // Nobody has been asked yet, so this call returns before it reads the permission, and the flag
  // keeps its true.
  await syncAppAndDevicePushNotificationPermission();
  expect(appStore.pushNotificationsEnabled).toBe(true);
  expect(await askPushNotificationPermissions()).toBe(true);
  // The read mock still says "not granted", whatever the request mock answered. Now that the
  // question has been asked, the sync gets past its first guard and switches messages off.
  await syncAppAndDevicePushNotificationPermission();
  expect(appStore.pushNotificationsEnabled).toBe(false);
});
