/*
 * Checks the calls that secureStorage makes to a mocked store, recorded in one list so that their
 * order counts too.
 */
import * as SecureStore from 'expo-secure-store';
import { secureStorage } from './secureStorage';

jest.mock('expo-secure-store', () => ({
  WHEN_UNLOCKED_THIS_DEVICE_ONLY: 'this phone, unlocked',
  deleteItemAsync: jest.fn(),
  setItemAsync: jest.fn(),
}));

test('an item stays on this phone, also one that an earlier version has written', async () => {
  const calls: unknown[][] = [];
  jest
    .mocked(SecureStore.deleteItemAsync)
    .mockImplementation(async (key) => void calls.push(['delete', key]));
  jest
    .mocked(SecureStore.setItemAsync)
    .mockImplementation(async (...call) => void calls.push(['set', ...call]));
  // The first write of a key deletes before it sets, the second only sets. The module remembers
  // written keys, so a test added here needs another key.
  await secureStorage.set('identity', 'a');
  await secureStorage.set('identity', 'b');

  const options = { keychainAccessible: 'this phone, unlocked' };
  expect(calls).toEqual([
    ['delete', 'identity'],
    ['set', 'identity', 'a', options],
    ['set', 'identity', 'b', options],
  ]);
});
