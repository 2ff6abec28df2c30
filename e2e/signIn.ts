import type { Page } from '@playwright/test';
import { PASSWORD } from '../demo-backend/accounts';

/** Fills in the sign-in form, whichever language it is in. */
export async function signIn(page: Page, email: string, password = PASSWORD) {
  const fields = page.locator('input:visible');
  await fields.nth(0).fill(email);
  await fields.nth(1).fill(password);
  await page.getByRole('button', { name: /^(Kirjaudu|Logga in)$/ }).click();
}
