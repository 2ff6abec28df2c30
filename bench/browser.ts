import type { Browser, Page } from '@playwright/test';
import { startDemoBackend } from '../demo-backend/server';
import { launchBrowser } from '../e2e/launchBrowser';
import { signIn } from '../e2e/signIn';

const PHONE = { width: 360, height: 740 };
const LARGEST_CUSTOMER = 'wilhelmina@kovra.example';
/** The other tabs are drawn half a second after the home tab. */
const TABS_DRAWN_MS = 1500;

export type Demo = Awaited<ReturnType<typeof startDemoBackend>>;

/** Opens a page that nothing has been cached for, on a back end of its own. */
export async function withPage<Result>(
  appFolder: string,
  measure: (page: Page, demo: Demo, browser: Browser) => Promise<Result>,
): Promise<Result> {
  const demo = await startDemoBackend({ appFolder });
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: PHONE, locale: 'fi-FI', timezoneId: 'Europe/Helsinki' });
  try {
    return await measure(page, demo, browser);
  } finally {
    await browser.close();
    await demo.stop();
  }
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)];
}

/** The moment at which all of these texts can be seen, in milliseconds since 1970; to the frame. */
export async function whenSeen(page: Page, ...texts: string[]): Promise<number> {
  const seen = await page.waitForFunction(
    (awaited) => awaited.every((text) => document.body?.innerText.includes(text)) && Date.now(),
    texts,
  );
  return Number(await seen.jsonValue());
}

/** Ends once nothing is left to draw but what is measured. */
export async function signInLargestCustomer(page: Page, demo: Demo) {
  await page.goto(demo.address);
  await signIn(page, LARGEST_CUSTOMER);
  await whenSeen(page, 'TUOTTO');
  await page.waitForTimeout(TABS_DRAWN_MS);
}
