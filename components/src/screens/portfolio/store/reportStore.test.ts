/*
 * Tests how ReportStore copes with replies that come late, fail or are cancelled, and how it picks
 * portfolios and start dates. The report service is mocked, and its requests stay open until a
 * test answers them, which lets replies arrive in any order. The requests are collected in the
 * order the store makes them, so tests find them by position. The customer and the portfolio list
 * are set on the shared appStore.
 */
import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/customer/customer';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import * as service from '@core/backend/reports/reportsService';
import { FROM_BEGINNING } from '@core/helpers/dateRanges';
import { ErrorCode } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import { ReportStore } from './reportStore';

jest.mock('@core/backend/reports/reportsService');
const reports = jest.mocked(service);

interface Request {
  customerId: number;
  answer: (reply?: object) => Promise<void>;
  fail: (error: unknown) => Promise<void>;
}

/**
 * setImmediate fires after the pending promise callbacks, so whatever the store does directly upon
 * a reply is done by then.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

/** Keeps every request waiting until the test answers it. */
function holdRequests(load: jest.Mock): Request[] {
  const requests: Request[] = [];
  load.mockImplementation(
    (customerId: number) =>
      new Promise((resolve, reject) => {
        // Recorded at the moment of the call, so the index in the list is the order of the
        // requests.
        requests.push({
          customerId,
          // The comma expression first settles the request and then returns the wait for its
          // effects.
          answer: (reply = {}) => (resolve(reply), settled()) as Promise<void>,
          fail: (error) => (reject(error), settled()) as Promise<void>,
        });
      }),
  );
  return requests;
}

/**
 * Both changes happen in one MobX action, so reactions run once both are in place. Leaving out the
 * portfolios stands for a list that has not arrived yet.
 */
const view = (customerId: number, portfolios?: Partial<ReportingPortfolio>[]) =>
  runInAction(() => {
    appStore.setCustomer({ customerId } as Customer);
    appStore.reportingPortfolioList = portfolios as ReportingPortfolio[];
  });

const worth = (marketValue: number) => ({ marketValue, assetClasses: [] });

let store: ReportStore;
let positions: Request[];
let indexes: Request[];

beforeEach(() => {
  // A new store and new request lists keep requests left open by one test out of the next.
  store = new ReportStore();
  positions = holdRequests(reports.getFilteredPositions as jest.Mock);
  indexes = holdRequests(reports.getFilteredCombinedIndex as jest.Mock);
  reports.getTransactionToken.mockResolvedValue({ success: true, response: 'token' });
});

/** What the portfolio screen does for each customer that comes into view. */
function open(customerId: number, portfolios: Partial<ReportingPortfolio>[] = []) {
  view(customerId, portfolios);
  store.reset();
  // Most callers drop this promise with void, because the requests it started are still waiting
  // for their answers.
  return store.init();
}

test('a late reply of the customer viewed before writes nothing', async () => {
  void open(1);
  void open(2);
  const [positionsOf1, positionsOf2] = positions;
  // Opening a customer makes two index requests, so the first pair belongs to customer 1 and the
  // second to customer 2.
  const [indexOf1, wholeIndexOf1, indexOf2, wholeIndexOf2] = indexes;

  await positionsOf2.answer(worth(200));
  await indexOf2.answer({ performance: 2 });
  await wholeIndexOf2.answer();
  // From here on the replies are out of date: two succeed and one fails, and neither kind may
  // change values or loading flags.
  await positionsOf1.answer(worth(100));
  await indexOf1.answer({ performance: 1 });
  await wholeIndexOf1.fail(ErrorCode.UNEXPECTED);

  expect([positionsOf1.customerId, positionsOf2.customerId]).toEqual([1, 2]);
  expect(store.customerId).toBe(2);
  expect(store.portfolioFiltered?.marketValue).toBe(200);
  expect(store.combinedIndex).toEqual({ performance: 2 });
  expect([store.loadingPositions, store.loadingCombinedIndex, store.loadingPortfolioIndex]).toEqual([
    false,
    false,
    false,
  ]);
});

test('a refresh keeps what is shown, another customer does not', async () => {
  void open(1);
  await positions[0].answer(worth(100));
  expect(store.token).toBe('token');

  // Same customer again: the failed refresh must leave the 100 in place.
  void open(1);
  await positions[1].fail(new Error('offline'));
  expect(store.portfolio?.marketValue).toBe(100);

  // With no new token to be had, a token kept from customer 1 would show up below.
  reports.getTransactionToken.mockResolvedValue({ success: false });
  void open(2);
  await positions[2].fail(new Error('offline'));
  expect([store.portfolio, store.token]).toEqual([undefined, '']);
});

test('a cancelled index load leaves its flag to the one that cancelled it', async () => {
  void open(1);
  void store.fetchIndex();
  // The first two index requests come from opening and the third from fetchIndex, so index 0 is
  // the cancelled one and index 2 its successor. The flag must stay up until that one ends, even
  // if it ends in a timeout.
  await indexes[0].fail(ErrorCode.ABORTERROR);
  expect(store.loadingCombinedIndex).toBe(true);
  await indexes[2].fail(ErrorCode.TIMEOUT);
  expect(store.loadingCombinedIndex).toBe(false);
});

test('all portfolios are selected once the first loads are done and the list is there', async () => {
  // No portfolio list yet, so the first request goes out with an empty selection.
  view(1);
  const started = store.init();
  expect(reports.getFilteredPositions.mock.lastCall?.[1]).toEqual([]);
  await Promise.all([...positions, ...indexes].map((request) => request.answer()));
  await started;
  expect(store.isInsuranceportfolioSelected).toBe(false);

  // The list arrives after the loads, and the selection must follow without another call to the
  // store.
  view(1, [{ id: 'a' }, { id: 'b', isInsurance: true }]);
  expect(store.selectedReportingPortfolios).toEqual(['a', 'b']);
  expect(store.isInsuranceportfolioSelected).toBe(true);

  await store.init();
  // A second init without a reset must not load the positions again.
  expect(positions).toHaveLength(1);
});

// Unrestricted, the request names no begin date and the store takes the start from the reply, cut
// to the day. Restricted, it asks from 2022-01-02 and keeps that date although the reply says
// 2019.
test.each([
  [false, '', '2019-03-01'],
  [true, '2022-01-02', '2022-01-02'],
])('from the beginning, restricted: %s', async (isRestricted, requestedStart, startDate) => {
  view(1, [{ id: 'a', isRestricted }]);
  store.selectAllReportingPortfolios();
  store.setDateRange(FROM_BEGINNING);
  void store.fetchIndex();
  // The seventh argument of the call is the begin date.
  expect(reports.getFilteredCombinedIndex.mock.lastCall?.[6]).toBe(requestedStart);
  await indexes[0].answer({ beginDate: '2019-03-01T00:00:00' });
  expect(store.startDate).toBe(startDate);
});
