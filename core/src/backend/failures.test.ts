/*
 * Pins down how the back end services behave when a request fails or its reply is unusable.
 * Services differ here: some resolve to a result with `success: false`, some to a plain fallback,
 * and others reject. Each test first sets the reply through `catchRequests` and then calls the
 * real service, so the whole path from HTTP to result is covered.
 */
import { catchRequests } from '@core/http/catchRequests';
import { ApiError } from '@core/http/errors';
import {
  getCustomer,
  getTupasCustomer,
  saveLanguage,
  updateIdentityCard,
  validateIban,
} from './customer/customerService';
import { getStrategyByRiskLevel } from './customer/proposalService';
import { createFundOrder, findFund, fundListAll, getOpenOrders } from './funds/fundService';
import { EmptyImpactResponse } from './impact/impact';
import { getCustomerImpact, getCustomerSdgProducts } from './impact/impactService';
import { getOrders } from './orders/ordersService';
import {
  getCustomerPortfolio,
  getFeeReport,
  getFilteredCombinedIndex,
  getReportOrders,
  getTransactionReport,
  reportsArchive,
} from './reports/reportsService';
import { deleteSavingsPlan } from './savingsPlan/savingsPlanService';
import { getSecurityPrices } from './securityPrices/securityPricesService';

// Jest lifts this above the imports, so the services load with the web storage in place of the
// device's own.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

/**
 * For services that hand on the error object and not a code such as "UNEXPECTED".
 */
const itself = { success: false, error: expect.any(ApiError) };

// Rows hold a name, a call and the outcome. The two `findFund` rows share the same 404: only with
// the second argument set does the result say "NOTFOUND".
test.each([
  ['getTransactionReport', () => getTransactionReport(1), { success: false, error: 'UNEXPECTED' }],
  ['findFund', () => findFund('X'), { success: false, error: 'UNEXPECTED' }],
  ['findFund, asked to tell', () => findFund('X', true), { success: false, error: 'NOTFOUND' }],
  ['validateIban', () => validateIban('FI1'), { success: false, response: 'FI1', error: 'UNEXPECTED' }],
  ['getFeeReport', () => getFeeReport(1, '', ''), itself],
  ['getStrategyByRiskLevel', () => getStrategyByRiskLevel(true, 5), itself],
  ['deleteSavingsPlan', () => deleteSavingsPlan(1), itself],
  ['getReportOrders', () => getReportOrders(1), { success: false }],
  ['fundListAll', () => fundListAll(), { success: false }],
  ['getCustomerSdgProducts', () => getCustomerSdgProducts(1), { success: false }],
  ['getCustomer', () => getCustomer(1), undefined],
  ['getTupasCustomer', () => getTupasCustomer(), null],
  ['getCustomerImpact', () => getCustomerImpact(1), EmptyImpactResponse],
])('after a failed request %s answers', async (_, call, expected) => {
  catchRequests(() => ({ status: 404 }));
  // Strict equality also counts members that are undefined, so a bare `success: false` means that
  // there is no `error` key at all.
  expect(await call()).toStrictEqual(expected);
});

// These services reject, so their callers need a catch. Most raise the `ApiError`, while the
// combined index raises a plain text.
test.each([
  ['getCustomerPortfolio', () => getCustomerPortfolio(1), expect.any(ApiError)],
  ['getOrders', () => getOrders(1), expect.any(ApiError)],
  ['getOpenOrders', () => getOpenOrders(1), expect.any(ApiError)],
  ['getSecurityPrices', () => getSecurityPrices('X', '', ''), expect.any(ApiError)],
  ['saveLanguage', () => saveLanguage(1, 'sv'), expect.any(ApiError)],
  ['getFilteredCombinedIndex', () => getFilteredCombinedIndex(1, [], '', '', '', '', '', ''), 'UNEXPECTED'],
])('after a failed request %s raises', async (_, call, expected) => {
  catchRequests(() => ({ status: 500 }));
  await expect(call()).rejects.toEqual(expected);
});

// An empty reply means no orders, but an object in place of a list must not pass for an empty
// list.
test.each([
  ['nothing', '', []],
  ['null', 'null', []],
  ['an error page', { message: 'Something went wrong' }, undefined],
])('orders after a reply of %s', async (_, body, orders) => {
  catchRequests(() => ({ body }));
  // The catch turns a rejection into undefined, the value that the error page row expects.
  expect(await getOpenOrders(1).catch(() => undefined)).toEqual(orders);
});

test.each([
  ['fundListAll', () => fundListAll()],
  ['getReportOrders', () => getReportOrders(1)],
  ['reportsArchive', () => reportsArchive(1)],
])('%s counts as failed when its reply is no list', async (_, call) => {
  // Called without a handler, the helper gives its default reply, which serves as the non-list
  // here.
  catchRequests();
  expect(await call()).toStrictEqual({ success: false });
});

test('an empty reply is no fund', async () => {
  catchRequests(() => ({ body: '' }));
  // A partial match, so the error code is left open.
  expect(await findFund('X', true)).toMatchObject({ success: false });
});

test.each([
  ['a fund', async () => (await findFund('X')).response],
  ['an index', () => getFilteredCombinedIndex(1, [], '', '', '', '', '', '')],
  ['a report', async () => (await getTransactionReport(1)).response],
])('what %s sends as null counts as left out', async (_, call) => {
  // The nulls sit at three depths: a member of the reply, an entry of a list and a member of such
  // an entry.
  catchRequests(() => ({ body: { ticker: 'X', none: null, items: [null, { id: 1, note: null }] } }));
  const sent = await call();
  // The first two are gone, but `note` keeps its null: the clearing doesn't reach inside list
  // entries.
  expect(sent).toEqual({ ticker: 'X', items: [{ id: 1, note: null }] });
});

test('a customer record without an id is none', async () => {
  catchRequests(() => ({ body: { fullName: 'Nobody' } }));
  expect(await getCustomer(1)).toBeUndefined();
});

// An absent flag is refused like a false one, though the request itself went through.
test.each([{ isSuccess: false }, {}])('an identity document answered by %j is not taken', async (body) => {
  catchRequests(() => ({ body }));
  expect(await updateIdentityCard({} as never, {} as never, {})).toMatchObject({ success: false });
});

// The same order is sent twice, and only the reply differs. An empty confirmation id leads to
// "CONFLICT" even though the request succeeded.
test('an order without an SMS confirmation is refused', async () => {
  const order = { securityId: 'X', orderType: 'BUY', isRecurring: false, customerId: 1 } as const;
  catchRequests(() => ({ body: { smsConfirmationId: '', fee: 2 } }));
  expect(await createFundOrder(order)).toEqual({ success: false, error: 'CONFLICT' });
  catchRequests(() => ({
    body: { smsConfirmationId: '77', fee: 2, feeValueEstimate: 1, assetContractId: 3 },
  }));
  // `assetContractId` is missing on purpose: the service passes on these three members and drops
  // the rest of the reply.
  const response = { smsConfirmationId: '77', fee: 2, feeValueEstimate: 1 };
  expect(await createFundOrder(order)).toEqual({ success: true, response });
});
