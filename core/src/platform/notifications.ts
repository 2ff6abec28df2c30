export interface NotificationPermission {
  granted: boolean;
}

/** Loaded when it is first used: it registers listeners at once, and some phones lack parts of it. */
const phone = () => import('expo-notifications');

/** What the phone's owner has decided; asks nothing. */
export const readNotificationPermission = async (): Promise<NotificationPermission> =>
  (await phone()).getPermissionsAsync();

/** Shows the phone's own question, unless it has been answered before. */
export const requestNotificationPermission = async (): Promise<NotificationPermission> =>
  (await phone()).requestPermissionsAsync();

/** Under which the phone's maker delivers messages to this app. */
export async function getDevicePushToken(): Promise<string> {
  const { data } = await (await phone()).getDevicePushTokenAsync();
  return String(data);
}
