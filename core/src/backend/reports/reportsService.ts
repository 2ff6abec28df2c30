/*
 * Offers the report requests to the app and settles in which form a failure reaches the caller.
 * Each function hands a `Call` to one of four wrappers, which runs it through `request` with the
 * current client and an access token read for that call. `rethrowing` raises the failure again,
 * `withKind` returns an error kind, `withRawError` returns the caught error, and `withFlag` tells
 * only that the call failed. Exchanging one wrapper for another therefore changes what the callers
 * must handle.
 */
import { api } from '@core/backend/api';
import * as styles from '@core/backend/resultStyles';
import type { Token } from '@core/http/http';
import { succeeded } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';
import { type ReportOrder, toEditModel } from './reportOrder';
import { toReportOrder } from './reportOrderRequest';
import type { ReportsApi } from './reportsApi';
import type { ReportingPortfolio } from './reportingPortfolio';

/**
 * Receives the client and the token as arguments, so that the functions below need not look up
 * either.
 */
type Call<Reply> = (reports: ReportsApi, token: Token) => Promise<Reply>;

/**
 * Runs inside the wrappers' callbacks, so a failure to read the identity is handled just like a
 * failed request.
 */
async function request<Reply>(call: Call<Reply>): Promise<Reply> {
  const { accessToken } = await getIdentity();
  return call(api().reports, accessToken);
}

/**
 * The context text is passed on to the error handling. It need not equal the name of the exported
 * function, as with 'getBenchmarkByCustomerId' below.
 */
const rethrowing = <Reply>(context: string, call: Call<Reply>) =>
  styles.rethrowing(context, () => request(call));
/**
 * `withErrorKind` expects a finished service result, so the bare reply is wrapped by `succeeded`
 * here. The other three wrappers take the reply as it is.
 */
const withKind = <Reply>(context: string, call: Call<Reply>) =>
  styles.withErrorKind(context, async () => succeeded(await request(call)));
const withRawError = <Reply>(context: string, call: Call<Reply>) =>
  styles.withRawError(context, () => request(call));
const withFlag = <Reply>(context: string, call: Call<Reply>) => styles.withFlag(context, () => request(call));

export const acceptEmailReporting = (customerId: number) =>
  withFlag('acceptEmailReporting', (reports, token) => reports.acceptEmailReporting(customerId, token));

/**
 * The dates and the portfolio id are all strings, so the compiler does not notice when two of them
 * change places. The token comes first in the benchmark calls, unlike in most of the others.
 */
export const getBenchMarkByPortfolioId = (
  customerId: number,
  fromDate: string,
  toDate: string,
  portfolioId: string,
) =>
  rethrowing('getBenchmarkByCustomerId', (reports, token) =>
    reports.fetchBenchmarkByPortfolioId(token, customerId, fromDate, toDate, portfolioId),
  );

/**
 * Differs from the call above in its last argument, which names a security instead of a portfolio.
 */
export const getBenchMarkByTicker = (
  customerId: number,
  fromDate: string,
  toDate: string,
  securityId: string,
) =>
  rethrowing('getBenchmarkByTicker', (reports, token) =>
    reports.fetchBenchmarkByTicker(token, customerId, fromDate, toDate, securityId),
  );

export const getBenchMarkList = () =>
  rethrowing('getBenchMarkList', (reports, token) => reports.fetchBenchMarkList(token));

export const getCustomerPortfolio = (customerId: number) =>
  rethrowing('getCustomerPortfolio', (reports, token) => reports.fetchPortfolio(customerId, token));

export const getCustomerPortfolioList = (customerId: number) =>
  rethrowing('getCustomerPortfolioList', (reports, token) => reports.fetchPortfolioList(customerId, token));

/**
 * The caller gets the caught error in the result and has to check `success`, since nothing is
 * thrown.
 */
export const getFeeReport = (customerId: number, startDate: string, endDate: string) =>
  withRawError('getFeeReport', (reports, token) => reports.feeReport(customerId, token, startDate, endDate));

/** Raises the error kind itself: its callers tell "ABORTERROR" from the rest. */
export async function getFilteredCombinedIndex(
  customerId: number,
  portfolioIds: readonly ReportingPortfolio['id'][],
  assetClassId: string,
  assetCategoryId: string,
  assetAdditionalInfoId: string,
  tickers: string,
  beginDate: string,
  endDate: string,
  abortKey?: string,
) {
  // `withKind` turns the caught failure into an error kind first, and that kind is what gets
  // thrown below. With `rethrowing` the callers would receive the original error instead.
  const { success, response, error } = await withKind('getFilteredCombinedIndex', (reports, token) =>
    reports.fetchFilteredCombinedIndex(
      customerId,
      portfolioIds,
      assetClassId,
      assetCategoryId,
      assetAdditionalInfoId,
      tickers,
      beginDate,
      endDate,
      token,
      abortKey,
    ),
  );
  // A result without a response is raised too, so whoever gets a return value can use it without a
  // check.
  if (!success || !response) throw error;
  return response;
}

