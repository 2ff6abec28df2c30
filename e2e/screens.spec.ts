/*
 * Opens the screens listed in allScreens one after another and gathers what is wrong with them.
 * The rows are grouped into visits by area and customer, and lookAt walks through one visit with
 * whatever findFaults it is given: the look of the page and axe in two languages, or what the bars
 * of an iPhone cover. Faults are collected over the whole visit and thrown together at the end.
 * The last test keeps the tables complete by comparing them with the routes that the running app
 * registers.
 */
import type { Page, TestInfo } from '@playwright/test';
import axe from 'axe-core';
import { ROUTE_FUNDS_INTRO } from '@core/constants/FundRoutes';
import { groupBy } from '@core/helpers/groupBy';
import type { RouteName } from '@core/navigation/routeParams';
import { fiTranslation } from '@translations/fiTranslation';
import { IPHONE_APP_FOLDER } from './exportApp';
import { openRoute } from './openRoute';
import { allScreens } from './screens/allScreens';
import { coveredInPage, SAFE_AREA } from './screens/coveredInPage';
import { faultsInPage } from './screens/faultsInPage';
import { fillIn } from './screens/fillIn';
import type { Screen } from './screens/screen';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

declare global {
  interface Window {
    /**
     * Exists in the page because axe.source is added as an init script before the page loads.
     */
    axe: typeof axe;
  }
}

// A record of every step would take longer than the steps. Each fault comes with a picture instead.
test.use({ trace: 'off' });

/**
 * A text key starts with one of these, which is how faultsInPage tells a key on screen from an
 * address or a file name.
 */
const textNamespaces = Object.keys(fiTranslation);
/**
 * With 12 places at fault the report says 12, but quotes the first three.
 */
const SHOWN_ELEMENTS = 3;

/**
 * A row's own way of opening goes first. Plain params are handed over as they are. A function of
 * params runs in the page, where the app lives, and its result stays there as a handle, so it need
 * not survive being copied out. Such a function is sent as source and can't use variables from
 * around it.
 */
async function openScreen(page: Page, name: RouteName, { params, open }: Screen) {
  if (open) return open(page);
  if (typeof params !== 'function') return openRoute(page, name, params as object | undefined);
  const app = await page.evaluateHandle(() => window.testApp!);
  return openRoute(page, name, await page.evaluateHandle(params as (app: unknown) => object, app));
}

/** A screen may lead on at once when it lacks something. */
async function strayed(page: Page, name: RouteName) {
  const shown = await page.evaluate(() => window.testApp!.appStore.currentRoute);
  return shown === name ? [] : [`it leads to ${shown} at once: its row lacks what it needs`];
}

async function accessibilityFaults(page: Page) {
  const violations = await page.evaluate(async () => {
    const ignored = [
      // The brand's own colours are lighter than the rule wants.
      'color-contrast',
      // A phone's screen has no landmarks.
      'region',
      // Browsers let the keyboard scroll by themselves.
      'scrollable-region-focusable',
      // A name may join two texts by a colon that is not seen.
      'label-content-name-mismatch',
    ];
    // Becomes one entry for each rule, such as { region: { enabled: false } }, the form axe takes.
    const rules = Object.fromEntries(ignored.map((rule) => [rule, { enabled: false }]));
    return (await window.axe.run({ resultTypes: ['violations'], iframes: false, rules })).violations;
  });
  return violations.flatMap(({ help, nodes }) => [
    `${help}, at ${nodes.length} places:`,
    ...nodes.slice(0, SHOWN_ELEMENTS).map(({ html }) => `  ${html.slice(0, 200)}`),
  ]);
}

/** One sign-in serves all screens that the same customer looks at. */
const visits = Object.entries(allScreens).flatMap(([area, screens]) => {
  const rows = Object.entries(screens) as [RouteName, Screen][];
  // The default covers a customer left out, who becomes aino; null passes it by and becomes
  // nobody, who looks without signing in.
  const byCustomer = groupBy(rows, ([, { customer = 'aino' }]) => customer ?? 'nobody');
  return [...byCustomer].map(([customer, ofCustomer]) => ({ area, customer, screens: ofCustomer }));
});

interface Look extends Pick<(typeof visits)[number], 'customer' | 'screens'> {
  language: string;
  /** What is wrong with the screen in view. */
  findFaults: () => Promise<string[]>;
}

