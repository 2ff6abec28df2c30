/*
 * Walks through the flows that move money, namely deposits, withdrawals, fund sales and monthly
 * saving, and compares what the page says with what the demo back end received or holds. The page
 * and the test share `demo.backend`: a test sets `misbehaviour.rules` just before the press that
 * should meet them, then counts requests or reads orders. Double presses and retries are made on
 * purpose, and the counts show that they send nothing extra. Where a request or response is waited
 * for, the wait is created before the step that causes it.
 */
import type { Page } from '@playwright/test';
import { openOrdersOf, ordersOf } from '../demo-backend/areas/orders';
import { button, inView, seen } from './inView';
import { begin, requestsTo, visitEveryTab } from './investingSteps';
import { openRoute } from './openRoute';
import { codeField, enterCode, enterWrongCode, receiveCode } from './smsCode';
import { expect, test } from './test';

/**
 * The orders and savings checked after a `begin` without a fourth argument belong to this
 * customer. After `'kerttu'` they belong to the one below.
 */
const AINO = '125849';
const KERTTU = '613745';

test('a deposit is paid by transfer, with data for its own sum', async ({ page, demo }) => {
  await begin(page, 'PortfolioPaymentSum', { investmentMode: 'digi' });
  await inView(page.getByLabel('Summa')).fill('250,50');
  await button(page, 'Jatka').click();
  // The sum typed as "250,50" must reach the back end as 250.5. If the data were asked for with
  // another sum, this wait would time out.
  const dataOfSum = page.waitForRequest(/amount=250\.5&isConsultative=false/);
  await button(page, 'Tilisiirto').click();
  await expect(seen(page, 'Viitenumero')).toBeVisible();
  await expect(seen(page, /^250,50\s€$/).last()).toBeVisible();
  await dataOfSum;
  await button(page, 'Olen tehnyt tilisiirron').click();
  await expect(seen(page, 'Tilisiirto tehty')).toBeVisible();
  await button(page, 'Sulje').click();
  await visitEveryTab(page);
  // A transfer is made outside the app, so saying that it is done must send no payment and no
  // order. Comparing with an empty list, not a length, prints the stray requests when it fails.
  expect(demo.backend.received.filter(({ request }) => /Payments|Orders/.test(request))).toEqual([]);
});

const startWithdrawal = (page: Page) =>
  begin(page, 'PortfolioPaymentWithdrawal', { investmentMode: 'withdraw' });
/**
 * Reads the back end's orders and not the page. Only orders of type `Sell` count here; the sale of
 * a fund by units shows up as a `Redemption` in `openOrdersOf` instead.
 */
const newSales = (customer: string, { backend }: { backend: Parameters<typeof ordersOf>[0] }) =>
  ordersOf(backend, customer).filter(({ orderType }) => orderType === 'Sell');

test('a withdrawal is asked for once, survives a wrong code and blocks the next one', async ({
  page,
  demo,
}) => {
  const { backend } = demo;
  await startWithdrawal(page);
  const amount = inView(page.getByLabel('Summa'));
  // One sum is below the minimum of 5 euros and the other above the market value. `fill` replaces
  // the former text, so the same field serves for both and for the valid sum after them.
  for (const [entered, message] of [
    ['4', 'Minimilunastus 5 euroa'],
    ['190 000', 'suurempi kuin markkina-arvo'],
  ]) {
    await amount.fill(entered);
    await button(page, 'Jatka vahvistukseen').click();
    await expect(seen(page, message)).toBeVisible();
  }
  await amount.fill('1 250,50');
  await inView(page.getByLabel('Miksi lunastat?')).fill('Uusi katto');
  // While the reply is held, both presses of the double click meet the same unanswered request.
  // With a quick reply the second press could land on the next view and prove nothing.
  backend.misbehaviour.rules = [{ match: 'withdraw', held: true }];
  await button(page, 'Jatka vahvistukseen').dblclick();
  backend.misbehaviour.letGo();

  // The helper hands back a code that is kept for later. A wrong code must create no order, and
  // the same flow must still accept the right one.
  const code = await enterWrongCode(page, backend);
  expect(newSales(AINO, demo)).toEqual([]);
  // A function, because the list of received requests grows and is read twice. The fallback is
  // needed as `JSON.stringify(undefined)` gives undefined, which has no `includes`.
  const feedback = () =>
    backend.received.filter(({ body }) => JSON.stringify(body ?? '').includes('Uusi katto'));
  expect(feedback()).toHaveLength(1);
  await codeField(page).fill(code);
  await expect(seen(page, 'Kiitos, toimeksianto vastaanotettu!')).toBeVisible();
  // Still one request after the double click and the wrong code: entering the code again must not
  // ask for the withdrawal again.
  expect(requestsTo(backend, 'POST /Payments/withdraw')).toBe(1);
  // An array given to `toMatchObject` must also match in length, so this means exactly one sale,
  // with "1 250,50" read as 1250.5.
  expect(newSales(AINO, demo)).toMatchObject([
    { amount: 1250.5, sellEverything: false, isDirectOrder: false },
  ]);
  // The second request that carries the reason may arrive after the thanks are shown, so it is
  // polled for and not checked at once.
  await expect.poll(() => feedback().length).toBe(2);

  const orders = page.waitForResponse(/CustomerOrders/);
  await button(page, 'Sulje').last().click();
  await visitEveryTab(page);
  await orders;
  // A response that has arrived isn't yet in the store, and the notice checked below depends on
  // the open order.
  await page.waitForFunction(() => window.testApp!.appStore.ordersLoaded);
  await page.evaluate(() => Object.assign(window.testApp!.appStore, { identityCardUpdated: true }));
  await openRoute(page, 'PortfolioWithdrawSelectContract');
  await inView(page.getByRole('radio')).first().click();
  await expect(seen(page, 'Toimeksiantoa käsitellään')).toBeVisible();
  await button(page, 'Sulje').click();
  await visitEveryTab(page);
});