export const getFilteredPositions = (
  customerId: number,
  portfolioIds: readonly ReportingPortfolio['id'][],
  assetClassId: string,
  assetCategoryId: string,
  assetAdditionalInfoId: string,
  ticker: string,
  endDate: string,
) =>
  rethrowing('getFilteredPositions', (reports, token) =>
    reports.fetchFilteredPositions(
      customerId,
      portfolioIds,
      assetClassId,
      assetCategoryId,
      assetAdditionalInfoId,
      ticker,
      endDate,
      token,
    ),
  );

export const getPortfoliosWithBenchMark = (customerId: number) =>
  rethrowing('getCustomerBenchmark', (reports, token) =>
    reports.fetchCustomerBenchMarkList(customerId, token),
  );

export const getProfitReport = (customerId: number, startDate: string, endDate: string) =>
  withRawError('getProfitReport', (reports, token) =>
    reports.profitReport(customerId, token, startDate, endDate),
  );

/**
 * A failure comes back as an error kind in the result, so the caller must look at `success` before
 * using the lots.
 */
export const getPurchaseLotsByCustomer = (customerId: number, date: string) =>
  withKind('getPurchaseLotsByCustomer', (reports, token) =>
    reports.fetchPurchaseLotsByCustomer(customerId, date, token),
  );

/**
 * Without portfolio ids an empty list is sent on, not undefined.
 */
export const getPurchaseLotsByTicker = (
  customerId: number,
  ticker: string,
  date: string,
  portfolioIds: readonly ReportingPortfolio['id'][] = [],
) =>
  withKind('getPurchaseLots', (reports, token) =>
    reports.fetchPurchaseLotsByTicker(customerId, ticker, date, token, portfolioIds),
  );

/**
 * The conversion to edit models happens inside the call, so an order that cannot be converted
 * makes the whole result a failure, just as a failed request does.
 */
export const getReportOrders = (customerId: number) =>
  withFlag('getReportOrders', async (reports, token) =>
    (await reports.reportOrders(customerId, token)).map(toEditModel),
  );

export const getReportingPortfolioList = (customerId: number) =>
  rethrowing('getReportingPortfolioList', (reports, token) =>
    reports.fetchReportingPortfolioList(customerId, token),
  );

/**
 * A call with the customer id alone asks for the category 'Latest' with both dates empty.
 */
export const getTransactionReport = (customerId: number, category = 'Latest', startDate = '', endDate = '') =>
  withKind('getTransactionReport', (reports, token) =>
    reports.transactionReport(customerId, token, category, startDate, endDate),
  );

/**
 * The token text is taken out of its reply inside the call, so a reply that is null ends as a
 * failed result and does not throw at the caller.
 */
export const getTransactionToken = (customerId: number) =>
  withRawError(
    'getTransactionToken',
    async (reports, token) => (await reports.transactionToken(customerId, token)).value,
  );

export const getYieldHistory = (customerId: number) =>
  rethrowing('getYieldHistory', (reports, token) => reports.fetchYieldHistory(customerId, token));

export const hasAcceptedEmailReporting = (customerId: number) =>
  withFlag('hasAcceptedEmailReporting', (reports, token) =>
    reports.hasAcceptedEmailReporting(customerId, token),
  );

/**
 * The token stands between the two numbers in the client's call, while callers here pass the
 * customer id first and the order id second.
 */
export const removeReportOrder = (customerId: number, orderId: number) =>
  withFlag('removeReportOrder', (reports, token) => reports.reportOrderRemove(customerId, token, orderId));

export const reportsArchive = (customerId: number) =>
  withFlag('reportsArchive', (reports, token) => reports.reportArchive(customerId, token));

/** The body is built before the request, so the edit model stays whole for another try. */
export async function saveReportOrder(customerId: number, order: ReportOrder) {
  // This line lies outside `withFlag`: if the conversion throws, the returned promise rejects
  // instead of giving `{ success: false }`.
  const body = toReportOrder(order);
  return withFlag('updateReportOrder', (reports, token) => reports.reportOrderSave(customerId, token, body));
}
