import type { Page } from '@playwright/test';
import { openRoute } from '../e2e/openRoute';
import { whenSeen, withPage } from './browser';
import { longestFrame } from './frames';

const SLIDER_STEPS = 100;

/** From one end of the slider to the other and back. */
async function moveSlider(page: Page, index: number) {
  const slider = page.getByRole('slider').nth(index);
  const thumb = await slider.getByTestId('thumb').boundingBox();
  const track = await slider.boundingBox();
  if (!thumb || !track) throw new Error('There is no slider to move.');
  const y = thumb.y + thumb.height / 2;
  await page.mouse.move(thumb.x + thumb.width / 2, y);
  await page.mouse.down();
  for (let step = 0; step <= SLIDER_STEPS; step += 1) {
    await page.mouse.move(track.x + track.width * Math.abs(1 - (2 * step) / SLIDER_STEPS), y);
  }
  await page.mouse.up();
}

/** Whether the forecast of a proposal keeps up with the sums that a new customer tries. */
export const timeForecast = (appFolder: string) =>
  withPage(appFolder, async (page, demo, browser) => {
    await page.goto(demo.address);
    await openRoute(page, 'Questions', { screen: 'QuestionFirstProposal' });
    await whenSeen(page, 'Tuottoennuste');
    await page.getByRole('slider').last().scrollIntoViewIfNeeded();
    return longestFrame(browser, page, async () => {
      await moveSlider(page, 0);
      await moveSlider(page, 1);
    });
  });
