import * as WebBrowser from 'expo-web-browser';
import { reportUncovered } from './covers';
import { isSafeAddress } from './safeAddress';

/**
 * Opens a page over the app. Resolves once it is closed, with "cancel" when the user closed it.
 * Never log the address: document links carry a token.
 */
export async function openInAppBrowser(address: string, _windowName?: string): Promise<string> {
  if (!isSafeAddress(address)) return 'refused';
  const opened = WebBrowser.openBrowserAsync(address, { showInRecents: true });
  const result = await opened.finally(reportUncovered);
  return result.type;
}

/** Fails where there is none to dismiss, which is no loss. */
export async function dismissInAppBrowser() {
  try {
    await WebBrowser.dismissBrowser();
  } catch {
    // Closed already.
  }
}
