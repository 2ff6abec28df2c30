import bundledChromium from '@sparticuz/chromium';
import { chromium, type Page, test as base } from '@playwright/test';
import { PASSWORD } from '../demo-backend/accounts';
import { startDemoBackend } from '../demo-backend/server';
import { APP_FOLDER } from './exportApp';

type Demo = Awaited<ReturnType<typeof startDemoBackend>>;

/** An installed Chrome where there is one; on a bare Linux machine the one that ships inside a package. */
async function launchBrowser() {
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome' });
  return chromium.launch({ executablePath: await bundledChromium.executablePath(), args: ['--no-sandbox'] });
}

/** Each test gets a back end of its own, which it can tell to fail, to answer slowly or to answer 401. */
export const test = base.extend<{ demo: Demo }, { browser: Awaited<ReturnType<typeof launchBrowser>> }>({
  browser: [
    async ({}, use) => {
      const browser = await launchBrowser();
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  demo: async ({}, use) => {
    const demo = await startDemoBackend({ appFolder: process.env.E2E_APP_FOLDER ?? APP_FOLDER });
    await use(demo);
    await demo.stop();
  },
  baseURL: async ({ demo }, use) => use(demo.address),
});

/** Fills in the sign-in form, whichever language it is in. */
export async function signIn(page: Page, email: string, password = PASSWORD) {
  const fields = page.locator('input:visible');
  await fields.nth(0).fill(email);
  await fields.nth(1).fill(password);
  await page.getByRole('button', { name: /^(Kirjaudu|Logga in)$/ }).click();
}

export { expect } from '@playwright/test';
