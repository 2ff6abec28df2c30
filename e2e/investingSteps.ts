import type { Page } from '@playwright/test';
import type { RouteName } from '@core/navigation/routeParams';
import type { Backend } from '../demo-backend/backend';
import { inView } from './inView';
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

export const codeField = (page: Page) => inView(page.locator('input[maxlength="4"]'));

export async function sentCode(page: Page, { smsCodes }: Backend) {
  await codeField(page).waitFor();
  await expect.poll(() => smsCodes.lastCode).not.toBe('');
  return smsCodes.lastCode;
}

export const enterCode = async (page: Page, backend: Backend) =>
  codeField(page).fill(await sentCode(page, backend));

/** Leaves the field empty again for the next try. */
export async function enterWrongCode(page: Page, backend: Backend) {
  const right = await sentCode(page, backend);
  await codeField(page).fill(right === '1111' ? '2222' : '1111');
  await expect(inView(page.getByText('Väärä koodi'))).toBeVisible();
  await expect(codeField(page)).toHaveValue('');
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
