import { expect, type Page } from '@playwright/test';
import type { Backend } from '../demo-backend/backend';
import { inView } from './inView';

export const codeField = (page: Page) => inView(page.locator('input[maxlength="4"]'));

/** The code is still on its way when its field comes. Each is given once, so that nobody enters a former one. */
export async function receiveCode(page: Page, { smsCodes }: Backend) {
  await codeField(page).waitFor();
  await expect.poll(() => smsCodes.lastCode).not.toBe('');
  const code = smsCodes.lastCode;
  smsCodes.lastCode = '';
  return code;
}

export const enterCode = async (page: Page, backend: Backend) =>
  codeField(page).fill(await receiveCode(page, backend));

/** Leaves the field empty again for the right code, which is given back. */
export async function enterWrongCode(page: Page, backend: Backend) {
  const right = await receiveCode(page, backend);
  await codeField(page).fill(right === '1111' ? '2222' : '1111');
  await expect(inView(page.getByText('Väärä koodi'))).toBeVisible();
  await expect(codeField(page)).toHaveValue('');
  return right;
}
