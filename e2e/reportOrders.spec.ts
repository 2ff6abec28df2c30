/*
 * Orders, changes and removes report packages through the screens, and compares the result with
 * the list that the demo backend keeps. Tests that check what was saved take that list from
 * reportPackages at the start and read it again later, as the backend changes it in place. Rules
 * in misbehaviour fail a reply or hold it until letGo, which gives the tests time to press twice,
 * go back, close or switch customer while a request is under way.
 */
import type { Page } from '@playwright/test';
import { reportPackages } from '../demo-backend/areas/reportPackages';
import { button, inView, seen } from './inView';
import { openDashboard, switchTo } from './reportSteps';
import { whenSettled } from './screens/whenSettled';
import { expect, openRoute, test } from './test';

const [AINO, MIKAEL, GRETA, COMPANY] = ['125849', '492967', '700101', '700102'];
const PACKAGES = '/Reports/packages/';

/**
 * A string has to match the whole name, while a pattern decides for itself how much it matches.
 */
const option = (page: Page, name: string | RegExp) =>
  inView(page.getByRole('radio', { name, exact: typeof name === 'string' }));
/**
 * The demo customers use the app in Finnish or in Swedish, so the placeholder is matched in both.
 */
const addresses = (page: Page) => inView(page.getByPlaceholder(/^(Vastaanottajan|Mottagarens)/));

/**
 * The button carries the value that is chosen now, so the first argument must be the present
 * value, or the placeholder Valitse where nothing is chosen yet.
 */
async function choose(page: Page, chosen: string, other: string) {
  await button(page, chosen).click();
  await option(page, other).click();
}

