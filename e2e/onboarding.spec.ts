/*
 * Browser tests of becoming a customer, from the first question through the bank, the forms, the
 * contract and the identity card to the first payment. The helpers each carry out one stretch of
 * the way and rely on the one before having ended on the right screen, so their order matters. The
 * later tests jump straight to a step and put what the skipped screens would have collected into
 * the store themselves. Banks open in pages of their own, and codes and orders are read from the
 * demo back end.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { ordersOf } from '../demo-backend/areas/orders';
import { installFakeCamera } from './fakeCamera';
import { heading, inView, seen } from './inView';
import { openStep } from './screens/onboarding';
import { receiveCode } from './smsCode';
import { expect, test } from './test';

// The limit holds for a single action such as a click, not for a whole test, which takes many of
// them.
test.use({ actionTimeout: 10_000 });

const CREDENTIALS = { email: 'ilona@uusi.example', password: 'uusi-salasana' };
/**
 * Counted from today, so that the identity card is still valid whenever the tests run.
 */
const nextYear = new Date().getFullYear() + 1;

/**
 * Where several in view share the name, the last one is meant.
 */
const button = (page: Page, name: string) => inView(page.getByRole('button', { name, exact: true })).last();
const press = (page: Page, name: string) => button(page, name).click();
const fill = (page: Page, label: string, text: string) =>
  inView(page.getByRole('textbox', { name: label, exact: true })).fill(text);
/**
 * The option is matched as a part of the label, so a short beginning is enough; where several fit,
 * the first is taken.
 */
const choose = (page: Page, option: string) =>
  inView(page.getByRole('radio', { name: option }))
    .first()
    .click();

/** Nobody is signed in, and no button leads here. */
async function start(page: Page) {
  await page.goto('/');
  await openStep(page, 'QuestionStart');
  await button(page, 'Seuraava').waitFor();
}

/**
 * The step that opens the bank is handed over as a function, because the wait for the new page has
 * to start before it runs.
 */
async function atBank(context: BrowserContext, openBank: () => Promise<void>, choice: string) {
  const opened = context.waitForEvent('page');
  await openBank();
  await (await opened).getByRole('link', { name: choice, exact: true }).click();
}

/** Each question with the answer to it. A "Ei" leaves out the questions about the details. */
const suitability = [
  ['investmentExperience', 'Olen aloittelija'],
  ['investmentHorizon', 'Tarkoitukseni on kasvattaa'],
  ['hasMonthlyMoneyTransfersWithinFinland', 'Ei'],
  ['hasMonthlyForeignMoneyTransfers', 'Ei'],
  ['hasMonthlyCashTransactions', 'Ei'],
] as const;
/**
 * These follow the questions about income and expenses, which are typed and not chosen.
 */
const attitudes = [
  ['investmentAssets', 'Alle 25 000 €'],
  ['otherAssets', 'Alle 25 000 €'],
  ['totalDebts', 'Ei, olen velaton.'],
  ['impactOnDailyLife', 'Eivät ollenkaan tärkeitä'],
  ['totalInvestmentAssetsManagedByVantrel', 'Vähäisen osan'],
  ['negativePress', 'Ymmärrän hyvin'],
  ['negativeReturn', 'Sijoittaisin lisää'],
  ['discretionaryAssetManagementFamiliarity', 'Tiedän mistä on kyse'],
  ['nonLiquidAssets', 'Kaikkien sijoitusteni'],
  ['esgStart', 'En halua'],
] as const;

/**
 * Waits for the route of each question first. Neighbours share answers, "Ei" three times in a row
 * for example, and without the wait a click could hit the question that is just leaving.
 */
async function answer(page: Page, answers: readonly (readonly [string, string])[]) {
  for (const [question, option] of answers) {
    await page.waitForFunction((route) => window.testApp!.appStore.currentRoute === route, question);
    await choose(page, option);
  }
}

