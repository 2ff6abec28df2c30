/*
 * A browser test of incomplete replies: records that lack fields must cost no more than the box
 * drawing them. The news come from a rule of the demo back end, while the positions are altered on
 * their way through the browser.
 */
import type { Page } from '@playwright/test';
import { inView, seen } from './inView';
import { expect, signIn, test } from './test';

/** Changes what the back end answers, on its way to the app. */
const change = <Reply>(page: Page, address: RegExp, edit: (reply: Reply) => void) =>
  page.route(address, async (route) => {
    // The back end is really asked, and its reply is edited in place; status and headers stay as
    // they came.
    const response = await route.fetch();
    const reply = await response.json();
    edit(reply);
    await route.fulfill({ response, json: reply });
  });

test('an odd record costs the box that draws it, and only until the data are sound', async ({
  page,
  demo,
}) => {
  const news = { itemType: 'NewsArticle', date: '', newsItems: [{ title: 'Uutinen', type: 'other' }] };
  const trade = {
    itemType: 'SecurityTransaction',
    date: '',
    securityTransactionItems: [{ securityTransaction: { transactionTypeName: 'Osto' } }],
  };
  demo.backend.misbehaviour.rules = [{ match: 'Newsfeed/combined', body: [trade, news] }];
  const positions = /Reports.positions.125849\?/;
  await change<{ marketValueChange?: object }>(page, positions, (reply) => delete reply.marketValueChange);

  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await expect(seen(page, '189 205,99 €')).toBeVisible();
  await expect(seen(page, 'Uutinen')).toBeVisible();
  const retry = inView(page.getByRole('button', { name: 'Yritä uudelleen' }));
  // One box fails, while the total and the news are drawn.
  await expect(retry).toHaveCount(1);

  // The retry now gets the whole reply. The news rule stays, so the box that recovers is the one
  // fed by the positions.
  await page.unroute(positions);
  await retry.click();
  await expect(seen(page, '1 vuosi')).toBeVisible();
  await expect(retry).toHaveCount(0);
});
