import type { Page } from '@playwright/test';
import { signInLargestCustomer, whenSeen, withPage } from './browser';
import { longestFrame } from './frames';

const PERIODS = ['1 vuosi', 'Alusta asti', '6 kuukautta', 'Vuoden alusta', 'Alusta asti'];
/** Longer than the list takes to fade out. */
const SETTLED_MS = 500;
const CURSOR_STEPS = 200;

const press = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').last().click();

async function changePeriods(page: Page) {
  for (const [index, period] of PERIODS.slice(1).entries()) {
    await press(page, PERIODS[index]);
    await press(page, period);
    await page.waitForTimeout(SETTLED_MS);
  }
}

/** From the first value to the last and back. */
async function followCursor(page: Page) {
  const line = await page.locator('svg path[stroke^="url"]').locator('visible=true').last().boundingBox();
  if (!line) throw new Error('There is no line to follow.');
  for (let step = 0; step <= CURSOR_STEPS; step += 1) {
    const share = 1 - Math.abs(1 - (2 * step) / CURSOR_STEPS);
    await page.mouse.move(line.x + line.width * share, line.y + line.height / 2);
  }
}

/** The tab of the largest customer: how soon it opens, and whether its chart keeps up with the finger. */
export const timePortfolio = (appFolder: string) =>
  withPage(appFolder, async (page, demo, browser) => {
    await signInLargestCustomer(page, demo);

    const pressed = Date.now();
    await page.getByRole('tab').nth(1).click();
    const opening = (await whenSeen(page, 'Tunnusluvut')) - pressed;
    return {
      opening,
      periodFrame: await longestFrame(browser, page, () => changePeriods(page)),
      cursorFrame: await longestFrame(browser, page, () => followCursor(page)),
    };
  });
