/*
 * Answers the questions of a contract update and checks what is kept, what is reported and what is
 * cleared. startAt signs in, prepares the stores and opens one question, from which each test goes
 * on by itself. The first test works through pressKey and tabTo to prove that the keyboard is
 * enough; the others click. notices listens to the requests of the page, so it is called before
 * startAt.
 */
import type { Page } from '@playwright/test';
import { button, heading, inView, seen } from './inView';
import { pressKey, tabTo } from './keyboard';
import { expect, openRoute, signIn, test } from './test';

/** Opens a step of the contract update, with nothing answered yet. */
async function startAt(page: Page, route: Parameters<typeof openRoute>[1]) {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await page.getByRole('tab').first().waitFor();
  // The customer is copied from the app's own store, so this comes after the tabs have appeared,
  // and before the route opens, so that the step finds the mode and the customer in place.
  await page.evaluate(() => {
    const { questionStore, appStore } = window.testApp!;
    Object.assign(questionStore, { questionMode: 'contract', customerMaybe: appStore.customer });
  });
  await openRoute(page, route);
}

const option = (page: Page, text: string) => inView(page.getByRole('radio', { name: text }));

/**
 * Waits for the heading first, since the same answer, such as Kyllä or Ei, can occur in more than
 * one question and could otherwise go to the one before.
 */
async function answer(page: Page, question: string, text: string) {
  await heading(page, question).waitFor();
  await pressKey(page, text);
}

test('is answered by keyboard alone, and keeps the answers on the way back', async ({ page }) => {
  await startAt(page, 'hasMonthlyForeignMoneyTransfers');
  await pressKey(page, 'Seuraava');
  await expect(seen(page, 'Valitse vähintään yksi')).toBeVisible();
  await answer(page, 'Onko sinulla nyt tai lähitulevaisuudessa säännöllisiä', 'Kyllä');
  await answer(page, 'Saapuvat maksut', 'Ei säännöllisiä');
  await answer(page, 'Lähtevät maksut', '5001-10 000');

  await pressKey(page, 'Valitse Maa');
  await tabTo(page, inView(page.getByRole('textbox', { name: 'Hae' })));
  await page.keyboard.type('norj');
  await pressKey(page, 'Norja');
  await pressKey(page, 'Lahjoitukset');
  await pressKey(page, 'Seuraava');
  await answer(page, 'Nostatko tai talletatko', 'Ei');

  await tabTo(page, inView(page.getByRole('textbox', { name: 'Kuukausitulot' })));
  // Enter moves on to the next field, so the second amount needs no tabTo. The difference is what
  // is shown: 100 000 − 99 000 = +1 000 € a month.
  await page.keyboard.type('100 000');
  await page.keyboard.press('Enter');
  await page.keyboard.type('99 000');
  await expect(seen(page, '+1 000 €/kk')).toBeVisible();
  await pressKey(page, 'Seuraava');
  await heading(page, 'Arvioidut pääomatulot').waitFor();

  // Two steps lead from the capital income over the monthly income to the question answered with
  // Ei. The third reaches the countries and the fourth the outgoing payments, each with its answer
  // still there.
  await button(page, 'Takaisin').click();
  await button(page, 'Takaisin').click();
  await expect(option(page, 'Ei')).toBeChecked();
  await button(page, 'Takaisin').click();
  await expect(seen(page, 'Norja')).toBeVisible();
  await expect(inView(page.getByRole('checkbox', { name: 'Lahjoitukset' }))).toBeChecked();
  await button(page, 'Takaisin').click();
  await expect(option(page, '5001-10 000')).toBeChecked();
});

/**
 * Returns the array at once and goes on filling it as requests leave the page, so a test can
 * compare the same array at several points.
 */
const notices = (page: Page) => {
  const messages: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/Feedback')) messages.push(request.postDataJSON().message);
  });
  return messages;
};

test('stops for clarification, tells customer service once for each reason, and leads back', async ({
  page,
}) => {
  const messages = notices(page);
  await startAt(page, 'OnboardingRequlatoryQuestions');
  await button(page, 'Seuraava').click();
  await expect(inView(page.getByRole('alert').filter({ hasText: 'Pakollinen tieto' }))).toHaveCount(4);
  await option(page, 'Kyllä').first().click();

  const trustee = inView(page.getByRole('switch', { name: 'Minulla on edunvalvoja' }));
  await trustee.click();
  await expect(button(page, 'Soita asiakaspalveluun')).toBeVisible();
  // Going back keeps the answer that led to the stop, so the switch has to be turned off by hand
  // before the form can lead on.
  await button(page, 'Takaisin').last().click();
  await expect(trustee).toBeChecked();
  await trustee.click();

  await option(page, 'Kyllä').last().click();
  await expect(seen(page, 'Olen verovelvollinen vain Suomessa')).toHaveCount(0);
  await option(page, 'Suomessa ja ulkomailla').click();
  await expect(seen(page, 'USA')).toBeVisible();
  await button(page, 'Poista').click();
  const number = inView(page.getByRole('textbox', { name: 'Ulkomainen verotunniste' }));
  await number.fill('123-45-6789');
  await button(page, 'Seuraava').click();
  await expect(button(page, 'Soita asiakaspalveluun')).toBeVisible();
  // toEqual compares the whole list, so a reason sent twice would fail here, as would one in
  // another order.
  expect(messages).toEqual(['Perustiedot: Vajaavaltainen', 'Perustiedot: Verotusmaana 🇺🇸']);

  await button(page, 'Takaisin').last().click();
  await expect(number).toHaveValue('123-45-6789');
  await option(page, 'Ei').last().click();
  await option(page, 'vain Suomessa').click();
  await button(page, 'Seuraava').click();
  await heading(page, 'Onko sinulla nyt tai lähitulevaisuudessa säännöllistä').waitFor();
  // Going back, changing the answers and passing the form has sent nothing more.
  expect(messages).toHaveLength(2);
});

test('warns where no product meets the demands for sustainability, and starts them again', async ({
  page,
}) => {
  await startAt(page, 'esgStart');
  await option(page, 'Haluan. Ymmärrän').click();
  await option(page, 'Erittäin tärkeää').click();
  await heading(page, 'Meillä ei ole tarjota').waitFor();
  await button(page, 'Lopeta').click();
  await button(page, 'Peruuta').click();
  await button(page, 'Palaa kysymyksiin').click();
  await expect(option(page, 'Haluan. Ymmärrän')).not.toBeChecked();
  // An error for a missing choice shows that the answer itself is gone, and not just the mark on
  // the option.
  await button(page, 'Seuraava').click();
  await expect(seen(page, 'Valitse vähintään yksi')).toBeVisible();
});
