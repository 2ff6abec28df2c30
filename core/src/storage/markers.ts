import { keyValueStorage } from '@core/platform/keyValueStorage';
import { clearSecureStore } from './secureItems';

/** A yes-or-no item: it counts as set when it exists, whatever its text. */
const marker = (key: string, text = 'true') => ({
  isSet: async () => (await keyValueStorage.get(key)) !== null,
  set: () => keyValueStorage.set(key, text),
  remove: () => keyValueStorage.remove(key),
});

const loggedIn = marker('loggedIn');
export const getLoggedIn = loggedIn.isSet;
export const setLoggedIn = loggedIn.set;
export const removeLoggedIn = loggedIn.remove;

const localSignedIn = marker('localSignedIn');
export const isLocalSignedIn = localSignedIn.isSet;
export const setLocalSignedIn = localSignedIn.set;
export const removeLocalSignedIn = localSignedIn.remove;

/** The user has turned biometric sign-in on. */
const localAuthentication = marker('localAuthentication', 'enabled');
export const getLocalAuthentication = localAuthentication.isSet;
export const setLocalAuthentication = localAuthentication.set;
export const removeLocalAuthentication = localAuthentication.remove;

/** Biometric sign-in has been set up once on this phone. */
const firstSignInDone = marker('firstSignInDone');
export const getFirstSignInDone = firstSignInDone.isSet;
export const setFirstSignInDone = firstSignInDone.set;
export const removeFirstSignInDone = firstSignInDone.remove;

const fellowNoticeDismissed = marker('fellowNoticeDismissed');
export const isFellowNoticeDismissed = fellowNoticeDismissed.isSet;
export const setFellowNoticeDismissed = fellowNoticeDismissed.set;

const VISIT_COUNT = 'visitCountNew';

export async function getVisitCount(): Promise<number> {
  const text = await keyValueStorage.get(VISIT_COUNT);
  return text === null ? 1 : Number(text);
}

export const setVisitCount = (count: number) => setInsecureObject(VISIT_COUNT, count);

const PUSH_TOKEN = 'pushNotificationsToken';
export const getPushNotificationToken = async () => (await keyValueStorage.get(PUSH_TOKEN)) ?? '';
export const setPushNotificationToken = (token: string) => keyValueStorage.set(PUSH_TOKEN, token);

export async function getInsecureObject<Value>(key: string): Promise<Value | undefined> {
  const text = await keyValueStorage.get(key);
  return text ? JSON.parse(text) : undefined;
}

export const setInsecureObject = (key: string, value: unknown) =>
  keyValueStorage.set(key, JSON.stringify(value));

/** For the developer tools: forgets everything, and says nothing when it cannot. */
export async function clearStorage() {
  try {
    await keyValueStorage.clear();
    await clearSecureStore();
  } catch {
    // The tools show what is left.
  }
}
