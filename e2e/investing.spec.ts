/*
 * Browser tests of placing deposits, single fund orders and monthly contracts. Each jumps into a
 * flow with values put straight into the app's store, goes on through the screens, and then
 * compares what the demo back end holds with what should have been ordered. Double clicks, wrong
 * or expired codes, and failing or held replies are mixed in to show that an order is placed once
 * or not at all. Several tests end with a round through the tabs, as a flow that is over must not
 * stay in the way.
 */
import { openOrdersOf, ordersOf } from '../demo-backend/areas/orders';
import type { Backend } from '../demo-backend/backend';
import { button, inView, seen } from './inView';
import { begin, requestsTo, visitEveryTab } from './investingSteps';
import { openRoute } from './openRoute';
import { codeField, enterCode, enterWrongCode } from './smsCode';
import { expect, test } from './test';

/**
 * The customer whom begin() signs in by default; the two must stay the same one, or the orders of
 * somebody else are counted.
 */
const AINO = '125849';

/** What has come on top of the orders that the customer began with. */
function newOrders(backend: Backend) {
  // Ids up to 10 000 count as orders from the start, so the demo data must keep to that range.
  const kept = ordersOf(backend, AINO).filter(({ id }) => Number(id) > 10_000);
  // Single orders are kept apart from the others and have another shape. Both are brought to
  // [amount, instrument, day of the month], with no day for a single order, and these come last.
  const single = openOrdersOf(backend, AINO).filter(({ orderId }) => Number(orderId) > 10_000);
  return [
    ...kept.map(({ amount, securityId, recurringTransactionDay }) => [
      amount,
      securityId,
      recurringTransactionDay,
    ]),
    ...single.map(({ value, instrument }) => [value.value, instrument.id, undefined]),
  ];
}

/**
 * Counts attempts, including those that were answered with an error.
 */
const sentOrders = (backend: Backend) => requestsTo(backend, 'POST /FundOrders');

test('a deposit is paid in a bank, which takes its time to confirm it', async ({ page, context, demo }) => {
  await begin(page, 'PortfolioPaymentSelect', { investmentMode: 'digi' });
  await button(page, 'Kertasijoitus').click();
  // Below the minimum of 5 euros, so the amount is refused and the screen stays.
  await inView(page.getByLabel('Summa')).fill('4');
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Minimisijoitus 5 euroa')).toBeVisible();
  // The decimal comma must survive: 12,5 typed here is 12.5 at the bank and in the order.
  await inView(page.getByLabel('Summa')).fill('12,5');
  await button(page, 'Jatka').dblclick();

  // The bank opens in a page of its own. The wait for it starts before the press, or the page
  // could be missed.
  const payIn = async (bank: string, choice: string) => {
    const opened = context.waitForEvent('page');
    await button(page, bank).click();
    const bankPage = await opened;
    await expect(bankPage.getByRole('heading')).toContainText('Maksu 12.5 €');
    await bankPage.getByRole('link', { name: choice, exact: true }).click();
  };
  // A cancelled payment leaves the choice of banks usable, so another one can be tried at once.
  await payIn('OP', 'Keskeytä');
  await expect(seen(page, 'Maksu keskeytyi')).toBeVisible();
  await payIn('Nordea', 'Maksettu, vahvistus viipyy');
  await expect(seen(page, 'Maksu vastaanotettu')).toBeVisible();
  await button(page, 'Jatka').click();

  // One order in spite of two visits to a bank, as the first was cancelled.
  expect(newOrders(demo.backend)).toEqual([[12.5, '', undefined]]);
  await visitEveryTab(page);
});

test('a deposit does not pay for a fund order that was begun on top of it and left', async ({
  page,
  context,
  demo,
}) => {
  await begin(page, 'PortfolioPaymentBank', { investmentMode: 'digi', newInvestment: 100 });
  await expect(seen(page, /^100\s€$/)).toBeVisible();
  // The fund is added to the store in which the deposit of 100 is still under way, and the order
  // for 300 is begun on top of it.
  await page.evaluate(() => Object.assign(window.testApp!.appStore, { fundId: 'KOVMAA' }));
  await openRoute(page, 'FundInvestStart');
  await inView(page.getByLabel('Sijoitussumma')).fill('300');
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Salkkusi sijoituksen jälkeen')).toBeVisible();
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Merkintäpalkkio (0,50 %)')).toBeVisible();
  // Each text belongs to the screen that is in view before the next step back. Three steps undo
  // the whole fund order and end at the deposit.
  for (const left of ['Kovra Maailma', 'Salkkusi sijoituksen jälkeen', 'Kertasijoitus']) {
    await expect(seen(page, left)).toBeVisible();
    await button(page, 'Takaisin').click();
  }
  await expect(seen(page, /^100\s€$/)).toBeVisible();

  const opened = context.waitForEvent('page');
  await button(page, 'OP').dblclick();
  const bankPage = await opened;
  await expect(bankPage.getByRole('heading')).toContainText('Maksu 100 €');
  // The app and one bank: the double click has not opened a second payment.
  expect(context.pages()).toHaveLength(2);
  await bankPage.getByRole('link', { name: 'Maksettu', exact: true }).click();
  await expect(seen(page, 'Maksu vastaanotettu')).toBeVisible();
  // The deposit of 100 alone; neither the 300 nor the fund has leaked into it.
  expect(newOrders(demo.backend)).toEqual([[100, '', undefined]]);
});

