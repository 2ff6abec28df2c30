/**
 * Answers at once without asking anybody: permission reads as not granted, and a request for a
 * device token rejects.
 */
export interface NotificationPermission {
  granted: boolean;
}

/** The browser preview gets no messages. */
export const readNotificationPermission = async (): Promise<NotificationPermission> => ({ granted: false });
export const requestNotificationPermission = readNotificationPermission;

export const getDevicePushToken = async (): Promise<string> => {
  throw new Error('A browser has no push token.');
};
