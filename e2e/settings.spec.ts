/*
 * Drives the profile in a browser against the demo back end: password, user name, phone and
 * account number, second factor, and acting for others. The tests that make a change sign out and
 * in again afterwards, so that the last check reads what was stored and not what the page
 * remembers. In between, several provoke a failure, by cutting off the API or by choosing failure
 * at the bank, and then show that the change can still be made.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { PASSWORD } from '../demo-backend/accounts';
import { button, inView, seen } from './inView';
import { openRoute } from './openRoute';
import { enterCode, receiveCode } from './smsCode';
import { expect, signIn, test } from './test';

/**
 * Without exact, a label would also match as part of a longer one, whatever its case.
 */
const field = (page: Page, name: string) => inView(page.getByLabel(name, { exact: true }));

async function openProfile(page: Page, email: string, password = PASSWORD) {
  // Loading the page anew empties whatever the app held in memory.
  await page.goto('/');
  await signIn(page, email, password);
  await page.getByRole('tab', { name: 'Omat tiedot' }).click();
}

/** A new start of the app knows only what the back end has kept. */
async function signInAnew(page: Page, email: string, password = PASSWORD) {
  await button(page, 'Kirjaudu ulos').click();
  // Waits for the sign-out to show before the page is loaded again, which could otherwise cut it
  // short.
  await expect(page.getByRole('tab')).toHaveCount(0);
  await openProfile(page, email, password);
}

/** Tries what must fail, and brings the network back. */
async function withoutNetwork(page: Page, action: () => Promise<unknown>) {
  // An aborted request fails like a lost connection, without any status. The action must itself
  // wait for the visible outcome, since the network is back as soon as it returns.
  await page.route('**/api/**', (route) => route.abort());
  await action();
  await page.unroute('**/api/**');
}

/** Continues to the bank's page and makes a choice there. */
async function identify(page: Page, context: BrowserContext, choice: string) {
  // The wait begins before the click, or a page that opened quickly would be missed. It is not
  // awaited here, because nothing opens until the button is pressed.
  const opened = context.waitForEvent('page');
  await button(page, 'Jatka tunnistautumiseen').click();
  await (await opened).getByRole('link', { name: choice }).click();
}

test('a new password holds from the next sign-in on', async ({ page }) => {
  await openProfile(page, 'aino@kovra.example');
  await button(page, 'Vaihda salasana').click();
  // The row on the profile and the button of the form bear the same text. A locator is resolved at
  // each use, so this one finds the form's button once the form is in view.
  const submit = button(page, 'Vaihda salasana');
  await submit.click();
  // One message for each of the two empty fields.
  await expect(seen(page, 'Salasana puuttuu')).toHaveCount(2);

  await field(page, 'Nykyinen salasana').fill('not-the-password');
  await field(page, 'Uusi salasana').fill('not-the-password');
  // This comes before anything is sent: the form compares the two fields itself.
  await expect(seen(page, 'Salasana ei voi olla sama kun vanha')).toBeVisible();
  await field(page, 'Uusi salasana').fill('new-password');
  await submit.click();
  await expect(seen(page, 'Väärä salasana')).toBeVisible();

  await field(page, 'Nykyinen salasana').fill(PASSWORD);
  // Typing has to clear the message, or the check in the block below would pass on the old one.
  await expect(seen(page, 'Väärä salasana')).toHaveCount(0);
  await withoutNetwork(page, async () => {
    await submit.click();
    // A lost connection is reported in the same words as a wrong password.
    await expect(seen(page, 'Väärä salasana')).toBeVisible();
  });
  await submit.click();
  await expect(seen(page, 'Salasana vaihdettu')).toBeVisible();
  await button(page, 'Sulje').last().click();
  await signInAnew(page, 'aino@kovra.example', 'new-password');
  await expect(button(page, 'Kirjaudu ulos')).toBeVisible();
});

test('a new user name holds once its code is accepted', async ({ page, demo }) => {
  await openProfile(page, 'aino@kovra.example');
  await button(page, 'aino@kovra.example').click();
  const submit = button(page, 'Jatka');
  // This address already belongs to another demo customer, so it is refused.
  await field(page, 'Sähköposti').fill('mikael@kovra.example');
  await submit.click();
  await expect(seen(page, 'Virheellinen tunnus')).toBeVisible();
  await field(page, 'Sähköposti').fill('saarivirta@kovra.example');
  await withoutNetwork(page, async () => {
    await submit.click();
    await expect(seen(page, 'Virheellinen tunnus')).toBeVisible();
  });
  // Two requests would spend each other's code.
  await submit.dblclick();
  // Takes the first code without entering it. Since that empties the stored code, enterCode below
  // has to wait for the one that the second request brings.
  await receiveCode(page, demo.backend);

  // Whoever goes back finds a form that can be sent again.
  await inView(page.getByLabel('Takaisin')).click();
  await submit.click();
  await enterCode(page, demo.backend);
  await expect(seen(page, 'Kiitos, tunnus päivitetty!')).toBeVisible();
  await inView(page.getByLabel('Takaisin')).click();
  await expect(button(page, 'saarivirta@kovra.example')).toBeVisible();
  // Signing in with the new address shows that the back end has taken it over as the user name.
  await signInAnew(page, 'saarivirta@kovra.example');
  await expect(button(page, 'saarivirta@kovra.example')).toBeVisible();
});

