import { expect, type Locator, type Page } from '@playwright/test';
import { inView } from './inView';

const MOST_TRIES = 6;

/**
 * How many presses of Tab lie between the focus and a control; fewer than none where it lies behind.
 * Whoever has just left a screen has no focus yet, and must press once to get one.
 */
const stopsTo = (control: Locator) =>
  control.evaluate((element) => {
    const controls = document.querySelectorAll<HTMLElement>('a, button, input, textarea, [tabindex]');
    const stops = Array.from(controls).filter(
      (stop) =>
        stop.tabIndex >= 0 &&
        !stop.matches(':disabled') &&
        stop.checkVisibility({ visibilityProperty: true }),
    );
    const focus = stops.findIndex((stop) => stop === document.activeElement);
    return focus < 0 ? 1 : stops.findIndex((stop) => stop === element) - focus;
  });

/** What lies over the middle of a control hides it, a bar at the bottom for example. */
const isUncovered = (control: Locator) =>
  control.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/** Moves the focus to a control as somebody without a pointer does. */
export async function tabTo(page: Page, control: Locator) {
  await control.waitFor();
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    const stops = await stopsTo(control);
    if (!stops) break;
    // Held all the while: each press with a Shift of its own would let go of it under the others.
    if (stops < 0) await page.keyboard.down('Shift');
    await Promise.all(Array.from({ length: Math.abs(stops) }, () => page.keyboard.press('Tab')));
    if (stops < 0) await page.keyboard.up('Shift');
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
