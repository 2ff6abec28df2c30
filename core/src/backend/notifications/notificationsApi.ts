/*
 * Registers a phone's push token with the back end under the customer's access token, and offers a
 * mock that accepts every token without a request.
 */
import type { StoredIdentity } from '@core/backend/authentication/login';
import { backendUrl } from '@core/backend/backendUrl';
import { post } from '@core/http/http';
import { logger } from '@core/logger';

export interface NotificationsApi {
  setPushNotificationToken(identity: StoredIdentity, pushToken: string): Promise<boolean>;
}

export const notificationsApi: NotificationsApi = {
  async setPushNotificationToken(identity, pushToken) {
    const reply = await post<{ isSuccess?: boolean }>(
      backendUrl`/notifications/grant`,
      identity.accessToken,
      {
        value: pushToken,
      },
    );
    logger.devInfo('setPushNotificationToken response', reply);
    // Only a literal true counts as accepted. A reply without isSuccess gives false, which
    // setupPushNotifications turns into a conflict.
    return reply.isSuccess === true;
  },
};

export const notificationsApiMock: NotificationsApi = {
  setPushNotificationToken: async () => true,
};