test('the second of two quick presses does nothing on the screen that the first has opened', async ({
  page,
}) => {
  await openProfile(page, 'aino@kovra.example');
  await openRoute(page, 'ProfileChangePassword');
  // The row of the profile has the same text as the button of the form, hence the last match.
  const change = button(page, 'Vaihda salasana').last();
  await change.hover();
  // Sends the second press of a double one without its first, as if the first had landed on the
  // screen before. Locator clicks would start counting at one.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  // An accepted press on the empty form would raise alerts. The plain click below proves that, so
  // their absence here means the press was ignored.
  await expect(page.getByRole('alert')).toHaveCount(0);
  await change.click();
  await expect(page.getByRole('alert').first()).toBeVisible();
});

test('the bank confirms a new phone number', async ({ page, context }) => {
  await openProfile(page, 'aino@kovra.example');
  await button(page, '+358000000001').click();
  await field(page, 'Puhelinnumero').fill('+358-40');
  // Pressed directly and not through identify, because a malformed number is refused before any
  // bank page opens.
  await button(page, 'Jatka tunnistautumiseen').click();
  await expect(seen(page, 'Tarkista puhelinnumero')).toBeVisible();
  await field(page, 'Puhelinnumero').fill('+358 00 765 4321');
  await identify(page, context, 'Epäonnistui');
  await expect(seen(page, 'Jotain meni vikaan')).toBeVisible();
  await button(page, 'Sulje').last().click();
  // The row still bears the old number, so the failed identification has changed nothing.
  await button(page, '+358000000001').click();

  // The customer leaves the bank's page and begins anew.
  await field(page, 'Puhelinnumero').fill('+358 00 765 4321');
  // Keeps the bank's page at hand in order to close it without a choice.
  const abandoned = context.waitForEvent('page');
  await button(page, 'Jatka tunnistautumiseen').click();
  await (await abandoned).close();
  // Sooner, it would be the second press of a double one.
  await page.waitForTimeout(500);
  await identify(page, context, 'Valmis');
  await expect(seen(page, 'Kiitos, puhelinnumero päivitetty!')).toBeVisible();
  await button(page, 'Sulje').last().click();
  // The number is shown with the spaces it was typed with.
  await expect(button(page, '+358 00 765 4321')).toBeVisible();
  await signInAnew(page, 'aino@kovra.example');
  await expect(button(page, '+358 00 765 4321')).toBeVisible();
});

test('the bank confirms a new account number, which the back end has checked', async ({ page, context }) => {
  await openProfile(page, 'aino@kovra.example');
  await button(page, 'Vaihda tilinumero').click();
  const number = field(page, 'Uusi tilinumero');
  const refusal = seen(page, 'Tarkista tilinumero');
  await number.fill('fi12');
  await button(page, 'Jatka tunnistautumiseen').click();
  await expect(refusal).toBeVisible();
  await number.fill('FI1200000000000099');
  await expect(refusal).toHaveCount(0);
  // The number is checked over the network before the bank's page opens, so a lost connection ends
  // in the same refusal as a bad number.
  await withoutNetwork(page, async () => {
    await button(page, 'Jatka tunnistautumiseen').click();
    await expect(refusal).toBeVisible();
  });
  // The number is not typed again: a refusal caused by the network must not block the next try.
  await identify(page, context, 'Epäonnistui');
  await expect(seen(page, 'Jotain meni vikaan')).toBeVisible();
  await inView(page.getByLabel('Takaisin')).click();
  // After the failure the old account number is still the current one.
  await expect(seen(page, 'FI00 0000 0000 0000 01')).toBeVisible();

  // Nothing is filled in here either. The field must have kept the new number through the failed
  // try, which the last check confirms.
  await identify(page, context, 'Valmis');
  await expect(seen(page, 'Kiitos, tilinumero päivitetty!')).toBeVisible();
  await button(page, 'Sulje').last().click();
  await signInAnew(page, 'aino@kovra.example');
  await button(page, 'Vaihda tilinumero').click();
  // Typed as FI1200000000000099, shown in groups of four.
  await expect(seen(page, 'FI12 0000 0000 0000 99')).toBeVisible();
});

