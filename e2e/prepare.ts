import { APP_FOLDER, exportApp, IPHONE_APP_FOLDER } from './exportApp';
import { unpackBrowser } from './launchBrowser';

/** What all tests share, done once before the first one starts. */
export default function prepare() {
  unpackBrowser();
  if (process.env.E2E_REUSE_APP) return;
  exportApp(APP_FOLDER);
  exportApp(IPHONE_APP_FOLDER, { EXPO_PUBLIC_PREVIEW_PLATFORM: 'ios' });
}