test('a withdrawal left at its code, or never asked for, is none', async ({ page, demo }) => {
  const { backend } = demo;
  await startWithdrawal(page);
  await inView(page.getByRole('switch')).click();
  // The rule holds for one request only, so the first attempt fails and the retry gets through.
  backend.misbehaviour.rules = [{ match: 'withdraw', status: 500, times: 1 }];
  await button(page, 'Jatka vahvistukseen').click();
  await button(page, 'Yritä uudelleen').dblclick();
  await codeField(page).waitFor();
  // One failed request and one from the retry. A third would mean that the double click had sent
  // two.
  expect(requestsTo(backend, 'POST /Payments/withdraw')).toBe(2);
  await button(page, 'Sulje').click();
  await visitEveryTab(page);
  expect(newSales(AINO, demo)).toEqual([]);
});

test('the whole position in a fund is sold by its units, and nothing else seems sold', async ({
  page,
  demo,
}) => {
  const { backend } = demo;
  const state = { investmentMode: 'withdrawfund', fundId: 'KOVPOH' };
  await begin(page, 'PortfolioPaymentWithdrawal', state, 'kerttu');
  await expect(seen(page, 'Toimeksianto toteutetaan')).toBeVisible();
  await inView(page.getByRole('switch')).click();
  await button(page, 'Jatka').click();
  await expect(seen(page, /Salkkusi.* lunastuksen jälkeen/)).toBeVisible();
  await button(page, 'Jatka').dblclick();
  await enterCode(page, backend);
  await expect(seen(page, 'Kiitos, toimeksianto vastaanotettu!')).toBeVisible();

  // The units come from the app's own store, so the order can be compared with the position that
  // the page was showing.
  const units = await page.evaluate(
    () => window.testApp!.appStore.getAssetClassItemByTickerFirst('KOVPOH', 'consultative')?.quantity,
  );
  // Checked first, since a missing position or zero units would make the comparison below
  // worthless.
  expect(units).toBeGreaterThan(0);
  expect(openOrdersOf(backend, KERTTU)).toMatchObject([
    { instrument: { id: 'KOVPOH' }, amount: units, transactionType: 'Redemption' },
  ]);
  // The redemption must not also be recorded as a sale in euros.
  expect(newSales(KERTTU, demo)).toEqual([]);
  await button(page, 'Sulje').last().click();
  await visitEveryTab(page);
  await page.getByRole('tab', { name: 'Etusivu' }).click();
  // The order is still open, so the front page must not yet speak as if everything had been sold.
  await expect(seen(page, 'Lunastit kaikki sijoituksesi')).toHaveCount(0);
});

/**
 * `state` is copied into the browser, so it can hold only values that Playwright can serialise.
 * `void` keeps the store itself from being sent back as the result.
 */
const setStore = (page: Page, state: object) =>
  page.evaluate((given) => void Object.assign(window.testApp!.appStore, given), state);

