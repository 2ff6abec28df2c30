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

type CredentialChange = Partial<Pick<Credentials, 'email' | 'password'>>;

/**
 * For a change of the password or the user name, whose answer may come late: call it before, and what it gives
 * afterwards. The next biometric sign-in then has the new one, unless somebody else's credentials are kept by then.
 * Where none are, as in a browser, nothing is.
 */
export async function storedCredentialsOfNow() {
  const { email: owner } = await getCredentials();
  return async (change: CredentialChange) => {
    const { email, password, ...stored } = await getCredentials();
    if (!email || !password || email !== owner || isWeb) return;
    try {
      await setCredentials({ ...stored, email, password, ...change });
    } catch (error) {
      // The change itself holds; the password has to be typed next time.
      logger.error(error, 'storedCredentialsOfNow');
    }
  };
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