test('the second factor is switched on and off by a code', async ({ page, demo }) => {
  // Serves both directions, as they differ in title and outcome alone. The first press of Jatka
  // asks for the code, the last one leaves the confirmation.
  const confirm = async (title: string, outcome: string) => {
    await button(page, title).click();
    await button(page, 'Jatka').click();
    await enterCode(page, demo.backend);
    await expect(seen(page, outcome)).toBeVisible();
    await button(page, 'Jatka').click();
  };
  await openProfile(page, 'aino@kovra.example');
  await button(page, 'Ota kaksoisvarmenne käyttöön').click();
  await withoutNetwork(page, async () => {
    await button(page, 'Jatka').click();
    // Waiting inside the block keeps the network away until the failure has shown.
    await button(page, 'Yritä uudelleen').waitFor();
  });
  await button(page, 'Yritä uudelleen').click();
  // The retry does send a code. It is taken and dropped, so that after two steps back confirm
  // starts with one of its own.
  await receiveCode(page, demo.backend);
  await inView(page.getByLabel('Takaisin')).click();
  await inView(page.getByLabel('Takaisin')).click();
  await confirm('Ota kaksoisvarmenne käyttöön', 'Kaksoisvarmenne on otettu käyttöön');

  await button(page, 'Kirjaudu ulos').click();
  // openProfile would not do here: it presses the tab straight after sign-in, but now a code is
  // asked for in between.
  await signIn(page, 'aino@kovra.example');
  await enterCode(page, demo.backend);
  await page.getByRole('tab', { name: 'Omat tiedot' }).click();
  await confirm('Poista kaksoisvarmenne käytöstä', 'Kaksoisvarmenne on otettu pois käytöstä');
  // This gets through without a code, which shows that the factor is really off.
  await signInAnew(page, 'aino@kovra.example');
  await expect(button(page, 'Ota kaksoisvarmenne käyttöön')).toBeVisible();
});

test('whoever acts for others changes the right number, and finds the same customer next time', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await signIn(page, 'mikael@kovra.example');
  // Whoever acts for several people picks one of them right after sign-in, here himself.
  await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  // His own language is Swedish, while the labels in this test are Finnish.
  await page.evaluate(() => window.testApp!.setLanguage('fi'));
  const profile = page.getByRole('tab', { name: 'Omat tiedot' });
  const choose = async (from: string, to: string) => {
    await profile.click();
    await button(page, from).click();
    await inView(page.getByRole('radio', { name: to })).click();
    // A choice leads to the holdings tab. Waiting for that and for the new name makes sure that
    // the switch is over before the profile is opened again.
    await expect(page.getByRole('tab', { name: 'Omistukset' })).toHaveAttribute('aria-selected', 'true');
    await expect(button(page, to)).toBeVisible();
    await profile.click();
  };
  await choose('Mikael Strandholm', 'Greta Strandholm');
  await expect(seen(page, 'Yhteystiedot')).toHaveCount(0);

  // The profile of the other customer has no contact section, so no row leads here and the route
  // is opened directly.
  await openRoute(page, 'ProfileChangePhone');
  await field(page, 'Puhelinnumero').fill('+358 00 999');
  await identify(page, context, 'Valmis');
  await button(page, 'Sulje').last().click();
  // The profile has to be back first, so that the form opened next is a new one that reads the
  // stored number.
  await button(page, 'Kirjaudu ulos').waitFor();
  await openRoute(page, 'ProfileChangePhone');
  await expect(seen(page, '+358 00 999')).toBeVisible();

  await inView(page.getByLabel('Takaisin')).click();
  await button(page, 'Kirjaudu ulos').click();
  await signIn(page, 'mikael@kovra.example');
  // The sign-in brings his own language along.
  await page.getByRole('tab', { name: 'Egna uppgifter' }).waitFor();
  await page.evaluate(() => window.testApp!.setLanguage('fi'));
  // Pressing the button with her name works only if she is still the chosen customer after the new
  // sign-in.
  await choose('Greta Strandholm', 'Mikael Strandholm');
  // His own number is untouched: the change went to the person he acted for.
  await expect(button(page, '+358000000001')).toBeVisible();
});

test('every row of the profile leads somewhere', async ({ page, context }) => {
  // Labels of the rows, each with the route name that the app reports once it is there.
  const targets = {
    Sijoitussuunnitelma: 'ProfileInvestmentProposal',
    Raporttitilaukset: 'ReportOrders',
    Raporttiarkisto: 'ReportArchive',
    'Päivitä henkilöllisyystodistus': 'IdentityCardPhotoId',
    'Vaihda tilinumero': 'ProfileChangeAccountNumber',
    Sopimukset: 'Contracts',
    Tiedotteet: 'Info',
    Tapahtumat: 'ReportTransactions',
    'Style guide': 'StyleGuide',
    Testaus: 'ProfileTesting',
  };
  await openProfile(page, 'aino@kovra.example');
  for (const [row, route] of Object.entries(targets)) {
    await button(page, row).click();
    // Polled, because the route may change only some time after the click. The row's label is the
    // message, so a failure names the row.
    await expect.poll(() => page.evaluate(() => window.testApp!.appStore.currentRoute), row).toBe(route);
    await openRoute(page, 'Profile');
  }
  // This row leaves the app for a new page, so its address is checked in place of a route.
  const form = context.waitForEvent('page');
  await button(page, 'Päivitä asiakastietosi (KYC)').click();
  expect((await form).url()).toContain('/aspa16/');
});