test('orders every package as it was chosen', async ({ page, demo }) => {
  const packages = reportPackages(demo.backend);
  // Kept as a number, since the list itself grows: slice(existing) later gives just the orders
  // made in this test.
  const existing = packages.length;
  await openDashboard(page, 'aino@kovra.example');

  await button(page, 'Tee uusi tilaus').click();
  await option(page, /^Varallisuuden kehitys/).click();
  await button(page, 'Tallenna').click();
  await expect(seen(page, 'Sähköposti puuttuu')).toBeVisible();
  await addresses(page).fill('oma@kovra.example');
  // While the reply is held, the second press of the double click comes during the save.
  // toMatchObject also compares the length of an array, so two orders instead of one would fail
  // below.
  demo.backend.misbehaviour.rules = [{ match: `POST /api/mobile${PACKAGES}`, held: true }];
  await button(page, 'Tallenna').dblclick();
  demo.backend.misbehaviour.letGo();
  await expect(seen(page, 'oma@kovra.example')).toBeVisible();
  expect(packages.slice(existing)).toMatchObject([
    {
      customerId: AINO,
      targetCustomerId: AINO,
      delivery: 'EveryThreeMonths',
      receivers: [{ email: 'oma@kovra.example' }],
      subscriptions: [
        { reportType: 'ProfitSummary', timePeriod: 'BeginningOfTheYear' },
        { reportType: 'Purchaselot', timePeriod: 'Latest' },
      ],
    },
  ]);

  // Nothing leads back into the saved order.
  await button(page, 'Takaisin').click();
  // The backend now has existing + 1 packages and the screen counts existing − 2, so three of them
  // are not this customer's to see here.
  await expect(seen(page, `Sinulla on ${existing - 2} tilausta`)).toBeVisible();
  await button(page, 'Näytä tilaukset').click();

  await button(page, 'Uusi raporttitilaus').click();
  await option(page, /^Kirjanpitäjän/).click();
  await option(page, 'Excel').click();
  await addresses(page).fill('tili@lasku.example');
  await button(page, 'Lisää vastaanottaja').click();
  // The new field takes the focus, which is why the address can be typed without choosing a field.
  // It repeats the first one to bring up the error for duplicates.
  await expect(addresses(page).nth(1)).toBeFocused();
  await page.keyboard.type('tili@lasku.example');
  await choose(page, '3 kk välein', 'Kuukausittain');
  await choose(page, '1. päivä', 'Kuun viimeinen päivä');
  await button(page, 'Tallenna').click();
  await expect(seen(page, 'Sähköposti on jo lisätty tilaukseen')).toBeVisible();
  await button(page, 'Poista').click();
  await button(page, 'Tallenna').click();
  await expect(seen(page, 'tili@lasku.example')).toBeVisible();
  // Skips the order made before. Excel reaches the first two reports, as Csv, while the other two
  // stay Pdf, and the last day of the month leaves deliveryDay null.
  expect(packages.slice(existing + 1)).toMatchObject([
    {
      delivery: 'LastDayOfMonth',
      deliveryDay: null,
      receivers: [{ email: 'tili@lasku.example' }],
      subscriptions: [
        { reportType: 'Purchaselot', timePeriod: 'LastDayOfMonth', format: 'Csv' },
        { reportType: 'Transactions', timePeriod: 'PreviousMonth', format: 'Csv' },
        { reportType: 'OpenTransactions', format: 'Pdf' },
        { reportType: 'CashAccountStatements', timePeriod: 'PreviousMonth', format: 'Pdf' },
      ],
    },
  ]);

  await button(page, 'Uusi raporttitilaus').click();
  await button(page, 'Valitse itse tilattavat raportit').click();
  // Pressed with no report chosen, to see the error before the first one is ticked.
  await button(page, 'Jatka').click();
  await expect(seen(page, 'Valitse raportti')).toBeVisible();
  await inView(page.getByRole('checkbox', { name: /^Salkkuraportti/ })).click();
  await choose(page, 'Viimeisin tieto', '15. päivä');
  await inView(page.getByRole('switch', { name: 'Erittely ostoerittäin' })).click();
  // The row beside a switch turns it too.
  await page.getByText('Erittely salkuittain').locator('visible=true').click();
  await button(page, 'Jatka').click();
  await addresses(page).fill('vero@lasku.example');
  await choose(page, '3 kk välein', 'Kerran vuodessa');
  await button(page, 'Tallenna').click();
  // A yearly delivery needs a month, and that is the one thing missing here.
  await expect(seen(page, 'Pakollinen tieto')).toHaveCount(1);
  await choose(page, 'Valitse', 'Helmikuu');
  await button(page, 'Tallenna').click();
  // An order in the demo data already goes to this address, so the new one makes two.
  await expect(seen(page, 'vero@lasku.example')).toHaveCount(2);
  // Helmikuu becomes month 2, and the day is 1 although nobody has chosen it. The day of the
  // report is a string, and the two switches show as sumLevel and level.
  expect(packages.slice(existing + 2)).toMatchObject([
    {
      delivery: 'YearlySpecificDay',
      deliveryDay: 1,
      deliveryMonth: 2,
      subscriptions: [
        {
          reportType: 'Purchaselot',
          timePeriod: 'SpecificDay',
          timePeriodDay: '15',
          sumLevel: 'Purchaselot',
          level: 'ByPortfolio',
        },
      ],
    },
  ]);
});

