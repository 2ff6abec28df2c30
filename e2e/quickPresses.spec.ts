/*
 * Checks how the app treats presses that follow each other quickly: a second press must not hit
 * what the first one has just opened, but must count where nothing was opened. The table feeds one
 * test per row, which compares the accessible content of the page before and after the second
 * press. The last test stops the clock of the page and moves it by hand, so that its waits are
 * exact however slow the machine is.
 */
import type { RouteName } from '@core/navigation/routeParams';
import { button, heading, inView } from './inView';
import { openStep } from './screens/onboarding';
import { whenSettled } from './screens/whenSettled';
import { expect, openRoute, signIn, test } from './test';

/** Under each press comes something that the next one would change. */
const ways: readonly (readonly [opened: string, route: RouteName, ...presses: RegExp[]])[] = [
  ['a screen, and leaves the focus in its first field', 'Report', /^Tee uusi tilaus/, /^Varallisuuden/],
  ['the tab bar', 'MonthlyContract', /^Jatka/],
  ['a dialog, and what it has covered', 'ReportArchive', /^Valitse kuukausi/, /^Tammikuu/],
  ['a list over its button', 'Portfolio', /^1 vuosi/],
  ['another cross', 'QuestionPortfolioType', /^Salkkujen tarkempi/, /^Sulje/],
];

for (const [opened, route, ...presses] of ways) {
  test(`the second of two quick presses does nothing to ${opened}`, async ({ page }) => {
    const settled = whenSettled(page);
    await page.goto('/');
    await signIn(page, 'aino@kovra.example');
    await page.getByRole('tab').first().waitFor();
    await page.evaluate(() => {
      window.testApp!.appStore.fundId = 'KOVEUR';
    });
    if (route === 'QuestionPortfolioType') await openStep(page, route);
    else await openRoute(page, route);

    for (const name of presses) {
      // The table gives names alone, and a name can belong to a button or to a radio option, so
      // either is accepted.
      const [buttons, options] = [page.getByRole('button', { name }), page.getByRole('radio', { name })];
      await inView(buttons.or(options)).first().click();
      await settled();
      // Taken after the first press has had its effect. With two presses in a row of the table,
      // the second round starts from what the first one has left open.
      const before = await page.locator('body').ariaSnapshot();
      // The pointer has not moved since the click, so this press lands on whatever now lies there.
      // clickCount 2 makes the browser take it as the second half of a double click.
      await page.mouse.down({ clickCount: 2 });
      await page.mouse.up({ clickCount: 2 });
      await settled();
      expect(await page.locator('body').ariaSnapshot()).toBe(before);
    }
  });
}

test('both of two quick presses count where the first one opens nothing', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'ReportOrdersReports', { orderId: 'new' });
  const report = inView(page.getByRole('checkbox')).first();
  await report.click();
  // Three presses in all, from an empty box: on, off, on. If the last one were dropped, the box
  // would end up empty.
  await report.dblclick();
  await expect(report).toBeChecked();
});

test('a press that was meant for the question before does nothing to the one that its answer has opened', async ({
  page,
}) => {
  // Installed before the page loads, so that the timers of the app run on this clock from the
  // start.
  await page.clock.install();
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await openRoute(page, 'ContractStart');
  await button(page, 'Aloita').click();
  await heading(page, 'Tarkista että tietosi').waitFor();
  await openRoute(page, 'investmentAssets');
  await heading(page, 'säästöjä ja sijoituksia').waitFor();
  // The time lies a minute ahead because the clock can only be moved forward. From here on it
  // stands still except in runFor.
  await page.clock.pauseAt(Date.now() + 60_000);

  // Measured once and used for all later presses, so they hit the same spot whatever question is
  // shown there by then.
  const { x, y, width, height } = (await button(page, 'Seuraava').boundingBox())!;
  const answer = () => inView(page.getByRole('radio')).first().click();
  const goBack = () => page.evaluate(() => window.testApp!.goBack());
  const pressNext = () => page.mouse.click(x + width / 2, y + height / 2);
  // Each row acts first, then lets the time pass, then names the question expected. After the
  // first answer, presses at 250 ms and at 250 + 700 = 950 ms change nothing, while the one at 1
  // 200 ms leads on. After goBack a press counts at once, and in the last row a press on the
  // heading in between makes the next one count too.
  const steps: readonly [afterMs: number, question: string, ...acts: (() => Promise<void>)[]][] = [
    [250, 'muuta omaisuutta', answer],
    [700, 'muuta omaisuutta', pressNext],
    [250, 'muuta omaisuutta', pressNext],
    [250, 'Onko sinulla lainoja', pressNext],
    [0, 'muuta omaisuutta', goBack],
    [250, 'Onko sinulla lainoja', pressNext],
    [250, 'päivittäisten menojesi', pressNext],
    [250, 'kokemustasi sijoittajana', answer],
    [250, 'osa 1', () => heading(page, 'kokemustasi sijoittajana').click(), pressNext],
  ];
  for (const [afterMs, question, ...acts] of steps) {
    for (const act of acts) await act();
    await page.clock.runFor(afterMs);
    await expect(heading(page, question)).toBeVisible();
  }
});
