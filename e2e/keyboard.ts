import { expect, type Locator, type Page } from '@playwright/test';
import { inView } from './inView';

const MOST_STOPS = 50;

const hasFocus = (control: Locator) => control.evaluate((element) => element === document.activeElement);

/** What lies over the middle of a control hides it, a bar at the bottom for example. */
const isUncovered = (control: Locator) =>
  control.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/** Moves the focus to a control as somebody without a pointer does. */
export async function tabTo(page: Page, control: Locator) {
  await control.waitFor();
  for (let stops = 0; stops < MOST_STOPS && !(await hasFocus(control)); stops += 1) {
    await page.keyboard.press('Tab');
  }
  await expect(control).toBeFocused();
  expect(await isUncovered(control)).toBe(true);
}

/** Presses whatever carries the text, by keyboard alone. */
export async function pressKey(page: Page, text: string | RegExp, key = 'Enter') {
  const control = inView(page.locator('[tabindex="0"], button, input')).filter({ hasText: text });
  await tabTo(page, control.last());
  await page.keyboard.press(key);
}
