import type { Page } from '@playwright/test';
import { signIn } from './test';

export async function openDashboard(page: Page, email: string) {
  await page.goto('/');
  await signIn(page, email);
  // Who may act for others chooses whom to open by default.
  if (email.startsWith('mikael')) await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  await page.getByRole('tab').nth(2).click();
}

/** As from the portfolio tab, while the screen in view stays open. Ends once the customer is in view. */
export async function switchTo(page: Page, id: string) {
  await page.evaluate((customer) => void window.testApp!.appStore.changeCustomer(customer), { id, name: '' });
  await page.waitForFunction((next) => window.testApp!.appStore.customerId === Number(next), id);
}
