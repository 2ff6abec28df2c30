/*
 * Drives the portfolio tab in a browser and compares its figures with those of the demo customers.
 * openPortfolio takes four of the tests from the start page to the tab; the one with two customers
 * walks there by itself, since a customer has to be picked between the sign-in and the tab. That
 * test also holds back and fails replies through demo.backend.misbehaviour, to put a late answer
 * behind a change of customer.
 */
import type { Page } from '@playwright/test';
import { formatCurrencyWithPrefix } from '@core/helpers/formatNumbers';
import { LARGE_CUSTOMER_ID } from '../demo-backend/customerKinds';
import { positionsOf } from '../demo-backend/data/portfolios';
import { switchCustomer } from './customerSwitch';
import { inView, seen } from './inView';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

/**
 * Expects a page that is not signed in yet. Index 1 is the second tab, as nth counts from zero.
 */
async function openPortfolio(page: Page, email: string) {
  await page.goto('/');
  await signIn(page, email);
  await page.getByRole('tab').nth(1).click();
}

test('changes the period, and leads to a class, a security and its document, and back', async ({ page }) => {
  await openPortfolio(page, 'aino@kovra.example');
  await expect(seen(page, '189 205,99 €')).toBeVisible();
  await seen(page, 'Tunnusluvut').click();
  await expect(seen(page, 'Volatiliteetti')).toBeVisible();

  // The label of the present period opens the list, and the next press picks another one. That the
  // old label is gone shows that the list has closed as well.
  await seen(page, '1 vuosi').click();
  await seen(page, '1 kuukausi').click();
  await expect(seen(page, '1 vuosi')).toHaveCount(0);

  await seen(page, '93 685,12 €').click();
  await seen(page, 'Kovra Eurooppa').click();
  await seen(page, 'Lisätiedot').click();
  // Left without await on purpose: a reply that came before the listener was there would be
  // missed, so the wait starts before the press and is awaited after it.
  const document = page
    .context()
    .waitForEvent('response', (reply) => reply.url().includes('/ReportDocuments/securities/'));
  await seen(page, 'PDF-RAPORTTI').click();
  expect((await document).status()).toBe(200);

  const back = inView(page.getByRole('button', { name: 'Takaisin' }));
  await back.click();
  await expect(seen(page, '17 814,11 €')).toBeVisible();
  await back.click();
  await expect(seen(page, '189 205,99 €')).toBeVisible();
});

test('never shows the figures of one customer under the name of another', async ({ page, demo }) => {
  const [ofMikael, ofOskar] = ['3 034 878,55 €', '1 782,15 €'];
  const settled = whenSettled(page);
  await page.goto('/');
  await signIn(page, 'mikael@kovra.example');
  // Which customer to open by default.
  await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  await page.getByRole('tab').nth(1).click();
  await expect(seen(page, ofMikael)).toBeVisible();

  // The refresh for customer 492967 stays unanswered until letGo, and the positions of customer
  // 700103 are answered with an error, so the second figure has to show without them.
  demo.backend.misbehaviour.rules = [
    { match: 'filter?customerId=492967', held: true },
    { match: 'positions/filter?customerId=700103', status: 500 },
  ];
  // The switch has to wait until this request is out, or there would be no late reply to test. The
  // dots in the pattern match the slash and the question mark.
  const lateFigures = page.waitForRequest(/positions.filter.customerId=492967/);
  await page.getByRole('button', { name: 'Uppdatera' }).click();
  await lateFigures;
  await switchCustomer(page, 'Mikael Strandholm', 'Oskar Strandholm', 1);
  await expect(seen(page, ofOskar)).toBeVisible();
  // The late reply lands when the second customer is already on screen. The same figure is checked
  // again after things have settled, as a mix-up would show only then.
  demo.backend.misbehaviour.letGo();
  await settled();
  await expect(seen(page, ofOskar)).toBeVisible();
  await expect(seen(page, ofMikael)).toHaveCount(0);
});

test('shows a large change whole on a narrow phone', async ({ page }) => {
  await openPortfolio(page, 'wilhelmina@kovra.example');
  await seen(page, '1 vuosi').click();
  await seen(page, 'Alusta asti').click();
  const { total } = positionsOf(LARGE_CUSTOMER_ID).marketValueChange;
  const change = seen(page, formatCurrencyWithPrefix(total));
  await expect(change).toBeVisible();
  // scrollWidth counts the text that is cut off and clientWidth does not: 130 pixels of text in a
  // box of 120 would give 10, and 0 means that the amount fits.
  expect(await change.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test('a class opened from the home tab takes the place of the one before, with its securities', async ({
  page,
}) => {
  await openPortfolio(page, 'aino@kovra.example');
  const [portfolioTab, homeTab] = [page.getByRole('tab').nth(1), page.getByRole('tab').nth(0)];
  await seen(page, '93 685,12 €').click();
  await seen(page, 'Kovra Eurooppa').click();
  await expect(seen(page, 'Lisätiedot')).toBeVisible();

  await homeTab.click();
  await seen(page, '53 361 €').click();
  await expect(portfolioTab).toHaveAttribute('aria-selected', 'true');
  await expect(seen(page, 'Saimaan Energia 2029')).toBeVisible();
  await expect(seen(page, 'Kovra Eurooppa')).toHaveCount(0);

  // A single step back reaches the total, so the new class has replaced the earlier one and its
  // security instead of lying on top of them.
  await inView(page.getByRole('button', { name: 'Takaisin' })).click();
  await expect(seen(page, '189 205,99 €')).toBeVisible();
});

test('the header takes over the title that has scrolled away, and gives it back at a refresh', async ({
  page,
}) => {
  await openPortfolio(page, 'aino@kovra.example');
  const refresh = inView(page.getByRole('button', { name: 'Päivitä' }));
  // Opacity is not inherited as a computed value, so it is read from the parent of the title and
  // not from the text itself.
  const inHeader = seen(page, 'Salkku').first().locator('xpath=..');
  await refresh.scrollIntoViewIfNeeded();
  await expect(inHeader).toHaveCSS('opacity', '1');
  await refresh.click();
  await expect(refresh).not.toBeInViewport();
  await expect(inHeader).toHaveCSS('opacity', '0');
});
