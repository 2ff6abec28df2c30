import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { groupBy } from '@core/helpers/groupBy';
import type { RouteName } from '@core/navigation/routeParams';
import { fiTranslation } from '@translations/fiTranslation';
import { openRoute } from './openRoute';
import { allScreens } from './screens/allScreens';
import { faultsInPage } from './screens/faultsInPage';
import type { Screen } from './screens/screen';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

// A record of every step would take longer than the steps. Each fault comes with a picture instead.
test.use({ trace: 'off' });

const textNamespaces = Object.keys(fiTranslation);
const SHOWN_ELEMENTS = 3;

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
  const byCustomer = groupBy(rows, ([, { customer = 'aino' }]) => customer ?? 'nobody');
  return [...byCustomer].flatMap(([customer, ofCustomer]) =>
    ['fi', 'sv'].map((language) => ({ area, customer, language, screens: ofCustomer })),
  );
});

for (const { area, customer, language, screens } of visits) {
  test(`nothing is wrong with the ${area} screens of ${customer} (${language})`, async ({ page }, info) => {
    test.setTimeout(20_000 + 5_000 * screens.length);
    const settled = whenSettled(page);
    await page.goto('/');
    if (customer !== 'nobody') await signIn(page, `${customer}@kovra.example`);
    const first = customer === 'nobody' ? 'SignIn' : 'Home';
    await page.waitForFunction((route) => window.testApp?.registeredRoutes().includes(route), first);
    await page.evaluate((to) => window.testApp?.setLanguage(to), language);
    await page.evaluate(axe.source);

    const report: string[] = [];
    for (const [name, screen] of screens) {
      await openScreen(page, name, screen);
      const faults = [
        ...(await settled()),
        ...(await strayed(page, name)),
        ...(await page.evaluate(faultsInPage, textNamespaces)),
        ...(await accessibilityFaults(page)),
      ];
      if (!faults.length) continue;
      const picture = info.outputPath(`${name}.png`);
      await page.screenshot({ path: picture });
      report.push(`\n${name}, seen in ${picture}`, ...faults.map((fault) => `  ${fault}`));
    }
    if (report.length) throw new Error(`Mend these screens:\n${report.join('\n')}\n`);
  });
}

test('every registered route stands in a table', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await page.waitForFunction(() => window.testApp?.registeredRoutes().includes('Home'));

  const known = new Set(Object.values(allScreens).flatMap((screens) => Object.keys(screens)));
  const unknown = async () =>
    (await page.evaluate(() => window.testApp!.registeredRoutes())).filter((route) => !known.has(route));
  // A navigator registers its own routes once it is opened, and counts as a screen until then.
  for (const route of await unknown()) {
    await openRoute(page, route as RouteName);
    await page.waitForTimeout(500);
  }
  expect(await unknown(), 'Give each a row in the table of its area, in e2e/screens/').toEqual([]);
});
