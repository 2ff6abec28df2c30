import { Linking } from 'react-native';
import { isSafeAddress } from './safeAddress';

/** Where the phone has nothing for an address, nothing happens. */
const open = (address: string) => Linking.openURL(address).catch(() => undefined);

/** Hands telephone numbers, e-mail addresses and web pages to the phone. */
export async function openSystemLink(address: string) {
  if (isSafeAddress(address)) await open(address);
}

/** The page comes from the settings, so it may have a scheme of the store's own. */
export async function openStorePage(address: string) {
  await open(address);
}
