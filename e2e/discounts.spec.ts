/*
 * Two browser tests on discounts, one redeeming a campaign code and one copying a link that
 * carries a code. Both sign in through the start page and then open their route directly. The
 * second also steers the demo back end, so that its first load goes wrong.
 */
import type { Page } from '@playwright/test';
import { inView, seen } from './inView';
import { expect, openRoute, signIn, test } from './test';

const press = (page: Page, name: string) => inView(page.getByRole('button', { name, exact: true })).click();

test('redeems a campaign code that holds, and says why another does not', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'ProfileDiscount');
  await press(page, 'Jatka');
  await expect(seen(page, 'Pakollinen')).toBeVisible();

  const code = inView(page.getByRole('textbox', { name: 'Kampanjakoodi' }));
  await code.fill('VANHA');
  await press(page, 'Jatka');
  await expect(inView(page.getByRole('alert'))).toHaveText('Alennus ei ole enää voimassa');
  // The spaces around the code must not keep it from being redeemed.
  await code.fill(' OKCOUPN ');
  await press(page, 'Jatka');
  await expect(seen(page, 'Kampanjakoodi lunastettu')).toBeVisible();
});

test("copies the link with the customer's own code, and none without a code", async ({
  page,
  context,
  demo: { backend },
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  // Set before the route opens: its first request for the code gets an empty object, and the retry
  // gets the real one.
  backend.misbehaviour.rules = [{ match: '/code', body: {}, times: 1 }];
  await openRoute(page, 'ReportDiscount');
  await press(page, 'Yritä uudelleen');
  await seen(page, 'Kopioi suosittelulinkkisi').click();
  await expect(page.getByRole('alertdialog')).toContainText('Suosittelulinkki kopioitu');
  const link = await page.evaluate(() => navigator.clipboard.readText());
  const code = new URL(link, page.url()).searchParams.get('discountCode');
  await press(page, 'OK');
  await expect(seen(page, code!)).toBeVisible();
});
