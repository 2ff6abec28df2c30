import type { Page } from '@playwright/test';
import { openRoute } from '../e2e/openRoute';
import { median, signInLargestCustomer, whenSeen, withPage } from './browser';

const PRESSES = 5;

/** How many rows there are, as the line under the list says. */
const rowCount = (page: Page) =>
  page.evaluate(() => /Näytetään \d+\/(\d+)/.exec(document.body.innerText)?.[1] ?? '');

/** From the press itself to the frame in which the number of rows has changed. */
async function timePress(page: Page, press: () => Promise<void>): Promise<number> {
  const former = await rowCount(page);
  const pressed = page.evaluate(
    () =>
      new Promise<number>((resolve) =>
        document.addEventListener('click', () => resolve(Date.now()), { capture: true, once: true }),
      ),
  );
  const changed = page.waitForFunction((before) => {
    const count = /Näytetään \d+\/(\d+)/.exec(document.body.innerText)?.[1];
    return count && count !== before && Date.now();
  }, former);
  await press();
  return Number(await (await changed).jsonValue()) - (await pressed);
}

/** All transactions of the largest customer: how soon the first rows follow the reply, and new ones a filter. */
export const timeTransactions = (appFolder: string) =>
  withPage(appFolder, async (page, demo) => {
    await signInLargestCustomer(page, demo);
    await openRoute(page, 'ReportTransactions');
    await whenSeen(page, 'Näytetään');

    await page.getByRole('button', { name: '1 vuosi', exact: true }).click();
    const answered = page.waitForEvent('requestfinished', (request) => /transactions/.test(request.url()));
    await page.getByRole('radio', { name: 'Alusta asti' }).click();
    // Awaited from before the reply: on a busy machine the page would have to wait for this process.
    const seen = whenSeen(page, 'Näytetään 20/');
    const { startTime, responseEnd } = (await answered).timing();
    const firstRows = (await seen) - (startTime + responseEnd);

    const rows = await rowCount(page);

    await page.getByRole('button', { name: 'Etsi arvopaperin nimen mukaan' }).click();
    const presses: number[] = [];
    for (let press = 0; press < PRESSES; press += 1) {
      presses.push(
        await timePress(page, () => page.getByRole('checkbox', { checked: false }).first().click()),
      );
    }
    return { firstRows, filter: median(presses), rows };
  });