async function lookAt(page: Page, info: TestInfo, { customer, screens, language, findFaults }: Look) {
  // Grows with the visit: 12 screens add 60 seconds to the usual limit.
  info.setTimeout(info.timeout + 5_000 * screens.length);
  const settled = whenSettled(page);
  await page.goto('/');
  if (customer !== 'nobody') await signIn(page, `${customer}@kovra.example`);
  const first = customer === 'nobody' ? 'SignIn' : 'Home';
  // Routes can be opened once the navigator that holds them is there. Without sign-in that is the
  // one with SignIn, otherwise the one with Home.
  await page.waitForFunction((route) => window.testApp?.registeredRoutes().includes(route), first);
  await page.evaluate((to) => window.testApp?.setLanguage(to), language);

  const report: string[] = [];
  for (const [name, screen] of screens) {
    await openScreen(page, name, screen);
    // The order matters: a screen that leads on does so while it settles, so the route is read
    // after that.
    const faults = [...(await settled()), ...(await strayed(page, name)), ...(await findFaults())];
    // Filled fields look different, with their labels moved onto the border, so a screen with
    // something to fill in is looked at twice.
    if (await fillIn(page)) faults.push(...(await settled()), ...(await findFaults()));
    if (!faults.length) continue;
    const picture = info.outputPath(`${name}.png`);
    await page.screenshot({ path: picture });
    // A fault seen both before and after filling in is told once.
    report.push(`\n${name}, seen in ${picture}`, ...[...new Set(faults)].map((fault) => `  ${fault}`));
  }
  // Thrown after the loop, so one faulty screen does not hide those behind it.
  if (report.length) throw new Error(`Mend these screens:\n${report.join('\n')}\n`);
}

for (const { area, ...visit } of visits) {
  for (const language of ['fi', 'sv']) {
    test(`nothing is wrong with the ${area} screens of ${visit.customer} (${language})`, async ({
      page,
    }, info) => {
      // Must come before lookAt opens the page, since an init script takes effect at the next
      // load.
      await page.addInitScript(axe.source);
      const findFaults = async () => [
        ...(await page.evaluate(faultsInPage, textNamespaces)),
        ...(await accessibilityFaults(page)),
      ];
      await lookAt(page, info, { ...visit, language, findFaults });
    });
  }
}

test.describe('on an iPhone', () => {
  test.use({ appFolder: IPHONE_APP_FOLDER });
  test.beforeEach(async ({ page }) => {
    const devTools = await page.context().newCDPSession(page);
    // Set before the test loads the app, and from the same numbers that coveredInPage measures by.
    // If the two differed, the app would lay itself out for other bars than those checked.
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: SAFE_AREA });
  });

  for (const { area, ...visit } of visits) {
    test(`no bar covers the ${area} screens of ${visit.customer}`, async ({ page }, info) => {
      const findFaults = () => page.evaluate(coveredInPage, SAFE_AREA);
      await lookAt(page, info, { ...visit, language: 'fi', findFaults });
    });
  }

  // Shows that coveredInPage does find something, as an empty result above would otherwise prove
  // little.
  test('what a bar covers is found', async ({ page }) => {
    await page.goto('/');
    await signIn(page, 'aino@kovra.example');
    await openRoute(page, ROUTE_FUNDS_INTRO);
    await page.getByText('Kovra Pohjola').first().waitFor();
    // With a header the free space starts at 47 + 44 = 91, so a text at 60 is covered; by the
    // clock alone, at 47, it would not be. The tab bar ends 34 above the lower edge, so a text
    // that ends at 50 lies behind it. Being fixed, neither can be scrolled out.
    await page.evaluate(() => {
      const text = (place: string) => `<p style="position: fixed; margin: 0; ${place}">${place}</p>`;
      document.body.insertAdjacentHTML('beforeend', text('top: 60px') + text('bottom: 50px'));
    });
    // Compared as a whole, so the screen's own texts and buttons must give no fault either.
    expect(await page.evaluate(coveredInPage, SAFE_AREA)).toEqual([
      '"top: 60px" lies under the clock or the header',
      '"bottom: 50px" stays behind the tab bar',
    ]);
  });
});

test('every registered route stands in a table', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await page.waitForFunction(() => window.testApp?.registeredRoutes().includes('Home'));

  const known = new Set(Object.values(allScreens).flatMap((screens) => Object.keys(screens)));
  const unknown = async () =>
    (await page.evaluate(() => window.testApp!.registeredRoutes())).filter((route) => !known.has(route));
  // A navigator registers its own routes once it is opened, and counts as a screen until then.
  const settled = whenSettled(page);
  // The list is taken once, before the loop; routes that register meanwhile are judged by the last
  // call.
  for (const route of await unknown()) {
    await openRoute(page, route as RouteName);
    await settled();
  }
  expect(await unknown(), 'Give each a row in the table of its area, in e2e/screens/').toEqual([]);
});
