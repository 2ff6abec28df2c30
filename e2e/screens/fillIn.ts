import type { Page } from '@playwright/test';
import { inView } from '../inView';

/** Writes into every empty field but that of a code, which would lead on. Tells whether there was any. */
export async function fillIn(page: Page) {
  const fields = inView(page.locator('input, textarea').and(page.locator(':visible')));
  let hasFilled = false;
  for (const field of await fields.all()) {
    const isCode = (await field.getAttribute('autocomplete')) === 'one-time-code';
    if (isCode || !(await field.isEditable()) || (await field.inputValue())) continue;
    await field.fill('12');
    hasFilled = true;
  }
  return hasFilled;
}
