/*
 * Checks how a session begins and ends: by password, by code, through the bank, by a refused
 * request and after a long time in the background. The tests steer the demo back end directly, for
 * example to expire codes, end sessions or hold back a reply, and then look at which screen the
 * customer is left on. Where the number of requests matters, they count what the back end
 * received.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../demo-backend/accounts';
import { requestsTo } from './investingSteps';
import { whenSettled } from './screens/whenSettled';
import { codeField, enterWrongCode, receiveCode } from './smsCode';
import { expect, signIn, test } from './test';

test('refuses a wrong password, lets a right one in and signs out', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example', 'wrong-password');
  await expect(page.getByRole('alert')).toBeVisible();

  // Correcting the password takes the message away, and leaves the cursor where it is.
  const password = page.getByLabel('Salasana').first();
  // Typed key by key through the keyboard and not filled in: if the field lost the cursor when the
  // message goes, the remaining keys would land elsewhere and the value would fall short.
  await password.press('Control+A');
  await page.keyboard.type(PASSWORD);
  await expect(password).toHaveValue(PASSWORD);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await password.press('Enter');
  await page.getByRole('tab', { name: 'Omat tiedot' }).click();
  await page.getByRole('button', { name: 'Kirjaudu ulos' }).click();
  // The form comes back empty, so the password does not outlive the session.
  await expect(page.getByLabel('Salasana').first()).toHaveValue('');
  await expect(page.getByText('Salasana puuttuu')).toHaveCount(0);
});

test('keeps the language of the customer and lets them change it', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'mikael@kovra.example');
  await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  await page.getByRole('tab', { name: 'Egna uppgifter' }).click();
  await page.getByText('Suomi', { exact: true }).locator('visible=true').click();
  await expect(page.getByRole('button', { name: 'Kirjaudu ulos' })).toBeVisible();
});

test('asks for a code where two factors are on', async ({ page, demo }) => {
  await page.goto('/');
  await signIn(page, 'elias@kovra.example');
  // A wrong code must not use up the right one, which is returned here and still works on the next
  // line.
  const code = await enterWrongCode(page, demo.backend);
  await codeField(page).fill(code);
  await expect(page.getByRole('tab', { name: 'Omistukset' })).toBeVisible();
});

test('explains an expired code and leads back to sign-in', async ({ page, demo }) => {
  await page.goto('/');
  await signIn(page, 'elias@kovra.example');
  await receiveCode(page, demo.backend);
  // Expires the codes after one has arrived, so that the entry is refused for its age.
  demo.backend.smsCodes.expireAll();
  await codeField(page).fill('1234');
  await page.getByText('Vahvistus ei onnistu').waitFor();
  // A swipe leads where the button does, and not to the spent code.
  await page.evaluate(() => window.testApp!.goBack());
  await expect(page.getByRole('button', { name: 'Kirjaudu', exact: true })).toBeVisible();
  await expect(page.getByLabel('Salasana').first()).toHaveValue('');
});

// Each case gives a title and the part of the address whose reply is held back: the figures after
// a right code, or the refusal of an expired one.
for (const [late, match] of [
  ['the figures come late', 'Reports/positions'],
  ['a refusal comes late', 'smsconfirmation'],
]) {
  test(`the next person stays at their code when ${late} for the first`, async ({ page, demo }) => {
    // Set up before the page loads, as requests sent earlier would not be counted.
    const settled = whenSettled(page);
    const code = codeField(page);
    await page.goto('/');
    await signIn(page, 'elias@kovra.example');
    const sent = await receiveCode(page, demo.backend);
    if (match === 'smsconfirmation') demo.backend.smsCodes.expireAll();
    // Once only, so that the first person's reply is held while the same request of the next
    // person would pass.
    demo.backend.misbehaviour.rules = [{ match, held: true, times: 1 }];
    const answer = page.waitForResponse((response) => response.url().includes(match));
    const request = page.waitForRequest((sent) => sent.url().includes(match));
    await code.fill(sent);
    // The request has to be under way before the first person leaves, or there would be no late
    // reply to test.
    await request;
    await page.getByRole('button', { name: 'Sulje' }).last().click();
    await signIn(page, 'elias@kovra.example');
    await code.waitFor();
    // Let go only now that the next person is looking at their own code field.
    demo.backend.misbehaviour.letGo();
    await answer;
    // The field is visible already, so checking at once would prove nothing. The late reply must
    // have arrived and been dealt with first.
    await settled();
    await expect(code).toBeVisible();
  });
}

test('ends the session with a refused request', async ({ page, demo }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  const tab = page.getByRole('tab', { name: 'Omat tiedot' });
  await tab.click();
  // The page does not learn of this until its next request, which the change of language below
  // sends.
  demo.backend.sessions.endAll();
  await page.getByRole('button', { name: 'Svenska' }).click();
  await expect(page.getByLabel('Lösenord').first()).toHaveValue('');
  await expect(tab).toHaveCount(0);
});

test('signs out after a quarter of an hour in the background', async ({ page }) => {
  // Installed before the page loads, so that the app takes its time from this clock from the
  // start.
  await page.clock.install();
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await page.getByRole('tab', { name: 'Omistukset' }).waitFor();
  const setVisibility = (state: string) =>
    page.evaluate((next) => {
      // Defined on the document itself, which hides the browser's own value. It must be
      // configurable, or the second call could not define it again.
      Object.defineProperty(document, 'visibilityState', { value: next, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);

  await setVisibility('hidden');
  // Sixteen minutes, one more than the quarter of an hour.
  await page.clock.fastForward('16:00');
  await setVisibility('visible');
  await expect(page.getByLabel('Salasana').first()).toHaveValue('');
});

/** Begins an identification and ends it on the bank's page. */
async function identify(page: Page, choice: string) {
  // Begun before the click, so that the popup cannot be missed.
  const bank = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Unohditko tunnuksesi' }).click();
  await (await bank).getByRole('link', { name: choice }).click();
}

