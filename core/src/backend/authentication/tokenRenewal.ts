import { api } from '@core/backend/api';
import { nowInSeconds } from '@core/helpers/dates';
import { UnauthorizedError } from '@core/http/errors';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult, succeeded } from '@core/http/serviceResult';
import { getIdentity, setIdentity } from '@core/storage/secureItems';
import { userStore } from '@core/stores/userStore';
import { type StoredIdentity, toIdentity } from './login';

const TEST_AGE_SECONDS = 1_000_000;

/** Spoils the stored identity, for trying out what happens then. */
async function invalidateIdentity() {
  const { accessToken, expiresOn = 0, customerId } = await getIdentity();
  const token = `${accessToken}asd`;
  await setIdentity(
    toIdentity({ token, refreshToken: token, expiresOn: expiresOn - TEST_AGE_SECONDS, customerId }),
  );
}

async function renew(refreshToken: string, old: StoredIdentity): Promise<ServiceResult<string>> {
  try {
    const renewed = await api().authentication.refreshAccessToken(refreshToken);
    if (!renewed.accessToken) return { success: false, error: ErrorCode.UNEXPECTED };
    // Somebody else may have signed in while the renewal was under way.
    if ((await getIdentity()).refreshToken !== refreshToken) return { success: false };
    // The reply may not name the customer: it is still the same person.
    await setIdentity({ ...renewed, customerId: old.customerId ?? renewed.customerId });
    return succeeded(renewed.accessToken);
  } catch (error) {
    if (error instanceof UnauthorizedError) {
      error.skipLogging = true;
      throw error;
    }
    return { success: false, error: handleErrors(error, 'refreshAccessToken', 'error', true) };
  }
}

/**
 * The renewal begun last. A late caller who still holds the tokens that it replaced gets the same result; both count,
 * since the back end may let the refresh token stand.
 */
let latest: { old: StoredIdentity; result: Promise<ServiceResult<string>> } | undefined;

function renewOnce(refreshToken: string, old: StoredIdentity) {
  if (latest?.old.refreshToken === refreshToken && latest.old.accessToken === old.accessToken) {
    return latest.result;
  }
  const result = renew(refreshToken, old);
  latest = { old, result };
  const allowAnother = () => {
    if (latest?.result === result) latest = undefined;
  };
  result.then(({ success }) => success || allowAnother(), allowAnother);
  return result;
}

/** Renews the access token when the stored one has expired. Calls that meet an expired token share one renewal. */
export async function refreshAccessToken(
  skipRenewal?: boolean,
  invalidateFirst?: boolean,
): Promise<ServiceResult<string>> {
  const isCurrent = userStore.watchSession();
  if (invalidateFirst) await invalidateIdentity();
  const identity = await getIdentity();
  // A refusal would end the session of whoever has signed in meanwhile.
  if (!isCurrent()) return { success: false };
  const { refreshToken, expiresOn } = identity;
  const isDue = !skipRenewal && Boolean(expiresOn) && nowInSeconds() > Number(expiresOn);
  return isDue && refreshToken ? renewOnce(refreshToken, identity) : { success: false };
}
