/*
 * Takes a new customer from the proposal through the login form to the personal details, then back
 * and forward again, and counts the logins the demo backend has received. The count comes last, so
 * it covers both the double press and the second way through.
 */
import type { Page } from '@playwright/test';
import { inView } from './inView';
import { openStep } from './screens/onboarding';
import { expect, test } from './test';

/**
 * Takes the last match, as more than one button in view can have the same name.
 */
const button = (page: Page, name: string) => inView(page.getByRole('button', { name, exact: true })).last();

test('makes the login of a new customer once, and leads past it on the way back', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await openStep(page, 'QuestionStart');
  await button(page, 'Seuraava').waitFor();
  await page.evaluate(() => (window.testApp!.questionStore.tupasDone = true));
  await openStep(page, 'QuestionInvestmentProposal');
  await button(page, 'Vaikuttaa hyvältä').click();

  await inView(page.getByRole('textbox', { name: 'Sähköposti' })).fill('ilona@uusi.example');
  await inView(page.getByLabel('Salasana', { exact: true })).fill('uusi-salasana');
  // all() does not wait for elements, so it relies on the form being there, which the two fills
  // before it have made sure of.
  for (const consent of await inView(page.getByRole('switch')).all()) await consent.click();
  await button(page, 'Seuraava').dblclick();
  const form = inView(page.getByRole('heading', { name: 'Tarkista että tietosi' }));
  await form.waitFor();

  // Back skips the login form and lands on the proposal, and from there the way leads straight to
  // the details.
  await button(page, 'Takaisin').click();
  await button(page, 'Vaikuttaa hyvältä').click();
  await form.waitFor();
  const logins = backend.received.filter(({ request }) => request.includes('/newlogin/'));
  expect(logins).toHaveLength(1);
});
