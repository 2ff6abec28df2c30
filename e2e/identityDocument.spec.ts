/*
 * Browser tests of renewing an identity document: a picture, then the expiry date, number and
 * issuer, then the upload. The first goes all the way with a fake camera, refused dates and a
 * failing upload, the second picks a file instead, and the third leaves while the upload is still
 * unanswered. What was sent is read from the requests that the demo back end has received, and the
 * helpers below are shared by all three.
 */
import type { Page } from '@playwright/test';
import type { startDemoBackend } from '../demo-backend/server';
import { installFakeCamera } from './fakeCamera';
import { inView, seen } from './inView';
import { whenSettled } from './screens/whenSettled';
import { expect, openRoute, signIn, test } from './test';

type Backend = Awaited<ReturnType<typeof startDemoBackend>>['backend'];

/**
 * Counted from today, so that the dates built on it do not expire as time passes.
 */
const nextYear = new Date().getFullYear() + 1;

async function openIdentityDocument(page: Page) {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await page.getByRole('tab', { name: 'Omat tiedot' }).click();
  await press(page, 'Päivitä henkilöllisyystodistus');
}

/** Below a header with the same button, if there is one. */
const press = (page: Page, name: string) =>
  inView(page.getByRole('button', { name, exact: true }))
    .last()
    .click();

/** The focus moves on to the month and the year by itself. */
async function fill(page: Page, day: number, month: number, year: number) {
  // Emptied from the year to the day, so that the focus ends in the day, where the typing starts.
  // The digits run together, 28 and 12 as "2812", so the numbers given must split in one way only:
  // a day 1 before a month 2 could be read as 12.
  for (const label of ['Vuosi', 'Kuukausi', 'Päivä']) await inView(page.getByLabel(label)).fill('');
  await page.keyboard.type(`${day}${month}${year}`);
  await inView(page.getByLabel('Henkilöllisyystodistuksen numero')).fill('XA1234567');
  await inView(page.getByLabel('Henkilöllisyystodistuksen myöntäjä')).fill('Helsingin poliisi');
}

/**
 * Failed attempts are counted too, as the list is one of requests and not of documents accepted.
 */
const uploads = ({ received }: Backend) =>
  received.filter(({ request }) => request === 'POST /document/identificationdocument/125849');

/** As the app shows it. */
async function pictureShown(page: Page) {
  // The address has the form "data:image/jpeg;base64,..." and the part after the comma is what the
  // upload carries as base64Image.
  const address = await inView(page.locator('img[src^="data:image/jpeg;base64,"]')).getAttribute('src');
  return address?.split(',')[1];
}