test('sets a new password after a bank identification, and forgets it with the session', async ({
  page,
  demo,
}) => {
  // Anybody can have the app opened by such a link, with a token of their own.
  const { token } = demo.backend.sessions.open('mikael@kovra.example');
  // The inner address is encoded as a whole. Otherwise its & would end the link parameter, and the
  // token would become a parameter of the page.
  await page.goto(`/?link=${encodeURIComponent(`vantrel://?result=ok&token=${token}`)}`);
  await identify(page, 'aino@kovra.example');
  await page.getByRole('heading', { name: 'Vaihda salasana' }).waitFor();
  await page.getByRole('textbox', { name: 'Salasana' }).fill('uusi-salasana');
  await page.getByRole('button', { name: 'Tallenna ja kirjaudu' }).click();
  await page.getByRole('tab', { name: 'Omat tiedot' }).click();
  // Exactly one request: neither missing nor sent twice.
  expect(requestsTo(demo.backend, 'POST /Authentication/changepassword')).toBe(1);

  demo.backend.sessions.endAll();
  await page.getByRole('button', { name: 'Svenska' }).click();
  // The sign-in form appears, and not the one for a new password that the identification had
  // opened.
  await expect(page.getByRole('button', { name: 'Logga in', exact: true })).toBeVisible();
  await expect(page.getByLabel('Lösenord').first()).toHaveValue('');
});

test('creates a first login, with all four consents', async ({ page, demo }) => {
  await page.goto('/');
  await identify(page, 'Ensimmäinen kirjautuminen');
  await expect(page.getByText('Saarivirta')).toBeVisible();
  await page.getByRole('textbox', { name: 'Salasana' }).fill('uusi-salasana');
  const save = page.getByRole('button', { name: 'Tallenna ja kirjaudu' });
  await save.click();
  // One alert for each consent not yet given.
  await expect(page.getByRole('alert')).toHaveCount(4);

  // all() does not wait for elements. The switches are there by now, since the alerts of the
  // refused save have been counted.
  for (const consent of await page.getByRole('switch').all()) await consent.click();
  await save.click();
  await expect(page.getByRole('tab', { name: 'Omistukset' })).toBeVisible();
  // The first press of save sent nothing, so one request is all that the back end has seen.
  expect(requestsTo(demo.backend, 'POST /Authentication/CreateNewLogin')).toBe(1);
});
