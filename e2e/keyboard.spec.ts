/*
 * Browser tests of what the keyboard does to two controls: the switch that reveals a password, and
 * a slider in the calculator. Both read the attributes that browsers and screen readers rely on.
 */
import { inView, seen } from './inView';
import { openRoute } from './openRoute';
import { expect, signIn, test } from './test';

test('Space presses the eye of a password, and browsers know what the field is for', async ({ page }) => {
  await page.goto('/');
  const password = page.getByLabel('Salasana', { exact: true });
  await expect(password).toHaveAttribute('autocomplete', 'current-password');
  // Focused without a click, so that the key presses alone change the field: Space reveals the
  // password and Enter hides it again.
  await page.getByRole('switch', { name: 'Näytä merkit' }).focus();
  await page.keyboard.press('Space');
  await expect(password).not.toHaveAttribute('type', 'password');
  await page.keyboard.press('Enter');
  await expect(password).toHaveAttribute('type', 'password');
});

test('arrow keys move a slider and not the page, and it tells the amount in euros', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'Calculator');
  const slider = inView(page.getByRole('slider')).first();
  await slider.focus();
  // The box is measured from the edge of the window, so a page that scrolled under the key presses
  // would change it.
  const before = await slider.boundingBox();
  const amount = await slider.getAttribute('aria-valuetext');
  await expect(seen(page, amount!)).not.toHaveCount(0);
  await page.keyboard.press('ArrowDown');
  await expect(slider).not.toHaveAttribute('aria-valuetext', amount!);
  await page.keyboard.press('PageDown');
  expect(await slider.boundingBox()).toEqual(before);
});
