/*
 * Fills the store for a customer and loads the main reports: positions, the two indexes and the
 * token. `init` clears the old state, sets the default period and then runs the store's own
 * `fetchData`, which leads back to the functions below. Both indexes share `loadIndex` and differ
 * in filter, flag, abort key and target field.
 */
import { when } from 'mobx';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import {
  getFilteredCombinedIndex,
  getFilteredPositions,
  getTransactionToken,
} from '@core/backend/reports/reportsService';
import { FROM_BEGINNING } from '@core/helpers/dateRanges';
import { formatDateDash } from '@core/helpers/formatDates';
import { runLoad } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { type DrillDown, nothingChosen } from './drillDown';
import { indexBeginDate, startWithin } from './reportPeriod';
import type { ReportStore } from './reportStore';

/** Everything of the customer now viewed, unless the store holds it already. */
export async function init(store: ReportStore) {
  // Kept in a constant so that the later steps can tell whether the store still belongs to this
  // customer.
  const { customerId } = appStore;
  if (customerId === store.customerId) return;
  // The order counts: `reset` empties the selection, so the default period is worked out without
  // restrictions, and the dates must be set before any request reads them.
  store.reset();
  store.resetDateFilter();
  store.resetRestrictionFilters();
  // These three are not awaited, so `init` can finish before they do.
  void store.fetchToken();
  void store.fetchBenchMarkList();
  void store.fetchPortfoliosWithBenchmark();
  await runLoad(store, {
    name: 'everything',
    request: () => store.fetchData(),
    write() {
      // Set here and not at the start: until now the store holds 0, so another `init` would load
      // again. The wait below also ends when the store moves to another customer, and its effect
      // then selects nothing.
      store.customerId = customerId;
      // The list of portfolios loads on its own and may come later.
      when(
        () => appStore.reportingPortfolioList !== undefined || store.customerId !== customerId,
        () => store.customerId === customerId && store.selectAllReportingPortfolios(),
      );
    },
  });
}

export const fetchPositions = (store: ReportStore) =>
  runLoad(store, {
    flag: 'loadingPositions',
    // The four filters are left empty because the store narrows the positions itself. Only the end
    // date is sent, as positions are those of a single day.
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
  flag: 'loadingCombinedIndex' | 'loadingPortfolioIndex';
  /**
   * The two indexes use different keys, so `fetchData` can request both at once without one
   * cancelling the other.
   */
  abortKey: string;
  filter: DrillDown;
  write: (index: CombinedIndex) => void;
}

const loadIndex = (store: ReportStore, { abortKey, filter, write, ...load }: IndexLoad) =>
  runLoad(store, {
    ...load,
    // Levels that are not chosen are sent as empty strings.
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
    write: (index) => {
      write(index);
      // Only the period from the beginning takes its start date from the reply; other periods keep
      // the date already set. A reply without a begin date changes nothing.
      if (store.dateRange !== FROM_BEGINNING || !index.beginDate) return;
      store.startDate = startWithin(formatDateDash(index.beginDate), store.additionalFilterRestrictions);
    },
  });

/**
 * Each new index removes the benchmark shown beside the former one, so a caller who still wants it
 * must fetch it again afterwards.
 */
export function fetchIndex(store: ReportStore) {
  store.benchMarkIndex = [];
  store.benchmarkComposition = [];
  return loadIndex(store, {
    flag: 'loadingCombinedIndex',
    // Not the key of a single security's index, or opening a security would cancel this load.
    abortKey: 'reportStoreCombinedIndex',
    filter: store,
    write: (index) => (store.combinedIndex = index),
  });
}

/**
 * Ignores the drill-down, so this index can be compared with that of a chosen part.
 */
export const fetchPortfolioIndex = (store: ReportStore) =>
  loadIndex(store, {
    flag: 'loadingPortfolioIndex',
    abortKey: 'portfolioCombinedIndex',
    filter: nothingChosen,
    write: (index) => (store.portfolioCombinedIndex = index),
  });

export const fetchToken = (store: ReportStore) =>
  runLoad(store, {
    flag: 'loadingToken',
    request: () => getTransactionToken(appStore.customerId),
    write: ({ success, response }) => {
      if (success && response) store.token = response;
    },
  });
