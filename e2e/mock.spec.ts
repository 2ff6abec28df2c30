/*
 * Signs in with the Mock environment stored before the page loads, and expects a market value
 * although the server answers everything under /api/ with 503.
 */
import { expect, signIn, test } from './test';

test('runs without a back end in the mock configuration', async ({ page, demo }) => {
  demo.backend.misbehaviour.rules = [{ match: '/api/', status: 503 }];
  await page.addInitScript(() => localStorage.setItem('configStore', '{"environment":"Mock"}'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Kirjaudu', exact: true }).waitFor();
  await signIn(page, 'aino@kovra.example', 'mock-password');
  await expect(page.getByRole('button', { name: 'Markkina-arvo' })).toContainText('€');
});
