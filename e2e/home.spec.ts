/*
 * Browser tests of the home tab: what it shows, how an article opens and closes, and what happens
 * when customers are switched while replies fail or come late. The second test holds back chosen
 * replies through the rules of the demo back end, lets them go once another customer is in view,
 * and meanwhile has the marks on the page watched. The news are made up for each customer, so that
 * a mark found on the wrong page gives a mix-up away.
 */
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { switchCustomer, watchOwners } from './customerSwitch';
import { inView, seen } from './inView';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

test('shows what the customer owns and how it moves, and opens an article and closes it', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'aino@kovra.example');
  await expect(seen(page, '189 205,99 €')).toBeVisible();
  await expect(seen(page, 'Salkkusi kehitys viime kerrasta')).toBeVisible();
  await seen(page, 'Sinulla on avoimia toimeksiantoja').click();
  await expect(seen(page, 'Teit 1 500 € lisäsijoituksen Kovra Eurooppa')).toBeVisible();

  await seen(page, 'Vuosi päättyy vakaasti').click();
  await expect(page.frameLocator('iframe').first().getByText('Korkojen lasku')).toBeVisible();
  await inView(page.getByRole('button', { name: 'Takaisin' })).click();
  await expect(seen(page, 'Vuosi päättyy vakaasti')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

/**
 * The title carries the name, and the marks below look for that very title.
 */
const newsFor = (name: string): Partial<FeedItem>[] => [
  {
    itemType: 'NewsArticle',
    date: '2026-03-02T00:00:00',
    newsItems: [{ id: 1, title: `Nytt för ${name}`, type: 'other', contentItems: [], publishDate: '' }],
  },
];

/** What tells the three customers' pages apart: figures, news and open orders. */
const marks: Readonly<Record<string, string[]>> = {
  Mikael: ['3 034 878,55', 'Nytt för Mikael', 'Du har öppna uppdrag'],
  Greta: ['419 805,72', 'Nytt för Greta'],
  Oskar: ['1 782,15', 'Nytt för Oskar'],
};

test('never mixes two customers, whatever fails or comes late', async ({ page, demo }) => {
  const { misbehaviour } = demo.backend;
  const settled = whenSettled(page);
  const news = [
    { match: 'Newsfeed/combined/492967', held: true, body: newsFor('Mikael') },
    { match: 'Newsfeed/combined/700101', body: newsFor('Greta') },
    { match: 'Newsfeed/combined/700103', body: newsFor('Oskar') },
  ];
  // The news rules stand in a list of their own because the rules are replaced as a whole later
  // and the news must outlast that.
  misbehaviour.rules = [{ match: 'Reports/positions/700101', status: 500 }, ...news];
  await page.goto('/');
  // The wait begins before the sign-in that causes the request, as a request already sent would be
  // missed.
  const lateNews = page.waitForRequest(/Newsfeed.combined.492967/);
  await signIn(page, 'mikael@kovra.example');
  await expect(seen(page, '3 034 878,55 €')).toBeVisible();
  await lateNews;
  const owners = await watchOwners(page, marks);

  // Greta's figures fail, and Mikael's news come once she is viewed.
  await page.getByRole('button', { name: 'Greta Strandholm' }).click();
  const retry = inView(page.getByRole('button', { name: 'Försök på nytt' }));
  await expect(retry).toBeVisible();
  misbehaviour.letGo();
  await settled();
  // The failing positions rule is dropped here, so the retry below can succeed, and the first
  // customer's open orders are held from now on.
  misbehaviour.rules = [{ match: '492967/openOrders', held: true }, ...news];
  await retry.click();
  await expect(seen(page, 'Nytt för Greta')).toBeVisible();

  // Mikael's orders come once Oskar is viewed.
  const lateOrders = page.waitForRequest(/492967.openOrders/);
  await switchCustomer(page, 'Greta Strandholm', 'Mikael Strandholm');
  await expect(seen(page, '3 034 878,55 €')).toBeVisible();
  await lateOrders;
  await switchCustomer(page, 'Mikael Strandholm', 'Oskar Strandholm');
  await expect(seen(page, 'Nytt för Oskar')).toBeVisible();
  misbehaviour.letGo();
  await settled();
  // An empty entry lies between two names each time: the marks of one customer are gone before
  // those of the next appear, and the late replies have added no entry.
  expect(await owners.jsonValue()).toEqual(['Mikael', '', 'Greta', '', 'Mikael', '', 'Oskar']);

  // An article that was open closes with its customer.
  await seen(page, 'Nytt för Oskar').click();
  await switchCustomer(page, 'Oskar Strandholm', 'Mikael Strandholm');
  await seen(page, 'Du har öppna uppdrag').click();
  await expect(seen(page, 'Du gjorde en tilläggsplacering i 1 500 € Kovra Eurooppa')).toBeVisible();
});
