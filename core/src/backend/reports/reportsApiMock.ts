/*
 * Answers the report requests from canned data, some of them after a short delay. The yield
 * history is the part that changes: fetchYieldHistory stores a new version of it in module state,
 * and fetchPortfolio derives its figures from the stored one, so the two agree when they are
 * fetched together. That state lasts as long as the module and is shared by its users, so a reply
 * can depend on earlier calls. Of the arguments, at most the customer id has an effect.
 */
import { addDays } from 'date-fns/addDays';
import { TEST_CUSTOMER_ID } from '@core/backend/authentication/testCustomers';
import { formatDateDash } from '@core/helpers/formatDates';
import { wait } from '@core/helpers/wait';
import { logger } from '@core/logger';
import { cannedArchive } from './cannedArchive';
import {
  cannedBenchmark,
  cannedBenchmarkPoints,
  cannedBenchmarkSecurities,
  cannedCustomerBenchmarks,
} from './cannedBenchmarks';
import { cannedFeeReport, cannedProfitReport } from './cannedEvents';
import { cannedPortfolioList, cannedPositionsOf } from './cannedPortfolios';
import { positionsReply } from './cannedPositions';
import { cannedPurchaseLots } from './cannedPurchaseLots';
import { cannedReportPackages } from './cannedReportPackages';
import { cannedTransactionReport } from './cannedTransactions';
import { cannedYieldHistory } from './cannedYieldHistories';
import { toPortfolio, toPortfolioList } from './portfolio';
import { toPurchaseLots } from './purchaseLots';
import type { ReportsApi } from './reportsApi';
import { toYieldHistory, type YieldHistoryReply } from './yieldHistory';

const LOT_REPEATS = 4;

/**
 * The latest history handed out for each customer. An entry here takes precedence over the canned
 * one.
 */
const histories: Record<string, YieldHistoryReply> = {};
let lastCustomerId: number | undefined;
let callsForCustomer = 0;

/**
 * Falls back from the stored history to the canned one, then to that of the test customer. The
 * test customer must have one of the first two, or the recursion would not end.
 */
const historyOf = (customerId: number): YieldHistoryReply =>
  histories[customerId] ?? cannedYieldHistory(customerId) ?? historyOf(TEST_CUSTOMER_ID);

/** Moves the series to the current year; each further call for the same customer adds a day. */
function nextYieldHistory(customerId: number): YieldHistoryReply {
  // The copy is shallow, but it is enough: the end date and the series are replaced on the copy,
  // and `map` builds a new array, so the later push leaves the source series as it was.
  const history = { ...historyOf(customerId) };
  const thisYear = new Date().getFullYear();
  const yearShift = thisYear - Number(history.endDate?.slice(0, 4) ?? thisYear);
  history.twrTimeSerie = (history.twrTimeSerie ?? []).map(({ date, value }) => ({
    date: `${Number(date.slice(0, 4)) + yearShift}${date.slice(4)}`,
    value,
  }));
  // The count covers consecutive calls for one customer. After a change of customer the next call
  // adds no point.
  if (lastCustomerId !== customerId) callsForCustomer = 0;
  lastCustomerId = customerId;
  if (callsForCustomer > 0) {
    // The second call in a row finds a count of 1 and adds 0 days, which gives today; the third
    // gives tomorrow.
    const date = `${formatDateDash(addDays(new Date(), callsForCustomer - 1))}T00:00:00`;
    // The random part is a whole number from 0 to 100, so the level lies between 100 and 200, both
    // included.
    history.twrTimeSerie.push({ date, value: 100 + Math.floor(Math.random() * 101) });
    history.endDate = date;
  }
  callsForCustomer += 1;
  // Storing the result lets the next call build on it and lets fetchPortfolio see the same series.
  histories[customerId] = history;
  return history;
}

async function afterReportTime<Reply>(reply: Reply): Promise<Reply> {
  await wait(500);
  return reply;
}

export const reportsApiMock: ReportsApi = {
  async fetchPortfolio(customerId) {
    logger.devInfo('mock fetchPortfolio', customerId);
    await wait(100);
    // Read after the wait, not before it: a fetchYieldHistory started right after this call has
    // stored its new series by then.
    const history = historyOf(customerId).twrTimeSerie ?? [];
    return toPortfolio(positionsReply(cannedPositionsOf(customerId), history));
  },

  // The filters are ignored, so the reply is the whole portfolio of the test customer.
  fetchFilteredPositions: () => reportsApiMock.fetchPortfolio(TEST_CUSTOMER_ID, ''),

  async fetchPortfolioList(customerId) {
    logger.devInfo('mock fetchPortfolioList', customerId);
    await wait(100);
    return toPortfolioList(cannedPortfolioList);
  },

  async fetchYieldHistory(customerId) {
    logger.devInfo('mock fetchYieldHistory', customerId);
    // Before the wait, so that the portfolio asked for together with it has gained as much.
    const history = nextYieldHistory(customerId);
    await wait(100);
    return toYieldHistory(history);
  },

  async fetchFilteredCombinedIndex() {
    // This counts as a yield history call for the test customer: it can add a day to the stored
    // series, and it restarts the count if another customer came last.
    const history = await reportsApiMock.fetchYieldHistory(TEST_CUSTOMER_ID, '');
    const today = formatDateDash(new Date());
    return {
      beginDate: history.beginDate,
      startDate: history.beginDate,
      endDate: history.endDate,
      twrTimeSerie: history.timeSerieItems,
      marketValueChange: { oneMonth: 0.2, oneYear: 0.3, yearToDate: 1.2, total: 0.8 },
      performance: 0.5,
      sharpe: 1,
      volatility: 2,
      volatilityChange: 3,
      volatilityEndValue: { date: today, value: 4 },
      volatilityStartValue: { date: today, value: 5 },
      volatilityTimeSeries: [
        { date: today, value: 4 },
        { date: today, value: 5 },
      ],
      marketValueTimeSeries: [{ date: today, value: 4 }],
      performanceYtd: 1,
      performance1M: 1,
      performance1Year: 1,
      performance3M: 1,
      performanceLastYear: 1,
      performanceSinceInception: 1,
    };
  },

  async fetchPurchaseLotsByTicker() {
    await wait(100);
    // The list is repeated, not copied: three canned lots would give twelve entries, with each lot
    // object appearing four times.
    return toPurchaseLots(Array.from({ length: LOT_REPEATS }, () => cannedPurchaseLots).flat());
  },

  // A canned constant returned here is handed out itself, so a caller that changed it would change
  // the later replies too.
  fetchPurchaseLotsByCustomer: async () => cannedPurchaseLots,
  fetchReportingPortfolioList: async () => [],
  reportOrders: async () => cannedReportPackages,
  reportOrderSave: async () => undefined,
  reportOrderRemove: async () => undefined,
  hasAcceptedEmailReporting: async () => true,
  acceptEmailReporting: async () => true,
  reportArchive: async () => cannedArchive,
  fetchBenchmarkByTicker: async () => cannedBenchmarkPoints(),
  fetchBenchmarkByPortfolioId: async () => cannedBenchmark(),
  fetchBenchMarkList: async () => cannedBenchmarkSecurities,
  feeReport: () => afterReportTime(cannedFeeReport),
  profitReport: () => afterReportTime(cannedProfitReport),
  transactionReport: () => afterReportTime(cannedTransactionReport),
  transactionToken: () => afterReportTime({ value: '' }),
  fetchCustomerBenchMarkList: () => afterReportTime(cannedCustomerBenchmarks),
};