test('a savings plan gets a new goal, and ends only once the back end has ended it', async ({
  page,
  demo,
}) => {
  const { backend } = demo;
  await begin(page, 'SavingsPlan');
  const goal = inView(page.getByRole('button', { name: 'Kuukausisäästötavoite' }));
  const slider = inView(page.getByRole('slider'));
  await expect(goal).toContainText('Ei tiedossa');
  await button(page, 'Sulje').click();
  await expect(goal).toHaveCount(0);
  await setStore(page, { isDigiDiscretionary: true });
  await openRoute(page, 'SavingsPlan');
  await expect(goal).toContainText(/300\s€/);
  await goal.click();
  // One press of the arrow moves the goal by 10 euros, here from 300 to 310.
  await slider.press('ArrowRight');
  await button(page, 'Aseta tavoite ja aloita säästäminen').first().click();

  await expect(seen(page, /^310\s€$/)).toBeVisible();
  // Another flow may begin in another tab.
  await setStore(page, { newInvestment: 9000 });
  const isSet = button(page, 'Olen asettanut toistuvan maksun');
  // The first rule is spent after one request, and then the second one holds the retry open for
  // the double click.
  backend.misbehaviour.rules = [
    { match: 'createOrUpdate', status: 500, times: 1 },
    { match: 'createOrUpdate', held: true },
  ];
  await isSet.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await isSet.dblclick();
  backend.misbehaviour.letGo();
  await expect(page.getByText('Kuukausisäästö aloitettu')).toBeVisible();
  // Two requests: the failed one and a single one for the double click. The address also proves
  // that the goal stayed at 310 although 9000 was put in the store meanwhile.
  expect(requestsTo(backend, `POST /SavingsPlans/createOrUpdate/${AINO}?targetAmount=310`)).toBe(2);
  await page.getByRole('button', { name: 'Jatka' }).click();
  await expect(goal).toContainText(/310\s€/);

  await goal.click();
  // 31 steps of 10 euros bring the goal from 310 down to 0, where saving can be ended.
  for (let step = 0; step < 31; step += 1) await slider.press('ArrowLeft');
  await button(page, 'Lopeta kuukausisäästäminen').click();
  backend.misbehaviour.rules = [{ match: 'SavingsPlans/delete', status: 500, times: 1 }];
  const yes = page.getByRole('button', { name: 'Kyllä' });
  await yes.click();
  await page.getByRole('button', { name: 'OK' }).click();
  // After the failed request the page must not claim that saving has ended. Only the retry, which
  // the rule no longer touches, may say so.
  await expect(page.getByText('Kuukausisäästö lopetettu')).toHaveCount(0);
  await yes.dblclick();
  await expect(page.getByText('Kuukausisäästö lopetettu')).toBeVisible();
  expect(requestsTo(backend, 'DELETE /SavingsPlans')).toBe(2);
  await page.getByRole('button', { name: 'Jatka' }).click();
  await expect(goal).toContainText('Kuukausisäästötavoite0 €');
  await visitEveryTab(page);
});

test('a monthly fund saving ends with its own code, and no other does', async ({ page, demo }) => {
  const { backend } = demo;
  const savings = () => ordersOf(backend, KERTTU).map(({ securityId }) => securityId);
  await begin(page, 'RecurringOrderList', {}, 'kerttu');
  await expect(seen(page, /^150,50\s€\/kk$/)).toBeVisible();

  // Orders that can't be read are not none.
  backend.misbehaviour.rules = [{ match: 'CustomerOrders', status: 500, times: 1 }];
  // The failure is caught inside the page, as a rejected promise would otherwise make `evaluate`
  // throw and end the test.
  await page.evaluate(() => window.testApp!.appStore.fetchOrders().catch(() => undefined));
  await button(page, 'Yritä uudelleen').click();
  const card = inView(page.getByRole('button', { name: /Kovra Yrityskorko/ }));
  await card.click();
  await expect(seen(page, 'Kuukauden 5. päivä')).toBeVisible();

  // An id that another flow has left is never confirmed in place of the missing one.
  backend.misbehaviour.rules = [{ match: 'recurringOrders', body: { smsConfirmationId: '' }, times: 1 }];
  await page.evaluate(() => Object.assign(window.testApp!.appStore, { smsConfirmationId: 'other' }));
  await button(page, 'Lopeta toimeksianto').click();
  // With an empty id in the reply, the flow must stop at a retry and not go on with the id `other`
  // from the store.
  await expect(button(page, 'Jatka')).toHaveCount(0);
  await button(page, 'Yritä uudelleen').click();
  await button(page, 'Jatka').click();
  await receiveCode(page, backend);
  // The codes expire after one has been received, so the attempt fails at confirmation and both
  // savings must remain.
  backend.smsCodes.expireAll();
  await codeField(page).fill('1234');
  await expect(seen(page, 'Vahvistus ei onnistu')).toBeVisible();
  expect(savings()).toEqual(['KOVPOH', 'KOVYRI']);
  await visitEveryTab(page);
  await page.getByRole('tab', { name: 'Raportit' }).click();
  await button(page, 'Sulje').click();

  await card.click();
  await button(page, 'Lopeta toimeksianto').click();
  await button(page, 'Jatka').click();
  await enterCode(page, backend);
  await expect(seen(page, 'Kuukausisäästötoimeksianto on lopetettu.')).toBeVisible();
  expect(savings()).toEqual(['KOVPOH']);
  await button(page, 'Sulje').click();
  // The monthly total falls from 150,50 to 100 euros, so the saving that ended accounted for
  // 50,50.
  await expect(seen(page, /^100\s€\/kk$/).first()).toBeVisible();
  await expect(card).toHaveCount(0);
  await button(page, 'Takaisin').click();
  await visitEveryTab(page);
});
