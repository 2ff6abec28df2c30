import * as SecureStore from 'expo-secure-store';

/** Tokens and passwords belong to this phone, not to the next one that gets its backup. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

const written = new Set<string>();

/** Texts kept encrypted on the phone. */
export const secureStorage = {
  get: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),

  async set(key: string, text: string): Promise<void> {
    // iOS leaves an item that exists as open as an earlier version of the app made it.
    if (!written.has(key)) await SecureStore.deleteItemAsync(key);
    written.add(key);
    await SecureStore.setItemAsync(key, text, options);
  },

  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
