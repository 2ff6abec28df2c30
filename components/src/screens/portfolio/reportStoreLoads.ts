/*
 * Fills the report store from the backend and guards it against replies that come too late. `init`
 * turns the store to the customer in view, starts the loads and marks the customer as held once
 * the main data has ended. The single loads go through `runLoad`, which raises their flag, makes
 * the request and lets only the newest run write. The two indexes share `loadIndex` and differ in
 * filter, abort key and target.
 */
import { runInAction, when } from 'mobx';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import {
  getFilteredCombinedIndex,
  getFilteredPositions,
  getTransactionToken,
} from '@core/backend/reports/reportsService';
import { FROM_BEGINNING } from '@core/helpers/dateRanges';
import { formatDateDash } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';
import { type DrillDown, nothingChosen } from './drillDown';
import { indexBeginDate, startWithin } from './reportPeriod';
import type { ReportStore } from './reportStore';
import { type LoadingFlag, runLoad } from './runReportLoad';

/** Nothing of another customer stays, not even a reply on its way. */
function turnTo(store: ReportStore, customerId: number) {
  // Comes before the flags: a run that is no longer the newest does not bring its own flag down,
  // so the flags below are lowered by hand.
  store.runs.cancelAll();
  store.loadingPurchaselots = false;
  store.loadingSecurityPrice = false;
  store.loadingBenchMarkIndex = false;
  // `shownCustomerId` is set at the start of a turn and `customerId` only at its end. After an
  // `init` that was broken off, a second one for the same customer therefore loads again but keeps
  // what is shown.
  if (store.shownCustomerId === customerId) return;
  store.shownCustomerId = customerId;
  store.portfolio = undefined;
  store.purchaseLots = [];
  store.token = '';
}

/** Everything of the customer now viewed, unless the store holds it already. */
export async function init(store: ReportStore) {
  const { customerId } = appStore;
  if (customerId === store.customerId) return;
  turnTo(store, customerId);
  // Must follow `turnTo`, which cancels the runs begun before it and would cancel this one too.
  const isNewest = store.runs.start('init');
  store.reset();
  store.resetDateFilter();
  store.resetRestrictionFilters();
  // These three are not waited for: `init` may end while the token or the benchmarks are still on
  // their way.
  void store.fetchToken();
  void store.fetchBenchMarkList();
  void store.fetchPortfoliosWithBenchmark();
  await store.fetchData();
  // A newer `init` has taken over; marking this customer now would make the store claim data it
  // does not hold.
  if (!isNewest()) return;
  runInAction(() => (store.customerId = customerId));
  // The list of portfolios loads on its own and may come later.
  when(
    () => appStore.reportingPortfolioList !== undefined,
    () => isNewest() && store.selectAllReportingPortfolios(),
  );
}

export const fetchPositions = (store: ReportStore) =>
  runLoad(store, {
    flag: 'loadingPositions',
    failure: 'Fetching positions was cancelled',
    // Reads customer, portfolios and end date when the request is made, so each run uses the
    // choices of that moment.
    request: () =>
      getFilteredPositions(
        appStore.customerId,
        store.selectedReportingPortfolios,
        '',
        '',
        '',
        '',
        store.endDate,
      ),
    write: (portfolio) => (store.portfolio = portfolio),
  });

interface IndexLoad {
  flag: LoadingFlag;
  failure: string;
  abortKey: string;
  filter: DrillDown;
  write: (index: CombinedIndex) => void;
}

/**
 * Takes out what concerns the index and passes flag and failure text on to `runLoad` untouched.
 */
const loadIndex = (store: ReportStore, { abortKey, filter, write, ...load }: IndexLoad) =>
  runLoad(store, {
    ...load,
    request: () =>
      getFilteredCombinedIndex(
        appStore.customerId,
        store.selectedReportingPortfolios,
        filter.assetClass ?? '',
        filter.selectedCategory ?? '',
        filter.selectedAdditionalInfo ?? '',
        filter.selectedPosition ?? '',
        indexBeginDate(store),
        store.endDate,
        abortKey,
      ),
    // Runs inside the action of `runLoad`, so observers see the index and the new start date
    // together. The date moves only when the range is from the beginning and the reply names its
    // first day; a range chosen otherwise stays.
    write: (index) => {
      write(index);
      if (store.dateRange !== FROM_BEGINNING || !index.beginDate) return;
      store.startDate = startWithin(formatDateDash(index.beginDate), store.additionalFilterRestrictions);
    },
  });

/**
 * The benchmark is emptied before the request, not on the reply. If the load fails, the old index
 * stays but without a benchmark beside it.
 */
export function fetchIndex(store: ReportStore) {
  store.benchMarkIndex = [];
  store.benchmarkComposition = [];
  return loadIndex(store, {
    flag: 'loadingCombinedIndex',
    failure: 'Fetching portfolio combined index was cancelled',
    // Not the key of a single security's index, or opening a security would cancel this load.
    abortKey: 'reportStoreCombinedIndex',
    filter: store,
    write: (index) => (store.combinedIndex = index),
  });
}

/**
 * Ignores the choices made in the store, so this index stays that of the selected portfolios as a
 * whole while `fetchIndex` follows the drill-down.
 */
export const fetchPortfolioIndex = (store: ReportStore) =>
  loadIndex(store, {
    flag: 'loadingPortfolioIndex',
    failure: 'Fetching filtered combined index was cancelled',
    abortKey: 'portfolioCombinedIndex',
    filter: nothingChosen,
    write: (index) => (store.portfolioCombinedIndex = index),
  });

export const fetchToken = (store: ReportStore) =>
  runLoad(store, {
    flag: 'loadingToken',
    failure: 'Fetching token failed',
    request: () => getTransactionToken(appStore.customerId),
    // An unsuccessful or empty reply keeps the earlier token. The flag still falls, and nothing is
    // logged, as only a rejected request reaches the log.
    write: ({ success, response }) => {
      if (success && response) store.token = response;
    },
  });
