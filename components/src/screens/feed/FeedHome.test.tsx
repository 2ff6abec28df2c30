/*
 * Drives the home feed through a mocked newsfeed API whose replies the tests hold back. Each call
 * to the API adds an entry to requests, in the order sent, and a test answers or fails it by
 * index, which lets replies arrive late or out of order. The customer, language and flags live in
 * the shared appStore, so beforeEach resets them and change alters them while the feed is on
 * screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { Customer } from '@core/backend/customer/customer';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { newsfeedApiMock } from '@core/backend/newsfeed/newsfeedApiMock';
import { emptyWarningNotice } from '@core/backend/version/version';
import { configStore } from '@core/config/configStore';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { FeedHome } from './FeedHome';

/**
 * Makes one feed entry for each title, each holding a single article of type 'other'.
 */
const articles = (...titles: string[]) =>
  titles.map((title) => ({
    itemType: 'NewsArticle',
    date: '',
    newsItems: [{ title, type: 'other' }],
  })) as FeedItem[];

/** The requests sent, each to be answered when the test wants it. */
let requests: { answer: (reply: unknown) => Promise<void>; fail: () => Promise<void>; refresh: boolean }[];

beforeEach(() => {
  configStore.environment = 'Mock';
  requests = [];
  jest.spyOn(newsfeedApiMock, 'feed').mockImplementation(
    (_token, _customer, _page, _start, refresh) =>
      new Promise((resolve, reject) =>
        requests.push({
          // Settling inside act lets React apply the resulting updates before the test looks at
          // the screen.
          answer: (reply) => act(async () => resolve(reply as FeedItem[])),
          fail: () => act(async () => reject(new Error('no network'))),
          refresh,
        }),
      ),
  );
  appStore.setCustomer({ customerId: 1 } as Customer);
  // The store outlives a test, so without this reset the language 'sv' set in one would carry over
  // to the next.
  Object.assign(appStore, {
    currentLanguage: 'fi',
    updateFeedCache: false,
    warningNotificationData: emptyWarningNotice,
  });
});

const show = async () => {
  render(<FeedHome />);
  // The empty act lets work started by the render settle, so that requests[0] exists when a test
  // reaches for it.
  await act(async () => undefined);
};
const change = (changes: Partial<typeof appStore>) => act(async () => void Object.assign(appStore, changes));

test('never shows the events of one customer to another', async () => {
  await show();
  await requests[0].answer(articles('Ainon uutinen'));
  expect(screen.getByText('Ainon uutinen')).toBeTruthy();

  // The old entry must be gone as soon as the customer changes, while request 1 is still
  // unanswered.
  await change({ activeCustomerMaybe: { customerId: 2 } as Customer });
  expect(screen.queryByText('Ainon uutinen')).toBeNull();
  await change({ activeCustomerMaybe: { customerId: 3 } as Customer });
  // Request 2 belongs to customer 3 and is answered first. The late reply to request 1, for
  // customer 2, must not replace it.
  await requests[2].answer(articles('Veikon uutinen'));
  await requests[1].answer(articles('Helvin uutinen'));
  expect(screen.getByText('Veikon uutinen')).toBeTruthy();
  expect(screen.queryByText('Helvin uutinen')).toBeNull();
});

test('keeps the old entries while they load in another language, and hides the box after a failure', async () => {
  await show();
  await requests[0].answer(articles('Uutinen'));
  await change({ currentLanguage: 'sv' });
  expect(screen.getByText('Uutinen')).toBeTruthy();
  await requests[1].fail();
  expect(screen.toJSON()).toBeNull();
});

test('shows twelve entries, an ongoing warning first', async () => {
  appStore.warningNotificationData = { ...emptyWarningNotice, ongoing: true, header: 'Huoltokatko' };
  await show();
  // The warning takes one of the twelve places, so 11 of the 20 articles remain.
  await requests[0].answer(articles(...Array.from({ length: 20 }, (_, index) => `Uutinen ${index + 1}.`)));
  expect(screen.getByText('Huoltokatko')).toBeTruthy();
  expect(screen.getAllByText(/^Uutinen/)).toHaveLength(11);
});

test('asks for fresh orders until a request has brought them', async () => {
  appStore.updateFeedCache = true;
  await show();
  await requests[0].fail();
  await change({ currentLanguage: 'sv' });
  // A reply that is no list shows nothing, yet it ends the asking: request 2 goes out with refresh
  // false.
  await requests[1].answer({ message: 'not a list' });
  expect(screen.toJSON()).toBeNull();

  await change({ currentLanguage: 'fi' });
  // The flag is raised while request 2, sent without refresh, is under way. Its answer must leave
  // the flag up, and raising it sends no fourth request.
  await change({ updateFeedCache: true });
  await requests[2].answer([]);
  expect(requests.map(({ refresh }) => refresh)).toEqual([true, true, false]);
  expect(appStore.updateFeedCache).toBe(true);
});
