/*
 * Fetches reports from the back end and reads, saves and removes the packages ordered by e-mail.
 * Reads go through `report`, directly or by way of `reportRecord` and `reportList`, which tidy the
 * reply; some methods then convert it to the app's own types. Reads share one long timeout, while
 * the writes call `put`, `post` and `deleteApi` without it. A read with an abort key takes its
 * signal from the shared `abortService`, where a new read cancels an earlier one under the same
 * key. The language is taken from `appStore` at the time of the call, so texts already fetched do
 * not follow a later change.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { abortService } from '@core/http/abortService';
import { deleteApi, get, post, put, type Token } from '@core/http/http';
import { listOf, withoutNulls } from '@core/http/lists';
import { query } from '@core/http/url';
import { appStore } from '@core/stores/appStore';
import type { ArchiveItem } from './archive';
import type { BenchmarkPoint, BenchmarkReply, BenchmarkSecurity, CustomerBenchmarks } from './benchmark';
import type { CombinedIndex } from './combinedIndex';
import type { FeeReport } from './feeReport';
import { type Portfolio, toPortfolio, toPortfolioList } from './portfolio';
import type { PositionsReply } from './positionsReply';
import type { ProfitReport } from './profitReport';
import { type PurchaseLot, type PurchaseLotReply, toPurchaseLots } from './purchaseLots';
import type { ReportPackage, ReportPackageRequest } from './reportOrder';
import { type ReportingPortfolio, toReportingPortfolioList } from './reportingPortfolio';
import type { TransactionReport } from './transactionReport';
import { toYieldHistory, type YieldHistory, type YieldHistoryReply } from './yieldHistory';

/** Reports over many years may take the back end minutes. */
const REPORT_TIMEOUT_MS = 300_000;

/**
 * Follows the type of the portfolio's own `id`, so that the filters change with it.
 */
type PortfolioId = ReportingPortfolio['id'];

/** Dates are "YYYY-MM-DD"; an empty text stands for none. */
export interface ReportsApi {
  fetchPortfolio(customerId: number, token: Token): Promise<Portfolio>;
  fetchPortfolioList(customerId: number, token: Token): Promise<Portfolio[]>;
  /**
   * Five texts stand in a row here, and the types do not notice if two of them change places.
   */
  fetchFilteredPositions(
    customerId: number,
    portfolioIds: readonly PortfolioId[],
    assetClassId: string,
    assetCategoryId: string,
    assetAdditionalInfoId: string,
    ticker: string,
    endDate: string,
    token: Token,
  ): Promise<Portfolio>;
  fetchYieldHistory(customerId: number, token: Token): Promise<YieldHistory>;
  /**
   * Indexes that are wanted side by side need different values of `abortKey`; with the same one
   * the later request cancels the earlier.
   */
  fetchFilteredCombinedIndex(
    customerId: number,
    portfolioIds: readonly PortfolioId[],
    assetClassId: string,
    assetCategoryId: string,
    assetAdditionalInfoId: string,
    tickers: string,
    beginDate: string,
    endDate: string,
    token: Token,
    abortKey?: string,
  ): Promise<CombinedIndex>;
  fetchPurchaseLotsByTicker(
    customerId: number,
    ticker: string,
    date: string,
    token: Token,
    portfolioIds?: readonly PortfolioId[],
  ): Promise<PurchaseLot[]>;
  /**
   * Gives the lots as the back end sends them, while `fetchPurchaseLotsByTicker` converts them.
   */
  fetchPurchaseLotsByCustomer(customerId: number, date: string, token: Token): Promise<PurchaseLotReply[]>;
  fetchReportingPortfolioList(customerId: number, token: Token): Promise<ReportingPortfolio[]>;
  reportOrders(customerId: number, token: Token): Promise<ReportPackage[]>;
  /**
   * Resolves to nothing, so the id of a new package has to be read with `reportOrders`.
   */
  reportOrderSave(customerId: number, token: Token, order: ReportPackageRequest): Promise<void>;
  reportOrderRemove(customerId: number, token: Token, orderId: number): Promise<void>;
  hasAcceptedEmailReporting(customerId: number, token: Token): Promise<boolean>;
  acceptEmailReporting(customerId: number, token: Token): Promise<true>;
  reportArchive(customerId: number, token: Token): Promise<ArchiveItem[]>;
  /**
   * Here and in `fetchBenchmarkByPortfolioId` the token comes before the customer.
   */
  fetchBenchmarkByTicker(
    token: Token,
    customerId: number,
    fromDate: string,
    toDate: string,
    securityId: string,
  ): Promise<BenchmarkPoint[]>;
  fetchBenchmarkByPortfolioId(
    token: Token,
    customerId: number,
    fromDate: string,
    toDate: string,
    portfolioId: string,
  ): Promise<BenchmarkReply>;
  feeReport(customerId: number, token: Token, startDate: string, endDate: string): Promise<FeeReport>;
  fetchBenchMarkList(token: Token): Promise<BenchmarkSecurity[]>;
  profitReport(customerId: number, token: Token, startDate: string, endDate: string): Promise<ProfitReport>;
  transactionReport(
    customerId: number,
    token: Token,
    category: string,
    startDate: string,
    endDate: string,
  ): Promise<TransactionReport>;
  transactionToken(customerId: number, token: Token): Promise<{ value: string }>;
  fetchCustomerBenchMarkList(customerId: number, token: Token): Promise<CustomerBenchmarks>;
}

