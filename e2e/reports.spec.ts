/*
 * Walks the reports, the statements and the dashboard in a browser, against a demo backend that
 * can be told to hold, fail or replace answers. The first test follows the plain path to the
 * documents. The others put rules in demo.backend.misbehaviour, change the customer with switchTo
 * or press the retry buttons, and then check that no late, failed or empty answer is taken for
 * something else. A held answer stays out until letGo is called, and settled is awaited after
 * that, before the screen is judged.
 */
import type { Page } from '@playwright/test';
import { ibanOf } from '../demo-backend/data/archive';
import { startingContracts } from '../demo-backend/data/contracts';
import { inView, seen } from './inView';
import { openDashboard, switchTo } from './reportSteps';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

/**
 * Kept as text because they are pasted into addresses; switchTo turns them into numbers where it
 * compares.
 */
const [MIKAEL, GRETA, COMPANY, OSKAR] = ['492967', '700101', '700102', '700103'];

const button = (page: Page, name: string | RegExp) => inView(page.getByRole('button', { name }));

/** Opens a document, known by a part of its address: a browser may ask once more for the one before. */
async function openDocument(page: Page, name: string, address: string) {
  // Decoded first, so the wanted part can be written with plain slashes and letters even where the
  // address carries them escaped.
  const isWanted = (url: string) => decodeURIComponent(url).includes(address);
  // The wait starts before the click, or a quick answer could pass unheard. It listens on the
  // whole context, so an answer to another tab counts too.
  const reply = page.context().waitForEvent('response', (response) => isWanted(response.url()));
  await button(page, name).click();
  expect((await reply).status()).toBe(200);
}

test('leads from the dashboard to the documents of a year and a month, and to contracts', async ({
  page,
}) => {
  // Last year is over, so its April has passed on whatever day the test runs; this year's would
  // not have in January.
  const lastYear = new Date().getFullYear() - 1;
  await openDashboard(page, 'aino@kovra.example');
  await button(page, 'Näytä raportit').click();
  await button(page, new RegExp(`^${lastYear}$`)).click();
  await button(page, 'Valitse kuukausi: Tammikuu').click();
  await page.getByRole('button', { name: 'Huhtikuu' }).click();

  await openDocument(page, 'Kuukausiraportti PDF', `omavarallisuus/125849_${lastYear}_Huhtikuu`);

  // A plain string would match any name that contains it; the anchors ask for the whole name.
  await button(page, /^Tiliotteet$/).click();
  // April, chosen for the monthly report, still holds here, hence the statement that ends on the
  // 30th.
  await openDocument(page, `Tiliote - ${ibanOf('125849')}`, `BankStatement-${lastYear}-04-30`);

  await button(page, 'Takaisin').click();
  await button(page, 'Näytä sopimukset').click();
  const [contract] = startingContracts('125849');
  await openDocument(page, `${contract.contractName} PDF`, `/Contracts/125849/${contract.id}/contract.pdf`);
});

test('never shows the archive of one customer under the name of another', async ({ page, demo }) => {
  const ibans = (id: string) => seen(page, `Tiliote - ${ibanOf(id)}`);
  const settled = whenSettled(page);
  await openDashboard(page, 'mikael@kovra.example');
  await button(page, 'Visa rapporter').click();
  await button(page, /^Kontoutdrag$/).click();
  await expect(ibans(MIKAEL)).toBeVisible();

  // Two ways to have no archive: one customer's answer is still under way, the other's has failed.
  demo.backend.misbehaviour.rules = [
    { match: `archive/${COMPANY}`, held: true },
    { match: `archive/${OSKAR}`, status: 500 },
  ];
  // Listened for before the switch, and awaited after it, so that the next check runs while the
  // archive is surely asked for and unanswered.
  const lateArchive = page.waitForRequest((request) => request.url().endsWith(`archive/${COMPANY}`));
  await switchTo(page, COMPANY);
  await lateArchive;
  // The years on screen before belonged to the former customer and must be gone while the new ones
  // are awaited.
  await expect(button(page, /^\d{4}$/)).toHaveCount(0);

  await switchTo(page, OSKAR);
  await expect(button(page, 'Försök på nytt')).toBeVisible();
  // The company's archive arrives now, when another customer is in view. Neither its reports nor a
  // claim that there are none may appear.
  demo.backend.misbehaviour.letGo();
  await settled();
  await expect(seen(page, 'Inga rapporter')).toHaveCount(0);
  await expect(seen(page, 'Månadsrapporter')).toHaveCount(0);
  // New rules replace the old ones, so the retry for this customer no longer fails, while the next
  // customer gets an empty list.
  demo.backend.misbehaviour.rules = [{ match: `archive/${GRETA}`, body: [] }];
  await button(page, 'Försök på nytt').click();
  await button(page, /^Kontoutdrag$/).click();
  await expect(ibans(OSKAR)).toBeVisible();

  await switchTo(page, GRETA);
  await expect(seen(page, /^Inga rapporter/)).toBeVisible();
});

test('tells on the dashboard what could not be loaded from what there is not', async ({ page, demo }) => {
  // Matches what a box says about its contents. None of it may stand there while loading has
  // failed.
  const findings = seen(page, /^Ei |^Sinulla on/);
  demo.backend.misbehaviour.rules = [
    '/ReportingEvent/',
    '/Document/',
    '/Contracts/',
    '/Reports/packages',
  ].map((match) => ({ match, status: 500 }));
  await openDashboard(page, 'uuno@kovra.example');
  const retry = button(page, 'Yritä uudelleen');
  await expect(retry).toHaveCount(5);
  await expect(button(page, 'Tee uusi tilaus')).toBeVisible();
  await expect(findings).toHaveCount(0);

  demo.backend.misbehaviour.rules = [];
  // The locator is looked up anew at each turn, so the first button is the next one left. The
  // count goes 5, 4, 3 and so on to 0: one press mends one box.
  for (let left = 5; left > 0; left -= 1) {
    await retry.first().click();
    await expect(retry).toHaveCount(left - 1);
  }
  await expect(findings).toHaveText(['Ei tapahtumia', 'Ei raportteja', 'Ei sopimuksia', 'Ei toimeksiantoja']);
});

test('asks for nothing before the dashboard is opened, and then for the customer in view', async ({
  page,
  demo,
}) => {
  const settled = whenSettled(page);
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  // Filters the growing list at each call, which lets the poll below see requests that come later.
  const boxRequests = () => asked.filter((url) => /Latest|\/archive\/|Contracts\/\d|packages/.test(url));
  await page.goto('/');
  await signIn(page, 'mikael@kovra.example');
  await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  // The tabs behind the home tab are drawn later.
  await expect(page.getByText('Logga ut')).toBeAttached();
  await settled();
  expect(boxRequests()).toEqual([]);

  // The first customer's contracts stay out until the second customer's are on screen, so the late
  // answer has something to overwrite.
  demo.backend.misbehaviour.rules = [{ match: `Contracts/${MIKAEL}`, held: true }];
  await page.getByRole('tab').nth(2).click();
  await expect.poll(boxRequests).toHaveLength(5);
  await switchTo(page, GRETA);
  const contract = seen(page, startingContracts(GRETA)[0].contractName);
  await expect(contract).toBeVisible();
  demo.backend.misbehaviour.letGo();
  await settled();
  await expect(contract).toBeVisible();
  await expect(seen(page, startingContracts(MIKAEL)[1].contractName)).toHaveCount(0);
});
