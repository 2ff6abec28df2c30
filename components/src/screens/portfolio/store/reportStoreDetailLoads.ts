/*
 * Loads what accompanies the main reports: benchmarks, the price series of a security and its
 * purchase lots. Each function hands `runLoad` a request that reads customer, dates and selection
 * when it is called, and a `write` that puts the reply into the store. The store comes in as an
 * argument and is imported only as a type, so this module does not import the store's module at
 * run time.
 */
import { runInAction } from 'mobx';
import {
  getBenchMarkByPortfolioId,
  getBenchMarkByTicker,
  getBenchMarkList,
  getPortfoliosWithBenchMark,
  getPurchaseLotsByTicker,
} from '@core/backend/reports/reportsService';
import { getSecurityPrices } from '@core/backend/securityPrices/securityPricesService';
import { runLoad } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { benchmarkFromDate } from './reportPeriod';
import type { ReportStore } from './reportStore';

/**
 * A series found by ticker needs at least this many points: two points count as no series, three
 * are kept.
 */
const SHORTEST_SERIES = 3;

export const fetchBenchMarkList = (store: ReportStore) =>
  runLoad(store, {
    flag: 'loadingBenchMarkList',
    request: getBenchMarkList,
    write: (list) => (store.benchMarkList = list),
  });

/**
 * Passes a name instead of a flag, so no loading field of the store is tied to it.
 */
export const fetchPortfoliosWithBenchmark = (store: ReportStore) =>
  runLoad(store, {
    name: 'portfoliosWithBenchmark',
    request: () => getPortfoliosWithBenchMark(appStore.customerId),
    write: (reply) => {
      if (!reply) return;
      // Unlike `??`, this also turns an empty id into undefined.
      store.customerBenchmarkId = reply.customerIndex?.portfolioId || undefined;
      store.portfolioBenchmarkIds = reply.portfolioIndexes?.map(({ portfolioId }) => portfolioId) ?? [];
    },
  });

export const fetchBenchmarkByTicker = (store: ReportStore, securityId: string) =>
  runLoad(store, {
    flag: 'loadingBenchMarkIndex',
    request: () =>
      getBenchMarkByTicker(appStore.customerId, benchmarkFromDate(store), store.endDate, securityId),
    write: (series) => {
      // This reply is a bare series, so the composition left by an earlier portfolio benchmark
      // must be removed.
      store.benchmarkComposition = [];
      store.benchMarkIndex = Array.isArray(series) && series.length >= SHORTEST_SERIES ? series : [];
    },
  });

/**
 * Fills the same two fields under the same flag as the load by ticker, but accepts a series of any
 * length.
 */
export const fetchBenchmarkByPortfolioId = (store: ReportStore, portfolioId: string) =>
  runLoad(store, {
    flag: 'loadingBenchMarkIndex',
    request: () =>
      getBenchMarkByPortfolioId(appStore.customerId, benchmarkFromDate(store), store.endDate, portfolioId),
    write: (reply) => {
      store.benchMarkIndex = reply?.indexSeries ?? [];
      store.benchmarkComposition = reply?.indexData?.indexes ?? [];
    },
  });

export function fetchSecurityTimeSerie(store: ReportStore, ticker: string) {
  // Cleared before the request so that the prices of the previous security do not appear under the
  // new one. An unsuccessful reply leaves it undefined.
  runInAction(() => (store.securityPrice = undefined));
  return runLoad(store, {
    flag: 'loadingSecurityPrice',
    request: () => getSecurityPrices(ticker, store.startDate, store.endDate),
    write: ({ success, response }) => {
      if (success && response) store.securityPrice = response;
    },
  });
}

/**
 * Asks for the lots as of the end date within the selected portfolios; the start date plays no
 * part.
 */
export const fetchPurchaseLots = (store: ReportStore, ticker: string) =>
  runLoad(store, {
    flag: 'loadingPurchaselots',
    request: () =>
      getPurchaseLotsByTicker(appStore.customerId, ticker, store.endDate, store.selectedReportingPortfolios),
    write: ({ success, response }) => {
      if (success && response) store.purchaseLots = response;
    },
  });
