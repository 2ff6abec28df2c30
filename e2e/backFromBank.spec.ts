/*
 * Follows the forgotten-password link to the bank's page in a second window, and expects the first
 * window to show the password change.
 */
import { expect, test } from './test';

test("leads from the bank's page to the window in which the app waits", async ({ page, context }) => {
  await page.goto('/');
  // Listens before the click, or the new window could open unnoticed.
  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Unohditko' }).click();
  await (await opened).getByRole('link', { name: 'aino@kovra.example' }).click();
  await expect(page.getByRole('heading', { name: 'Vaihda salasana' })).toBeVisible();
});
