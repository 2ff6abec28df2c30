import type { Page } from '@playwright/test';
import type { RouteName } from '@core/navigation/routeParams';
import type { Backend } from '../demo-backend/backend';
import { openRoute } from './openRoute';
import { expect, signIn } from './test';

/** No button leads to the investing flows. */
export async function begin(page: Page, route: RouteName, state: object = {}, customer = 'aino') {
  await page.goto('/');
  await signIn(page, `${customer}@kovra.example`);
  await openRoute(page, 'Portfolio');
  await page.evaluate((given) => Object.assign(window.testApp!.appStore, given), state);
  await openRoute(page, route);
}

/** How many requests have come that begin so: "POST /FundOrders". */
export const requestsTo = ({ received }: Backend, start: string) =>
  received.filter(({ request }) => request.startsWith(start)).length;

/** Nothing of a flow may stay in the way. */
export async function visitEveryTab(page: Page) {
  for (const name of ['Etusivu', 'Omistukset', 'Raportit', 'Omat tiedot', 'Omistukset']) {
    const tab = page.getByRole('tab', { name });
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
}
