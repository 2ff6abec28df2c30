/*
 * Loads the profit report for a customer and a period and keeps its two lists, of which
 * profitCategory picks the one in view. The computed values form a chain: rows are narrowed by
 * portfolio, then by instrument, then by transaction type, and what is left is listed. The options
 * for instruments and types come from branches of that chain that leave out the filter's own
 * choice. A load empties the lists and filters before it asks, and a change of customer empties
 * them too. The period has to be set before fetchProfitReport is called, which reads it at the
 * start.
 */
import { computed, makeObservable, observableRef } from 'mobx';
import type { CapitalGainItem, ProfitItem, ProfitReport } from '@core/backend/reports/profitReport';
import { getProfitReport } from '@core/backend/reports/reportsService';
import { LAST_YEAR } from '@core/helpers/dateRanges';
import { formatDateDash } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { runLoad } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { dropWithCustomer } from '@core/stores/customerData';
import { FilteredReportStore } from '../filters/FilteredReportStore';
import {
  instrumentOptions,
  narrowed,
  portfolioOptions,
  textOptions,
  valuesOf,
} from '../filters/reportFilters';
import { sortCapitalGainItems, sortProfitItems } from './sortProfits';

/** Capital gains and losses of sold lots, and income such as dividends and interest. */
export type ProfitCategory = 'CapitalGain' | 'Profit';

export type ProfitRow = CapitalGainItem | ProfitItem;

/** The report of realised profits: its two lists, its period and filters, and the rows that they leave. */
export class ProfitStore extends FilteredReportStore {
  /** Outlives the screen and the customer. */
  profitCategory: ProfitCategory = 'CapitalGain';
  /**
   * Tracked by reference: assign a new list, as a change inside the old one would go unnoticed.
   */
  capitalGainItems: readonly CapitalGainItem[] = [];
  profitItems: readonly ProfitItem[] = [];
  /** The one that the detail screen shows. */
  selectedProfitItem?: ProfitRow = undefined;
  loadingProfitReport = false;
  fetchingError = false;

  constructor() {
    super(LAST_YEAR);
    makeObservable(this, {
      profitCategory: observableRef,
      capitalGainItems: observableRef,
      profitItems: observableRef,
      selectedProfitItem: observableRef,
      loadingProfitReport: observableRef,
      fetchingError: observableRef,
      itemsFilteredByPortfolios: computed,
      itemsFilteredByInstruments: computed,
      itemsFilteredByTransactionType: computed,
      filteredProfitItems: computed,
      allPortfolios: computed,
      allInstruments: computed,
      allTransactionTypes: computed,
    });
    dropWithCustomer(() => {
      this.initializeLists();
      // A load leaves the selected row alone, so it has to be dropped here.
      this.selectedProfitItem = undefined;
      this.fetchingError = false;
    });
  }

  /** The rows in view are all of one kind. */
  isIncome = (_item: ProfitRow): _item is ProfitItem => this.profitCategory === 'Profit';

  get onlyOneInstrumentSelected() {
    return this.selectedInstruments.length === 1;
  }

  get items(): readonly ProfitRow[] {
    // A change of category shows the other list, already loaded, and leaves the selections as they
    // are.
    return this.profitCategory === 'Profit' ? this.profitItems : this.capitalGainItems;
  }
  /**
   * The step that all other filters build on. With nothing chosen, every row passes.
   */
  get itemsFilteredByPortfolios() {
    return narrowed(this.items, valuesOf(this.selectedPortfolios), ({ portfolioId }) => portfolioId);
  }
  get itemsFilteredByInstruments() {
    return narrowed(
      this.itemsFilteredByPortfolios,
      valuesOf(this.selectedInstruments),
      ({ securityId }) => securityId,
    );
  }
  /**
   * Skips the instrument step, so that choosing one instrument does not take the others off the
   * list of options.
   */
  get itemsFilteredByTransactionType() {
    return this.ofTypes(this.itemsFilteredByPortfolios);
  }
  /** The rows that are listed and totalled. */
  get filteredProfitItems() {
    return this.ofTypes(this.itemsFilteredByInstruments);
  }
  private ofTypes(rows: readonly ProfitRow[]) {
    return narrowed(rows, this.selectedTransactionTypes, ({ transactionTypeName }) => transactionTypeName);
  }

  /**
   * Takes all rows of the category, so no selection shrinks the choice of portfolios.
   */
  get allPortfolios() {
    return portfolioOptions(appStore.reportingPortfolioList, this.items);
  }
  get allInstruments() {
    return instrumentOptions(this.itemsFilteredByTransactionType);
  }
  /** As the back end words them. */
  get allTransactionTypes() {
    // Follows the chosen instruments but not the chosen types: if the rows of one security are all
    // "Myynti", that is the one type on offer.
    return textOptions(this.itemsFilteredByInstruments.map(({ transactionTypeName }) => transactionTypeName));
  }

  initializeLists() {
    this.capitalGainItems = [];
    this.profitItems = [];
    this.initializeFilters();
  }

  /** Every load starts without filters. */
  fetchProfitReport(customerId: number) {
    // Both dates are fixed before the request, so a later change of period cannot alter a load
    // under way.
    const [startDate, endDate] = [this.startDate, this.endDate].map(formatDateDash);
    this.fetchingError = false;
    this.initializeLists();
    return runLoad<ProfitStore, ProfitReport>(this, {
      flag: 'loadingProfitReport',
      request: async () => responseOf(await getProfitReport(customerId, startDate, endDate)),
      write: ({ capitalGainItems, profitItems }) => {
        // A reply may lack either list, which then counts as empty. The reply's own array is
        // sorted and kept.
        this.capitalGainItems = sortCapitalGainItems(capitalGainItems ?? []);
        this.profitItems = sortProfitItems(profitItems ?? []);
      },
      fail: () => (this.fetchingError = true),
    });
  }
}

export const profitStore = new ProfitStore();