async function answerQuestions(page: Page) {
  await press(page, 'Seuraava');
  // One press of PageUp from where the slider starts must give 45 years.
  await inView(page.getByRole('slider', { name: 'Ikäsi' })).press('PageUp');
  await expect(seen(page, '45 vuotta')).toBeVisible();
  await press(page, 'Seuraava');
  await choose(page, 'Haluan vakaata tuottoa');
  await choose(page, 'ETF-salkku');
  await press(page, 'Seuraava');
  await seen(page, 'Osakkeet').first().waitFor();
  await press(page, 'Seuraava');
  await press(page, 'Jatka');
  await answer(page, suitability);
  await fill(page, 'Kuukausitulot', '3000');
  await fill(page, 'Kuukausimenot', '2000');
  await press(page, 'Seuraava');
  // The next screen has a field with the same label. Without this wait the 100 could overwrite the
  // 3000 of the screen before.
  await heading(page, 'Arvioidut pääomatulot').waitFor();
  await fill(page, 'Kuukausitulot', '100');
  await press(page, 'Seuraava');
  await answer(page, attitudes);
}

async function register(page: Page) {
  await fill(page, 'Sähköposti', CREDENTIALS.email);
  await inView(page.getByLabel('Salasana', { exact: true })).fill(CREDENTIALS.password);
  // This takes the switches present at that moment and does not wait for them; the fields filled
  // in above make sure that the screen is there.
  for (const consent of await inView(page.getByRole('switch')).all()) await consent.click();
  await press(page, 'Seuraava');
  await heading(page, 'Tarkista että tietosi').waitFor();
}

async function fillInForms(page: Page) {
  await fill(page, 'Puhelinnumero', '+358401234567');
  await fill(page, 'Osoite', 'Kotikatu 1');
  await fill(page, 'Postinumero', '00100');
  await fill(page, 'Postitoimipaikka', 'Helsinki');
  await fill(page, 'Ammattinimike', 'Opettaja');
  await choose(page, 'Lukio');
  await choose(page, 'Toimihenkilö');
  // The campaign code is applied with a button of its own, and its effect is awaited before the
  // form is sent.
  await fill(page, 'Kampanjakoodi', 'YKSIKK');
  await press(page, 'Käytä');
  await expect(seen(page, 'Alennus on voimassa kuukauden')).toBeVisible();
  await press(page, 'Seuraava');

  await heading(page, 'Laki vaatii').waitFor();
  // Two questions on this screen offer "Ei": this answers the first of them, and the next press
  // the last.
  await choose(page, 'Ei');
  await inView(page.getByRole('radio', { name: 'Ei' }))
    .last()
    .click();
  await choose(page, 'Olen verovelvollinen vain Suomessa');
  await press(page, 'Seuraava');
  await fill(page, 'Tilinumero', 'FI2112345600000785');
  await press(page, 'Seuraava');
}

async function sendIdentityCard(page: Page) {
  await press(page, 'Siirry ottamaan kuva');
  await press(page, 'Ota kuva');
  await press(page, 'Hyväksyn');
  // Emptying the day puts the focus there, and the typing then runs on through month and year: 7,
  // 5 and 2027 are typed as "752027".
  await inView(page.getByLabel('Päivä')).fill('');
  await page.keyboard.type(`75${nextYear}`);
  await inView(page.getByLabel('Henkilöllisyystodistuksen numero')).fill('XA1234567');
  await inView(page.getByLabel('Henkilöllisyystodistuksen myöntäjä')).fill('Helsingin poliisi');
  await press(page, 'Seuraava');
}

