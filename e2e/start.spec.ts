/*
 * Checks what the app shows when it starts: sign-in, the greeting, a maintenance break, an update
 * notice or an error view. Apart from the two plain cases, each test sets rules for the demo back
 * end before the page loads, because the replies in question are fetched at the start. A rule
 * answers matching requests with a status or body of its own.
 */
import { expect, test } from './test';

const maintenance = {
  ongoing: true,
  header: 'Huoltokatko',
  headerSe: 'Serviceavbrott',
  paragraph: 'Palaamme pian.',
  paragraphSe: 'Vi är snart tillbaka.',
};

test('opens at sign-in, in either language', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Kirjaudu', exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Svenska' }).click();
  await expect(page.getByRole('button', { name: 'Logga in', exact: true })).toBeVisible();

  // The choice of language has to outlast a reload, not just the current page.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Logga in', exact: true })).toBeVisible();
});

test('greets whoever goes back from sign-in', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Takaisin' }).click();
  await expect(page.getByText('Sovellusversio 1.60.5').locator('visible=true')).toBeVisible();
  await page.getByRole('button', { name: 'Kirjaudu sisään' }).click();
  await expect(page.getByRole('button', { name: 'Kirjaudu', exact: true })).toBeVisible();
});

test('opens at sign-in while the back end is down', async ({ page, demo }) => {
  // Matches every API address, so the start itself meets the failure as well as the sign-in.
  demo.backend.misbehaviour.rules = [{ match: '/api/', status: 503 }];
  await page.goto('/');
  await page.getByLabel('Sähköposti').fill('aino@kovra.example');
  await page.getByLabel('Salasana').first().fill('kovra-2026');
  await page.getByRole('button', { name: 'Kirjaudu', exact: true }).click();
  await expect(page.getByRole('alert')).toBeVisible();
});

test('shows a maintenance break in place of the app, in both languages', async ({ page, demo }) => {
  demo.backend.misbehaviour.rules = [{ match: 'AppStatus', body: maintenance }];
  await page.goto('/');
  await expect(page.getByText('Palaamme pian.')).toBeVisible();
  await page.getByRole('button', { name: 'Svenska' }).click();
  await expect(page.getByText('Vi är snart tillbaka.')).toBeVisible();
  // The sign-in form must be absent, not merely covered.
  await expect(page.getByLabel('E-post')).toHaveCount(0);
});

test('offers an optional update and insists on a forced one', async ({ page, demo }) => {
  // The app is at 1.60.5, as the greeting shows. That satisfies the required version, and 1.61.0
  // is merely newer, so the notice can be closed.
  const newer = { currentVersion: '1.61.0', requiredVersion: '1.60.5' };
  demo.backend.misbehaviour.rules = [{ match: '/Version', body: newer }];
  await page.goto('/');
  await page.getByRole('button', { name: 'Sulje' }).click();
  await expect(page.getByText('Uusi versio sovelluksesta!')).toHaveCount(0);

  // Now 1.60.5 is below the required 1.61.0, and the notice has no button to close it. The reload
  // makes the app ask again.
  demo.backend.misbehaviour.rules = [{ match: '/Version', body: { ...newer, requiredVersion: '1.61.0' } }];
  await page.reload();
  await expect(page.getByText('Sovellus on päivitettävä.', { exact: false })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sulje' })).toHaveCount(0);
});

test('survives a view that fails to draw', async ({ page, demo }) => {
  // An object stands where the view expects text to draw, so the reply arrives properly and the
  // failure comes in drawing it.
  const unreadable = { ...maintenance, header: { text: 'no text' } };
  // Limited to one reply, so that a later request gets the usual answer and the retry can succeed.
  demo.backend.misbehaviour.rules = [{ match: 'AppStatus', body: unreadable, times: 1 }];
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Yritä uudelleen' });
  await retry.waitFor();
  // Repeats the block until it passes, as one press of the button may come too early to help. The
  // short time limits inside keep a single round from using up the whole test.
  await expect(async () => {
    // The button may vanish between the look and the click. That click then fails quickly and the
    // next round starts over.
    if (await retry.isVisible()) await retry.click({ timeout: 500 });
    await expect(page.getByRole('button', { name: 'Kirjaudu', exact: true })).toBeVisible({ timeout: 1000 });
  }).toPass();
});
