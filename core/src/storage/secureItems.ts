import type { Credentials, Identity, StoredIdentity } from '@core/backend/authentication/login';
import { logger } from '@core/logger';
import { isWeb } from '@core/platform/platformFlags';
import { secureStorage } from '@core/platform/secureStorage';

const IDENTITY = 'identity';
const CREDENTIALS = 'credentials';
const ONBOARDING_PROCESS = 'onboardingProcessIdentity';

/** An absent or unreadable item reads as an empty record. */
export async function getSecureObject<Value>(key: string): Promise<Value> {
  try {
    const text = await secureStorage.get(key);
    return (text && JSON.parse(text)) || ({} as Value);
  } catch (error) {
    logger.error(error, 'getSecureObject');
    return {} as Value;
  }
}

export const setSecureObject = (key: string, value: unknown) => secureStorage.set(key, JSON.stringify(value));
export const removeSecureObject = (key: string) => secureStorage.remove(key);

export const getIdentity = () => getSecureObject<StoredIdentity>(IDENTITY);
export const setIdentity = (identity: Identity) => setSecureObject(IDENTITY, identity);
export const removeIdentity = () => removeSecureObject(IDENTITY);

export const getCredentials = () => getSecureObject<Partial<Credentials>>(CREDENTIALS);
export const setCredentials = (credentials: Credentials) => setSecureObject(CREDENTIALS, credentials);

/**
 * After a changed password or user name: the next biometric sign-in needs the new one. Where none is kept, as in a
 * browser, nothing is.
 */
export async function replaceStoredCredentials(change: Partial<Pick<Credentials, 'email' | 'password'>>) {
  const stored = await getCredentials();
  if (!stored.email || !stored.password || isWeb) return;
  try {
    await setCredentials({ ...stored, email: stored.email, password: stored.password, ...change });
  } catch (error) {
    // The change itself holds; the password has to be typed next time.
    logger.error(error, 'replaceStoredCredentials');
  }
}

export const getOnboardingProcessIdentity = () => getSecureObject<string | object>(ONBOARDING_PROCESS);
/** For addresses; empty before an onboarding has begun. */
export async function getOnboardingProcessId(): Promise<string> {
  const processId = await getOnboardingProcessIdentity();
  return typeof processId === 'string' ? processId : '';
}
export const setOnboardingProcessIdentity = (processId: string) =>
  setSecureObject(ONBOARDING_PROCESS, processId);

export async function clearSecureStore() {
  for (const key of [IDENTITY, CREDENTIALS, ONBOARDING_PROCESS]) await removeSecureObject(key);
}
