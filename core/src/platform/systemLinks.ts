import { Linking } from 'react-native';
import { isSafeAddress } from './safeAddress';

/** Hands telephone numbers, e-mail addresses and store pages to the phone. Where nothing opens them, nothing happens. */
export async function openSystemLink(address: string) {
  if (!isSafeAddress(address)) return;
  try {
    await Linking.openURL(address);
  } catch {
    // The phone has nothing for it.
  }
}
