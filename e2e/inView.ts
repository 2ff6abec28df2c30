import type { Locator, Page } from '@playwright/test';

/** The other tabs and the screens below lie hidden under the one in view. */
export const inView = (found: Locator) =>
  found.locator('xpath=self::*[not(ancestor::*[@aria-hidden="true"])]');

export const seen = (page: Page, text: string | RegExp) => inView(page.getByText(text));

export const button = (page: Page, name: string) => inView(page.getByRole('button', { name, exact: true }));
export const heading = (page: Page, name: string) => inView(page.getByRole('heading', { name }));