test('photographs an identity card until it is good, and sends it once it is accepted', async ({
  page,
  demo: { backend },
}) => {
  // The camera is refused the first time it is opened, so the way leads through the button that
  // asks for permission again.
  await installFakeCamera(page, 1);
  await openIdentityDocument(page);
  await press(page, 'Siirry ottamaan kuva');
  await press(page, 'Pyydä lupaa uudelleen');
  await press(page, 'Ota kuva');
  const first = await pictureShown(page);
  // The same label serves twice: here it gives up the picture just taken and brings the camera
  // back, and the next press takes the new one.
  await press(page, 'Ota kuva');
  await expect(inView(page.locator('video'))).toBeVisible();
  await press(page, 'Ota kuva');
  const second = await pictureShown(page);
  // The fake camera changes its colour at each opening, so equal pictures would mean that the old
  // one was kept.
  expect(second).not.toBe(first);
  await press(page, 'Hyväksyn');

  // A hundred years back. With 2027 as the next year this fills in 1926, and the message names
  // 2026-2126 as the years allowed.
  await fill(page, 9, 9, nextYear - 101);
  await press(page, 'Seuraava');
  await expect(seen(page, `${nextYear - 1}-${nextYear + 99}`)).toBeVisible();
  // A document that expires today counts as expired already. The fields are filled one by one here
  // because the digits of today's date may not split clearly when typed in a row.
  const today = new Date();
  await inView(page.getByLabel('Päivä')).fill(String(today.getDate()));
  await inView(page.getByLabel('Kuukausi')).fill(String(today.getMonth() + 1));
  await inView(page.getByLabel('Vuosi')).fill(String(today.getFullYear()));
  await press(page, 'Seuraava');
  await expect(seen(page, /todistuksesi on vanhentunut/)).toBeVisible();
  expect(uploads(backend)).toEqual([]);

  await fill(page, 7, 5, nextYear);
  // Only the first upload fails, so the retry goes through without the form being filled in again.
  backend.misbehaviour.rules = [{ match: 'identificationdocument', status: 500, times: 1 }];
  await press(page, 'Seuraava');
  await expect(seen(page, 'Tietojen lähetys epäonnistui')).toBeVisible();
  await press(page, 'Yritä uudelleen');
  await expect(seen(page, 'Kiitos, tiedot päivitetty!')).toBeVisible();

  // The app sends month and day without leading zeros, as in 2027-5-7, while the back end keeps
  // 2027-05-07, which is checked separately below.
  const sent = {
    customerName: 'Aino Maria Saarivirta',
    base64Image: second,
    expirationDate: `${nextYear}-5-7T00:00:00`,
    identityMethodIdentificationNumber: 'XA1234567',
    identityMethodIssuer: 'Helsingin poliisi',
  };
  // Twice the same body: the failed attempt and its retry. The picture is the second one, not the
  // one given up.
  expect(uploads(backend).map(({ body }) => body)).toEqual([sent, sent]);
  expect(backend.customers.get('125849')?.idValidity).toBe(`${nextYear}-05-07T00:00:00`);

  await press(page, 'Takaisin');
  await expect(inView(page.getByRole('button', { name: 'Seuraava' }))).toBeEnabled();
  await expect(inView(page.getByRole('progressbar'))).toHaveCount(0);
});

test('takes a picture from the library, also where another flow has led there', async ({
  page,
  demo: { backend },
}) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'IdentityCardPhotoId');
  // The wait must begin before the press, or the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Lataa kuva');
  // No real picture is needed: the test compares these very bytes with what was uploaded.
  const buffer = Buffer.from('a scanned passport');
  await (await chooser).setFiles({ name: 'passi.png', mimeType: 'image/png', buffer });
  await fill(page, 28, 12, nextYear);
  await press(page, 'Seuraava');
  await expect(seen(page, 'Kiitos, tiedot päivitetty!')).toBeVisible();
  await press(page, 'Sulje');
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName('Omat tiedot');
  expect(uploads(backend)).toMatchObject([{ body: { base64Image: buffer.toString('base64') } }]);
});

test('carries nobody back who has left while the document was sent', async ({ page, demo: { backend } }) => {
  await openIdentityDocument(page);
  await seen(page, 'Siirry ottamaan kuva').waitFor();
  // A picture placed in the store stands in for the camera step. The flag is cleared so that its
  // turning true below can only come from this upload.
  await page.evaluate(() => {
    window.testApp!.appStore.photoId = { uri: '', width: 1, height: 1, base64: 'eA==' };
    window.testApp!.appStore.identityCardUpdated = false;
  });
  await openRoute(page, 'IdentityCardValidity');
  await fill(page, 28, 12, nextYear);
  // The upload stays unanswered until it is let go, which leaves time to close the flow under it.
  backend.misbehaviour.rules = [{ match: 'identificationdocument', held: true }];
  await press(page, 'Seuraava');
  await expect(inView(page.getByRole('progressbar'))).toBeVisible();
  await press(page, 'Sulje');
  const profile = page.getByRole('tab', { name: 'Omat tiedot', selected: true });
  await profile.waitFor();
  backend.misbehaviour.letGo();
  // The flag shows that the app has dealt with the reply. Checked any earlier, the missing
  // thank-you would prove nothing.
  await page.waitForFunction(() => window.testApp!.appStore.identityCardUpdated);
  await whenSettled(page)();
  await expect(profile).toBeVisible();
  await expect(seen(page, 'Kiitos, tiedot päivitetty!')).toHaveCount(0);
});
