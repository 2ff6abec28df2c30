import { isSafeAddress } from './safeAddress';

/** A window of its own, without a handle back to the app. */
export async function openInAppBrowser(address: string, windowName = '_blank'): Promise<string> {
  if (!isSafeAddress(address)) return 'refused';
  window.open(address, windowName, 'noopener,noreferrer');
  return 'opened';
}

export const dismissInAppBrowser = async () => undefined;
