/*
 * Checks and sends the codes of an SMS confirmation through the back end. A right code in a
 * two-factor sign-in comes with a refresh token, and `refresh` turns that token into a signed-in
 * session. In the other cases the caller learns only whether the call succeeded.
 */
import { api } from '@core/backend/api';
import { withErrorKind } from '@core/backend/resultStyles';
import { conflict, type ServiceResult } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import { getIdentity } from '@core/storage/secureItems';
import { userStore } from '@core/stores/userStore';
import { refresh } from './signIn';

const EXPIRED = 'Sms verification: User ping has expired because of the amount of attemps or idle time';

/** Tells whether the code is right. Whether somebody is signed in by it, `userStore` tells. */
export const checkVerificationCode = (
  requestId: string,
  pin: string,
  isTwoFactor: boolean,
): Promise<ServiceResult> =>
  withErrorKind('checkVerificationCode', async () => {
    // Taken before the first await, so that a session which ends while the code is being checked
    // is noticed further down.
    const isCurrent = userStore.watchSession();
    const identity = await getIdentity();
    const { success, status, refreshToken } = await (isTwoFactor
      ? api().authentication.checkVerificationCode2FA(requestId, pin)
      : api().authentication.checkVerificationCode(identity, requestId, pin));
    logger.devInfo('checkVerificationCode', { requestId, success });
    if (status === 'Expired') {
      logger.error(new Error(EXPIRED), 'SmsVerification', 'fatal');
      // The spread comes first, so the `success` of the reply replaces the one in `conflict`.
      return { ...conflict, success };
    }
    if (!isTwoFactor || !refreshToken) return { success };
    // A sign-in that has been left signs nobody in.
    if (!isCurrent()) return { success: false };
    // The result is left aside on purpose of the return value: a right code stays right even if
    // this sign-in fails. `refresh` ends the running session itself, so `isCurrent` has to be
    // asked before it.
    await refresh(refreshToken);
    return { success };
  });

export const sendVerificationSms = (requestId: string): Promise<ServiceResult> =>
  withErrorKind('sendVerificationSms', async () => {
    const success = await api().authentication.sendVerificationsCode(await getIdentity(), requestId);
    logger.devInfo('sendVerificationSms', { requestId, success });
    return { success };
  });
