/*
 * Runs the markers and the secure items against storage, from an empty phone through writing and
 * clearing. It also checks whose credentials a late change may replace.
 */
import { keyValueStorage } from '@core/platform/keyValueStorage';
import { secureStorage } from '@core/platform/secureStorage';
import { clearStorage, getLoggedIn, getVisitCount, setLoggedIn, setVisitCount } from './markers';
import { getCredentials, getIdentity, setCredentials, storedCredentialsOfNow } from './secureItems';

// Just the storage module is the web one. isWeb must still be false here, or
// storedCredentialsOfNow would write nothing.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

test('a phone without items, and with items again cleared', async () => {
  const isFresh = async () => {
    expect([await getVisitCount(), await getLoggedIn()]).toEqual([1, false]);
    expect([await getIdentity(), await getCredentials()]).toEqual([{}, {}]);
  };
  await isFresh();
  // A count of 0 differs from the 1 that an absent count reads as.
  await Promise.all([setVisitCount(0), setLoggedIn(), setCredentials({ email: 'a', password: 'b' })]);
  expect([await getVisitCount(), await getLoggedIn()]).toEqual([0, true]);
  expect(await getCredentials()).toEqual({ email: 'a', password: 'b' });
  await clearStorage();
  await isFresh();
});

test('changed credentials are kept only where those of the same person were', async () => {
  await storedCredentialsOfNow().then((replaceStored) => replaceStored({ email: 'new' }));
  expect(await getCredentials()).toEqual({});
  await setCredentials({ email: 'a', password: 'b' });
  await storedCredentialsOfNow().then((replaceStored) => replaceStored({ email: 'new' }));
  // Remembers 'new' as the owner; the same function is called twice below.
  const replaceStored = await storedCredentialsOfNow();
  await replaceStored({ password: 'changed' });
  expect(await getCredentials()).toEqual({ email: 'new', password: 'changed' });

  // The kept email is now 'another', which is not the remembered owner, so the late change is
  // dropped.
  await setCredentials({ email: 'another', password: 'own' });
  await replaceStored({ password: 'changed again' });
  expect(await getCredentials()).toEqual({ email: 'another', password: 'own' });
});

test('an unreadable secure item counts as absent, a marker by its presence', async () => {
  await secureStorage.set('identity', 'no JSON');
  // The text says false, yet the marker is set, since isSet just compares with null.
  await keyValueStorage.set('loggedIn', 'false');
  expect([await getIdentity(), await getLoggedIn()]).toEqual([{}, true]);
});
