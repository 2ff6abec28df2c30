import { test as base } from '@playwright/test';
import { startDemoBackend } from '../demo-backend/server';
import { APP_FOLDER } from './exportApp';
import { launchBrowser } from './launchBrowser';

type Demo = Awaited<ReturnType<typeof startDemoBackend>>;

interface Fixtures {
  /** Which build of the app the page opens. */
  appFolder: string;
  demo: Demo;
}

/** Each test gets a back end of its own, which it can tell to fail, to answer slowly or to answer 401. */
export const test = base.extend<Fixtures, { browser: Awaited<ReturnType<typeof launchBrowser>> }>({
  browser: [
    async ({}, provide) => {
      const browser = await launchBrowser();
      await provide(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  appFolder: [process.env.E2E_APP_FOLDER ?? APP_FOLDER, { option: true }],
  demo: async ({ appFolder }, provide) => {
    const demo = await startDemoBackend({ appFolder });
    await provide(demo);
    await demo.stop();
  },
  baseURL: async ({ demo }, provide) => provide(demo.address),
});

export { expect } from '@playwright/test';
export { openRoute } from './openRoute';
export { signIn } from './signIn';