test('leads from the first question to the first payment, and into the app as the new customer', async ({
  page,
  context,
  demo: { backend },
}) => {
  // Must come before the page loads, as the camera is put in place by a script that runs at the
  // start of the page.
  await installFakeCamera(page);
  await start(page);
  await answerQuestions(page);

  // Cancelled at first: the same button must lead to the bank a second time.
  await atBank(context, () => press(page, 'Seuraava'), 'Keskeytä');
  await expect(seen(page, 'Tunnistautuminen keskeytetty')).toBeVisible();
  await atBank(context, () => press(page, 'Seuraava'), 'Uusi');
  await press(page, 'Vaikuttaa hyvältä');
  await register(page);
  await fillInForms(page);

  await press(page, 'Vahvista');
  await expect(seen(page, /numeroon \+358401234567/)).toBeVisible();
  // Typed without choosing a field, so the one for the code must already have the focus.
  await page.keyboard.type(await receiveCode(page, backend));
  await sendIdentityCard(page);

  await fill(page, 'Sijoitettava summa', '250');
  await press(page, 'Jatka');
  await expect(seen(page, /^Huomioithan/)).toBeVisible();
  await press(page, 'Jatka');
  await atBank(context, () => press(page, 'OP'), 'Maksettu');

  await expect(page.getByRole('dialog')).toBeVisible();
  await press(page, 'Sulje');
  await expect(seen(page, /Ilona/)).toBeVisible();
  // Read from the stores of the app: the new customer is signed in without having gone through the
  // sign-in form.
  const { loggedIn, name, id } = await page.evaluate(() => {
    const { appStore, userStore } = window.testApp!;
    return { loggedIn: userStore.loggedIn, name: appStore.customer.fullName, id: appStore.customerId };
  });
  expect([loggedIn, name]).toEqual([true, 'Ilona Vastamaa']);
  // The payment of 250 is the only order. The id is made a string because the back end looks
  // customers up by one.
  expect(ordersOf(backend, String(id)).map(({ amount }) => amount)).toEqual([250]);
  // Nothing leads back into the way that has ended.
  expect(await page.evaluate(() => window.testApp!.registeredRoutes())).not.toContain('QuestionAge');
});

// Each pair makes a test: the link to follow at the bank, and the heading that must come of it.
for (const [found, title] of [
  ['Jo asiakas', 'Asiakkuus on jo olemassa'],
  ['Jo valtuutettu', 'Tunnus on jo olemassa'],
]) {
  test(`sends somebody to the sign-in whom the bank finds to be "${found}"`, async ({ page, context }) => {
    await start(page);
    // Skips the questions; the button on this step is the one that opens the bank.
    await openStep(page, 'QuestionInvestmentProposal');
    await atBank(context, () => press(page, 'Seuraava'), found);
    await heading(page, title).waitFor();
    // With no way back, the sign-in is where the customer goes from here.
    await expect(button(page, 'Takaisin')).toHaveCount(0);
    await press(page, 'Kirjautumiseen');
    await expect(page.getByRole('button', { name: 'Kirjaudu' })).toBeVisible();
  });
}

test('draws up another contract when the code has expired, and waits for a record that is slow to appear', async ({
  page,
  demo: { backend },
}) => {
  await start(page);
  await openStep(page, 'OnboardingRegister');
  await register(page);
  // The form that asks for the number is skipped, yet the code is sent to it and the message below
  // shows it.
  await page.evaluate(() => (window.testApp!.questionStore.customer.phone = '+358401234567'));
  await openStep(page, 'OnboardingContracts');
  await press(page, 'Vahvista');
  await expect(seen(page, /numeroon \+358401234567/)).toBeVisible();
  // The code itself is not used, but it must have arrived before it can expire.
  await receiveCode(page, backend);
  backend.smsCodes.expireAll();
  await page.keyboard.type('1234');
  await seen(page, 'Vahvistus ei onnistu').waitFor();
  await press(page, 'Sulje');

  await press(page, 'Vahvista');
  await expect(seen(page, /numeroon \+358401234567/)).toBeVisible();
  // One contract for each press of the confirming button, as the expired code cannot be used for
  // the first any more.
  const contracts = backend.received.filter(({ request }) => request.includes('/Customers/V2/onboarding/'));
  expect(contracts).toHaveLength(2);
  // The record is refused twice, with 401 and then with 500, and each rule is used up by one
  // request. The retry is pressed once for both.
  backend.misbehaviour.rules = [
    { match: '/Customers/account/', status: 401, times: 1 },
    { match: '/Customers/account/', status: 500, times: 1 },
  ];
  // The code that belongs to the second contract.
  await page.keyboard.type(await receiveCode(page, backend));
  await expect(seen(page, 'Vahvistetaan asiakkuus...')).toBeVisible();
  await press(page, 'Yritä uudelleen');
  await expect(seen(page, 'Vahvistetaan asiakkuus...')).toBeVisible();
  // The identity card is put off here, so this test needs no camera.
  await press(page, 'Vahvista henkilöllisyystodistus myöhemmin');
  await press(page, 'Otan kuvan myöhemmin');
  // Nothing but the record of a customer who is signed in opens the tabs.
  await expect(page.getByRole('tab', { name: 'Etusivu' })).toBeVisible();
});
