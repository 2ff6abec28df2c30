import type { Locator, Page } from '@playwright/test';

/** The other tabs and the screens below lie hidden under the one in view. */
export const inView = (found: Locator) =>
  found.locator('xpath=self::*[not(ancestor::*[@aria-hidden="true"])]');

export const seen = (page: Page, text: string | RegExp) => inView(page.getByText(text));