test('changes an order twice and removes it, also where replies fail', async ({ page, demo }) => {
  const packages = reportPackages(demo.backend);
  const [, , yearly] = packages;
  // The id is kept instead of the package, so that later checks look it up in the list as it then
  // is.
  const { id } = yearly;
  await openDashboard(page, 'aino@kovra.example');
  demo.backend.misbehaviour.rules = [{ match: PACKAGES, status: 500 }];
  await button(page, 'Näytä tilaukset').click();
  await expect(button(page, 'Uusi raporttitilaus')).toBeVisible();
  // Opened with a customer that has no such order while the list fails, the step offers a retry
  // instead of an empty form.
  await openRoute(page, 'ReportOrdersReports', { orderId: id, customerId: 'nobody' });
  await expect(button(page, 'Yritä uudelleen')).toBeVisible();
  demo.backend.misbehaviour.rules = [];
  await button(page, 'Takaisin').click();

  // Takes the last order on the screen, which has to be the yearly one whose id is checked. A
  // press on the checkbox turns the report over, whichever way it stood.
  const change = async (report: string) => {
    await button(page, 'Muokkaa').last().click();
    await inView(page.getByRole('checkbox', { name: report })).click();
    await button(page, 'Jatka').click();
    await button(page, 'Tallenna').click();
  };
  // Gives undefined once the package is gone, which is what the removal is checked by at the end.
  const typesOf = () => packages.find((each) => each.id === id)?.subscriptions.map((row) => row.reportType);

  // The list fails after the first change: the second must not begin from the old values.
  await expect(button(page, 'Muokkaa')).toHaveCount(3);
  // The first save fails once and leaves the form open, so Tallenna can be pressed again. The list
  // goes on failing after the save that succeeds.
  demo.backend.misbehaviour.rules = [
    { match: 'PUT', status: 500, times: 1 },
    { match: `GET /api/mobile${PACKAGES}`, status: 500 },
  ];
  await change('Tuottoraportti');
  await expect(seen(page, 'Jokin meni vikaan')).toBeVisible();
  await button(page, 'Tallenna').click();
  const retry = button(page, 'Yritä uudelleen');
  await expect(retry).toBeVisible();
  // Replaced before the retry, so that the list can load again, and the save of the second change
  // is held.
  demo.backend.misbehaviour.rules = [{ match: 'PUT', held: true }];
  await retry.click();

  // Whoever goes back while the order is being saved is led on to the list all the same.
  await change('Tiliote');
  await button(page, 'Takaisin').click();
  await expect(seen(page, 'Valitse raportit')).toBeVisible();
  demo.backend.misbehaviour.letGo();
  await expect(button(page, 'Uusi raporttitilaus')).toBeVisible();
  // Polled, since the released save may reach the backend a moment after the screen has changed.
  // Had the second change begun from the old values, the first would be missing here.
  await expect.poll(typesOf).toEqual(['ProfitSummary', 'CashAccountStatements', 'ProfitsOrLosses']);
  // Day, month and receiver were not touched, and have to come through both saves unchanged.
  expect(packages.find((each) => each.id === id)).toMatchObject({
    deliveryDay: 15,
    deliveryMonth: 2,
    receivers: [{ email: 'vero@lasku.example' }],
  });

  // The first removal fails, shows an alert and leaves the order where it is; the second one
  // succeeds.
  demo.backend.misbehaviour.rules = [{ match: 'DELETE', status: 500, times: 1 }];
  const remove = async () => {
    await button(page, 'Poista').last().click();
    await page.getByRole('button', { name: 'Vahvista', exact: true }).click();
    // Waits until the confirmation has gone, so that the next step does not meet it.
    await expect(seen(page, 'Vahvista poisto')).toHaveCount(0);
  };
  await remove();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(seen(page, 'vero@lasku.example')).toBeVisible();
  await remove();
  await expect(seen(page, 'vero@lasku.example')).toHaveCount(0);
  expect(typesOf()).toBeUndefined();
});

test('a slow save shows in the order that is opened again, and closes no other', async ({ page, demo }) => {
  const settled = whenSettled(page);
  await openDashboard(page, 'aino@kovra.example');
  const report = inView(page.getByRole('checkbox', { name: 'Tuottoraportti' }));
  // Leaves with the save still open: the wait is set up before the press and awaited before Sulje,
  // so the request is known to be out when the form closes.
  const saveSlowly = async () => {
    await button(page, 'Jatka').click();
    demo.backend.misbehaviour.rules = [{ match: 'PUT', held: true }];
    const save = page.waitForRequest((request) => request.method() === 'PUT');
    await button(page, 'Tallenna').click();
    await save;
    await button(page, 'Sulje').click();
  };
  await openRoute(page, 'ReportOrders');
  await button(page, 'Muokkaa').last().click();
  await report.click();
  await saveSlowly();
  await openRoute(page, 'ReportOrders');
  await expect(button(page, 'Uusi raporttitilaus')).toBeVisible();
  // As long as the save is held, the list offers no order for changing, so nobody can start from
  // values that are about to be replaced.
  await expect(button(page, 'Muokkaa')).toHaveCount(0);
  demo.backend.misbehaviour.letGo();
  // The button comes back once the reply has arrived, and the order then opens with the report
  // ticked.
  await button(page, 'Muokkaa').last().click();
  await expect(report).toBeChecked();

  await saveSlowly();
  await openRoute(page, 'ReportOrdersPackage');
  await option(page, /^Varallisuuden kehitys/).click();
  await addresses(page).fill('oma@kovra.example');
  // The save of the old order ends while a new one is being filled in. The address must still be
  // there afterwards, or the reply has closed or reset the wrong form.
  demo.backend.misbehaviour.letGo();
  await settled();
  await expect(addresses(page)).toHaveValue('oma@kovra.example');
  await button(page, 'Sulje').click();
  await expect(seen(page, /^Sinulla on \d+ tilausta/)).toBeVisible();
});

