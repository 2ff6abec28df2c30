import { APP_FOLDER, exportApp } from './exportApp';
import { unpackBrowser } from './launchBrowser';

/** What all tests share, done once before the first one starts. */
export default async function prepare() {
  await unpackBrowser();
  if (!process.env.E2E_REUSE_APP) exportApp(APP_FOLDER);
}
