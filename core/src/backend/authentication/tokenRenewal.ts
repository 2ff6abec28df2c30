import { api } from '@core/backend/api';
import { nowInSeconds } from '@core/helpers/dates';
import { UnauthorizedError } from '@core/http/errors';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { getIdentity, setIdentity } from '@core/storage/secureItems';
import type { StoredIdentity } from './login';

const TEST_AGE_SECONDS = 1_000_000;

let pending: Promise<ServiceResult<string>> | null = null;

/** Spoils the stored identity, for trying out what happens then. */
async function invalidateIdentity() {
  const identity = await getIdentity();
  const spoilt = `${identity.accessToken}asd`;
  const expiresOn = (identity.expiresOn ?? 0) - TEST_AGE_SECONDS;
  await setIdentity({ ...identity, accessToken: spoilt, refreshToken: spoilt, expiresOn } as never);
}

async function renew(refreshToken: string, old: StoredIdentity): Promise<ServiceResult<string>> {
  try {
    const renewed = await api().authentication.refreshAccessToken(refreshToken);
    if (!renewed.accessToken) return { success: false, error: ErrorCode.UNEXPECTED };
    // Somebody else may have signed in while the renewal was under way.
    if ((await getIdentity()).refreshToken !== refreshToken) return { success: false };
    await setIdentity({ ...renewed, customerId: old.customerId ?? renewed.customerId });
    return { success: true, response: renewed.accessToken };
  } catch (error) {
    if (error instanceof UnauthorizedError) {
      error.skipLogging = true;
      throw error;
    }
    return { success: false, error: handleErrors(error, 'refreshAccessToken', 'error', true) };
  }
}

/**
 * Renews the access token when the stored one has expired. Calls that meet an expired token share one renewal:
 * its reply replaces the refresh token, so a second one with the old token would be refused.
 */
export async function refreshAccessToken(
  skipRenewal?: boolean,
  invalidateFirst?: boolean,
): Promise<ServiceResult<string>> {
  if (invalidateFirst) await invalidateIdentity();
  const identity = await getIdentity();
  const { refreshToken, expiresOn } = identity;
  if (skipRenewal || !refreshToken || !expiresOn || nowInSeconds() <= expiresOn) return { success: false };
  pending ??= renew(refreshToken, identity).finally(() => (pending = null));
  return pending;
}