test('nothing ordered for one customer goes to another', async ({ page, demo }) => {
  const packages = reportPackages(demo.backend);
  const existing = packages.length;
  const settled = whenSettled(page);
  await openDashboard(page, 'mikael@kovra.example');

  // A step that is open leaves with its customer; the list is that of the next one, or none.
  await openRoute(page, 'ReportOrders');
  await button(page, 'Ändra').click();
  await button(page, 'Fortsätt').click();
  await expect(addresses(page)).toHaveValue('mikael@kovra.example');
  // Set before the switch, so that the next customer's list fails from its first request.
  demo.backend.misbehaviour.rules = [{ match: `GET /api/mobile${PACKAGES}${GRETA}`, status: 500 }];
  await switchTo(page, GRETA);
  await expect(addresses(page)).toHaveCount(0);
  await openRoute(page, 'ReportOrders');
  await expect(button(page, 'Försök på nytt')).toBeVisible();
  // A failed list must not fall back to the orders of the customer before.
  await expect(seen(page, 'mikael@kovra.example')).toHaveCount(0);
  demo.backend.misbehaviour.rules = [{ match: `GET /api/mobile${PACKAGES}${GRETA}`, held: true }];
  // Awaited before the next switch, so that this reply is sure to come too late for its own
  // customer.
  const lateList = page.waitForRequest((request) => request.url().endsWith(PACKAGES + GRETA));
  await button(page, 'Försök på nytt').click();
  await lateList;

  await switchTo(page, COMPANY);
  await openRoute(page, 'ReportOrders');
  await expect(seen(page, 'bokforing@strandholm.example')).toBeVisible();
  demo.backend.misbehaviour.letGo();
  await settled();
  // The same check as before the release: the late list must neither replace this one nor add to
  // it.
  await expect(seen(page, 'bokforing@strandholm.example')).toBeVisible();
  await expect(seen(page, 'greta@strandholm.example')).toHaveCount(0);

  // A save under way ends where it began, and leads the next customer nowhere.
  await openRoute(page, 'ReportOrdersPackage');
  await option(page, /^Rapporter om/).click();
  await addresses(page).fill('ny@strandholm.example');
  demo.backend.misbehaviour.rules = [{ match: `POST /api/mobile${PACKAGES}`, held: true }];
  // The address ends with the customer who is open at the time of the save, which shows that the
  // order left before the switch.
  const save = page.waitForRequest((request) => request.url().endsWith(PACKAGES + COMPANY));
  await button(page, 'Spara').click();
  await save;
  await switchTo(page, MIKAEL);
  demo.backend.misbehaviour.letGo();
  await settled();
  await expect(button(page, 'Visa beställningar')).toBeVisible();
  // Still one order, for the company it was begun for, though another customer was open when the
  // reply came. customerId is the one who signed in and targetCustomerId the one the reports are
  // about.
  expect(packages.slice(existing)).toMatchObject([{ customerId: MIKAEL, targetCustomerId: COMPANY }]);
});

test('asks for the terms first', async ({ page, demo }) => {
  await openDashboard(page, 'uuno@kovra.example');
  // Set after the dashboard is open, so the single failure meets the check that the press starts.
  demo.backend.misbehaviour.rules = [{ match: 'checkterms', status: 500, times: 1 }];
  await button(page, 'Tee uusi tilaus').click();
  await button(page, 'Yritä uudelleen').click();
  await button(page, 'Hyväksyn ehdot').click();
  await expect(option(page, /^Kirjanpitäjän/)).toBeVisible();
});

test('offers nothing to whom report orders are forbidden', async ({ page }) => {
  await openDashboard(page, 'valto@kovra.example');
  // Comes first, since a count of zero would also hold on a page that has not been drawn yet.
  await expect(button(page, 'Näytä raportit')).toBeVisible();
  await expect(button(page, 'Tee uusi tilaus')).toHaveCount(0);
});