test('a fund order is previewed, confirmed with the second code and paid by transfer', async ({
  page,
  demo,
}) => {
  await begin(page, 'FundInvestStart', { fundId: 'KOVMAA' });
  await inView(page.getByLabel('Sijoitussumma')).fill('300');
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Salkkusi sijoituksen jälkeen')).toBeVisible();
  // The order is sent on this press, and the second click must not send another.
  await button(page, 'Jatka').dblclick();
  await expect(seen(page, 'Merkintäpalkkio (0,50 %)')).toBeVisible();
  expect(sentOrders(demo.backend)).toBe(1);

  // Another flow takes the place of the order in the store meanwhile.
  await page.evaluate(() =>
    Object.assign(window.testApp!.appStore, {
      smsConfirmationId: 'other',
      fundId: 'KOVPOH',
      newInvestment: 9,
    }),
  );
  await button(page, 'Tilisiirto').click();
  // The wrong code places nothing, and the helper hands back the right one for the next try.
  const code = await enterWrongCode(page, demo.backend);
  expect(newOrders(demo.backend)).toEqual([]);
  await codeField(page).fill(code);

  await expect(seen(page, /300\s€ sijoituksen rahastoon Kovra Maailma/)).toBeVisible();
  await expect(seen(page, 'Kopioi virtuaalinen viivakoodi')).toBeVisible();
  // The order keeps the 300 and the fund it was previewed with, not the 9 and the other fund
  // written into the store since.
  expect(newOrders(demo.backend)).toEqual([[300, 'KOVMAA', undefined]]);
  // Nothing leads back to the code or to the banks.
  await button(page, 'Takaisin').click();
  await expect(button(page, 'Takaisin')).toHaveCount(0);
  await visitEveryTab(page);
});

test('a monthly contract survives a failing and slow back end, and is placed once', async ({
  page,
  demo,
}) => {
  await begin(page, 'FundInvestStartMonthly', { fundId: 'KOVMAA', newInvestment: 20 });
  await expect(inView(page.getByLabel('Sijoitussumma'))).toHaveValue('20');
  await button(page, 'Jatka').click();
  // The day of the month on which the contract is to be paid, found again as 22 in the order
  // below.
  await inView(page.getByText('22', { exact: true })).click();
  // Taken in turn: the first order fails at once, and what follows is held until it is let go, so
  // the double click on the retry falls into the waiting time.
  demo.backend.misbehaviour.rules = [
    { match: 'FundOrders', status: 500, times: 1 },
    { match: 'FundOrders', held: true },
  ];
  await button(page, 'Jatka').click();
  await button(page, 'Yritä uudelleen').dblclick();
  demo.backend.misbehaviour.letGo();
  await expect(seen(page, 'Kuukauden 22. päivä')).toBeVisible();
  // One failed attempt and one retry; a third would be the second click.
  expect(sentOrders(demo.backend)).toBe(2);
  await button(page, 'Jatka').click();
  await enterCode(page, demo.backend);
  await expect(seen(page, /kuun 22. päivänä/)).toBeVisible();
  expect(newOrders(demo.backend)).toEqual([[20, 'KOVMAA', 22]]);
  await button(page, 'Maksu asetettu').click();
  await expect(seen(page, '22. päivä')).toBeVisible();
  await button(page, 'Takaisin').click();
  await visitEveryTab(page);
});

// Starts at the contract itself, with fund and amount already in the store.
test('an order left at its code, or confirmed too late, is none', async ({ page, demo }) => {
  await begin(page, 'MonthlyContract', { fundId: 'KOVMAA', newInvestment: 20 });
  await button(page, 'Jatka').click();
  await codeField(page).waitFor();
  // The round ends on the tab where the flow was begun, and the code is still asked for there.
  await visitEveryTab(page);
  await expect(codeField(page)).toBeVisible();
  // Whatever code is typed from here on comes too late.
  demo.backend.smsCodes.expireAll();
  await codeField(page).fill('1234');
  await expect(seen(page, 'Vahvistus ei onnistu')).toBeVisible();
  await button(page, 'Sulje').click();
  await expect(seen(page, 'Suosituimmat rahastot')).toBeVisible();
  await visitEveryTab(page);
  expect(newOrders(demo.backend)).toEqual([]);
});

test('whoever may place no orders is told so before the payment', async ({ page, demo }) => {
  // Unblocked for the sign-in and the first screen, then blocked again, so the refusal must come
  // from asking anew when the customer goes on.
  demo.backend.customers.get(AINO)!.isBlocked = false;
  await begin(page, 'FundInvestStart', { fundId: 'KOVMAA', newInvestment: 300 });
  demo.backend.customers.get(AINO)!.isBlocked = true;
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Salkkuasi käsitellään')).toBeVisible();
  await button(page, 'Takaisin').click();
  await visitEveryTab(page);
  // The refusal comes before any order is sent, not as an answer to one.
  expect(sentOrders(demo.backend)).toBe(0);
});
