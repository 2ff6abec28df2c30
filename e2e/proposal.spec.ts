/*
 * Follows the proposal of a portfolio through three situations: somebody without a login, a new
 * customer who picks a risk level, and a customer who renews the contract. The first two go in
 * through openStep, the last one through signIn and openRoute. Where a reply is to fail, a rule
 * with times: 1 is set just before the step that asks for it, so that the retry button appears and
 * the next attempt succeeds.
 */
import type { Page } from '@playwright/test';
import { inView, seen } from './inView';
import { openStep } from './screens/onboarding';
import { expect, openRoute, signIn, test } from './test';

const press = (page: Page, name: string) => inView(page.getByRole('button', { name, exact: true })).click();

test('shows somebody new an example of a portfolio, and another one when they change its type', async ({
  page,
  demo: { backend },
}) => {
  backend.misbehaviour.rules = [{ match: '/preliminary', status: 500, times: 1 }];
  await page.goto('/');
  await openStep(page, 'QuestionPortfolioType');
  await press(page, 'Yritä uudelleen');
  await expect(inView(page.getByRole('radio', { name: /Vurovir-salkku/ }))).toBeChecked();

  await press(page, 'Salkkujen tarkempi vertailu');
  await expect(seen(page, 'Ominaisuudet riskitasolla 5')).toBeVisible();
  await press(page, 'Sulje vertailu');

  // Assigning the list replaces the rule from before, so just the next request for this address
  // fails.
  backend.misbehaviour.rules = [{ match: '/simple', status: 500, times: 1 }];
  await press(page, 'Seuraava');
  await press(page, 'Yritä uudelleen');
  await expect(seen(page, 'Vastuulliset osakkeet')).toBeVisible();

  await press(page, 'Vaihda salkkua');
  await inView(page.getByRole('radio', { name: /ETF-salkku/ })).click();
  await press(page, 'Seuraava');
  await expect(seen(page, 'Osakkeet')).toBeVisible();
  await expect(seen(page, 'Vastuulliset osakkeet')).toHaveCount(0);
});

test('lets a new customer choose the risk level, and the forecast and the facts follow', async ({ page }) => {
  await page.goto('/');
  // Set after the page has loaded, since a load starts with a new window, and before the step that
  // is opened with it.
  await page.evaluate(() => (window.testApp!.questionStore.tupasDone = true));
  await openStep(page, 'QuestionInvestmentProposal');
  await expect(seen(page, '4,50 %')).toBeVisible();
  // Without exact, the name would match any option that has a 7 somewhere in it.
  await inView(page.getByRole('radio', { name: '7', exact: true })).click();
  await expect(seen(page, '5,70 %')).toBeVisible();
  await expect(inView(page.getByRole('button', { name: 'Osakkeet 70 %' }))).toBeVisible();
  // \s also matches the no-break spaces of a formatted amount, and the anchors keep out longer
  // texts that contain it.
  await expect(seen(page, /^122\s409\s€$/)).toBeVisible();
});

test('shows a customer who renews the contract what is proposed beside what they have', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  // The sign-in loads the present strategy too.
  await page.getByRole('tab').first().waitFor();
  // The rule has to wait for the network to fall quiet. Otherwise the request of the sign-in could
  // use up the single failure, and the retry button would not come on the screen under test.
  await page.waitForLoadState('networkidle');
  backend.misbehaviour.rules = [{ match: '/currentstrategy', status: 500, times: 1 }];
  await openRoute(page, 'ContractRisk');
  await press(page, 'Yritä uudelleen');
  await expect(seen(page, 'Nykysalkku')).toBeVisible();
  await press(page, 'Jatka');
  await page.waitForFunction(() => window.testApp!.appStore.currentRoute === 'ContractConfirmDigi');
});
