import {
  getDevicePushTokenAsync,
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';

export type NotificationPermission = Pick<NotificationPermissionsStatus, 'granted'>;

/** What the phone's owner has decided; asks nothing. */
export const readNotificationPermission = (): Promise<NotificationPermission> => getPermissionsAsync();

/** Shows the phone's own question, unless it has been answered before. */
export const requestNotificationPermission = (): Promise<NotificationPermission> => requestPermissionsAsync();

/** Under which the phone's maker delivers messages to this app. */
export const getDevicePushToken = async () => String((await getDevicePushTokenAsync()).data);