/**
 * The signal is made at the moment of the call, which ends the earlier request before the new one
 * starts. Without a key, or with an empty one, nothing is cancelled.
 */
const report = <Reply>(address: string, token: Token, abortKey?: string) =>
  get<Reply>(
    address,
    token,
    abortKey ? { signal: abortService.abortAndGetNewSignal(abortKey) } : null,
    REPORT_TIMEOUT_MS,
  );

/** For the reports that are kept as they come. */
const reportRecord = async <Reply extends object>(address: string, token: Token, abortKey?: string) =>
  withoutNulls(await report<Reply>(address, token, abortKey));

/**
 * `listOf` gets the reply before a caller maps over it, as `reportArchive` does.
 */
const reportList = async <Item>(address: string, token: Token, abortKey?: string) =>
  listOf(await report<Item[]>(address, token, abortKey));

export const reportsApi: ReportsApi = {
  fetchPortfolio: async (customerId, token) =>
    toPortfolio(
      await report(backendUrl`/Reports/positions/${customerId}?language=${appStore.currentLanguage}`, token),
    ),

  fetchPortfolioList: async (customerId, token) =>
    toPortfolioList(
      await report(
        backendUrl`/Reports/positions/${customerId}/portfolio?language=${appStore.currentLanguage}`,
        token,
      ),
    ),

  async fetchFilteredPositions(
    customerId,
    portfolioIds,
    assetClassId,
    assetCategoryId,
    assetAdditionalInfoId,
    ticker,
    endDate,
    token,
  ) {
    // `query` leaves out empty texts and lists and repeats the key for several portfolios: ['1',
    // '2'] gives `portfolioIds=1&portfolioIds=2`. The result brings its own "?", so it is simply
    // joined to the path.
    const filter = query({
      customerId,
      portfolioIds,
      assetClassId,
      assetCategoryId,
      assetAdditionalInfoId,
      ticker,
      endDate,
      calculateKeyFigures: true,
      addTransferredPortfolios: true,
      addCommitments: true,
      language: appStore.currentLanguage,
    });
    return toPortfolio(await report<PositionsReply>(backendUrl`/Reports/positions/filter` + filter, token));
  },

  fetchYieldHistory: async (customerId, token) =>
    toYieldHistory(await report<YieldHistoryReply>(backendUrl`/Reports/twr/${customerId}`, token)),

  // Calls that name no key share "combinedIndex", so a changed filter replaces the request still
  // under way.
  fetchFilteredCombinedIndex(
    customerId,
    portfolioIds,
    assetClassId,
    assetCategoryId,
    assetAdditionalInfoId,
    tickers,
    beginDate,
    endDate,
    token,
    abortKey = 'combinedIndex',
  ) {
    const filter = query({
      customerId,
      portfolioIds,
      assetClassId,
      assetCategoryId,
      assetAdditionalInfoId,
      tickers,
      calculateKeyFigures: true,
      addTransferredPortfolios: true,
      beginDate,
      endDate,
      addCommitments: true,
      language: appStore.currentLanguage,
    });
    return reportRecord(backendUrl`/Reports/combinedIndex/filter` + filter, token, abortKey);
  },

  async fetchPurchaseLotsByTicker(customerId, ticker, date, token, portfolioIds = []) {
    // The address below already has its "?", so the one that `query` puts first must become "&".
    // `replace` with a text changes the first match only. Two portfolios give
    // `&portfolioIds=1&portfolioIds=2&language=fi`.
    const filter = query({ portfolioIds, language: appStore.currentLanguage }).replace('?', '&');
    const address = backendUrl`/Reports/purchaselots/${customerId}/${ticker}?date=${date}` + filter;
    // The key does not contain the ticker: asking for a second ticker cancels the request for the
    // first, so lots of several tickers cannot be fetched at the same time.
    return toPurchaseLots(await report<PurchaseLotReply[]>(address, token, 'purchaselotsByTicker'));
  },

  // Has a key of its own and so does not disturb the lots of a single ticker.
  fetchPurchaseLotsByCustomer: (customerId, date, token) =>
    reportList(backendUrl`/Reports/purchaselots/${customerId}?date=${date}`, token, 'purchaselotsByCustomer'),

  // The reply may be a list or an object of portfolios by key; the conversion takes both.
  fetchReportingPortfolioList: async (customerId, token) =>
    toReportingPortfolioList(await report(backendUrl`/Reports/portfolios/${customerId}`, token)),

  // The packages are not converted here. `toEditModel` does that, and also copes with missing
  // subscriptions or receivers.
  reportOrders: (customerId, token) => reportList(backendUrl`/Reports/packages/${customerId}`, token),

  async reportOrderSave(customerId, token, order) {
    // An absent id and 0 both mean a new package and are posted; 301 is put to its own address.
    if (order.id) await put(backendUrl`/Reports/packages/${customerId}/${order.id}`, token, order);
    else await post(backendUrl`/Reports/packages/${customerId}`, token, order);
  },

  async reportOrderRemove(customerId, token, orderId) {
    await deleteApi(backendUrl`/Reports/packages/${customerId}/${orderId}/delete`, token);
  },

  // The answer comes wrapped in an object; callers get the bare boolean.
  hasAcceptedEmailReporting: async (customerId, token) =>
    (await report<{ value: boolean }>(backendUrl`/Reports/packages/${customerId}/checkterms`, token)).value,

  // Sends no body. `true` is returned only once the post has succeeded; a failure rejects instead
  // of giving `false`.
  async acceptEmailReporting(customerId, token) {
    await post(backendUrl`/Reports/packages/${customerId}/acceptterms`, token);
    return true;
  },

  // The list itself goes through `listOf`, and the nulls are then removed item by item.
  reportArchive: async (customerId, token) =>
    (await reportList<ArchiveItem>(backendUrl`/Document/archive/${customerId}`, token)).map(withoutNulls),

  // The order of the members in `query` is the order in the address, with `toDate` first. Empty
  // ones drop out, so without dates the address has neither.
  fetchBenchmarkByTicker: (token, customerId, fromDate, toDate, securityId) =>
    report(backendUrl`/Benchmarks/${customerId}` + query({ toDate, fromDate, securityId }), token),

  fetchBenchmarkByPortfolioId: (token, customerId, fromDate, toDate, portfolioId) =>
    report(
      backendUrl`/Benchmarks/${customerId}/extended` +
        query({ toDate, fromDate, portfolioId, language: appStore.currentLanguage }),
      token,
    ),

  // No abort key here: a second request leaves the first one running, as with `profitReport`.
  feeReport: (customerId, token, startDate, endDate) =>
    reportRecord(backendUrl`/ReportingEvent/fees/${customerId}` + query({ startDate, endDate }), token),

  fetchBenchMarkList: (token) => reportList(backendUrl`/Benchmarks/securities`, token),

  profitReport: (customerId, token, startDate, endDate) =>
    reportRecord(
      backendUrl`/ReportingEvent/profits/${customerId}` +
        query({ language: appStore.currentLanguage, startDate, endDate }),
      token,
    ),

  // The category is part of the path. Those other than "Latest" share one key, so moving from one
  // to another cancels the request before.
  transactionReport: (customerId, token, category, startDate, endDate) =>
    reportRecord(
      backendUrl`/ReportingEvent/transactions/${customerId}/${category}` + query({ startDate, endDate }),
      token,
      // The dashboard asks for the latest on its own: it must not cancel the report, nor the report the dashboard.
      category === 'Latest' ? 'latestTransactions' : 'transactionReport',
    ),

  // Hands over the object with its `value`, unlike `hasAcceptedEmailReporting`, which unwraps it.
  transactionToken: (customerId, token) => report(backendUrl`/ReportDocuments/token/${customerId}`, token),

  fetchCustomerBenchMarkList: (customerId, token) =>
    report(backendUrl`/Benchmarks/indexes/${customerId}`, token),
};
