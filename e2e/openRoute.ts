import type { Page } from '@playwright/test';
import type {} from '../src/testApp';

type Navigate = NonNullable<Window['testApp']>['navigate'];

/** Opens a screen by name, as the app does, once its tab is there. Sign in first. */
export async function openRoute(page: Page, ...route: Parameters<Navigate>) {
  await page.waitForFunction((name) => window.testApp?.registeredRoutes().includes(name), route[0]);
  await page.evaluate((to) => window.testApp?.navigate(...to), route);
}
