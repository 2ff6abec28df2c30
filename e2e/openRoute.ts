import type { Page } from '@playwright/test';
import type { RouteName } from '@core/navigation/routeParams';
import type {} from '../src/testApp';

/** Opens a screen by name, as the app does, once its tab is there. Sign in first. */
export async function openRoute(page: Page, name: RouteName, params?: object) {
  await page.waitForFunction((route) => window.testApp?.registeredRoutes().includes(route), name);
  await page.evaluate(
    ([route, given]) => {
      const open = window.testApp?.navigate as (name: string, params?: object) => void;
      open(route, given);
    },
    [name, params] as const,
  );
}
