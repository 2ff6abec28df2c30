/*
 * Keeps the state of the transactions report in MobX and derives from it the rows to list and the
 * options to offer. A load fetches the report for the current category and period, and computed
 * getters narrow its rows by portfolio first, then by instrument and type, or by reason for cash
 * events. The options of a filter come from rows that its own choice has not narrowed, so that
 * more can be added to it. When the customer changes, the report and the opened row are dropped,
 * but the category stays.
 */
import { computed, makeObservable, observableRef } from 'mobx';
import { getTransactionReport } from '@core/backend/reports/reportsService';
import type { Transaction, TransactionReport } from '@core/backend/reports/transactionReport';
import { PAST_YEAR } from '@core/helpers/dateRanges';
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
import { inLanguage } from '../reportNames';

/** Executed transactions, orders not yet settled, and events of the cash account. */
export type TransactionCategory = Transaction['transactionSource'];

type TextOf = (row: Transaction) => string;

/**
 * Filters on a text are given both language readers, and a match in either keeps the row.
 */
const finnishType: TextOf = (row) => row.transactionTypeName;
const swedishType: TextOf = (row) => row.transactionTypeNameSwedish;
const finnishReason: TextOf = (row) => row.reason;
const swedishReason: TextOf = (row) => row.reasonSwedish;

/** The transactions report: its category, period and filters, and the rows that they leave. */
export class TransactionStore extends FilteredReportStore {
  /** Outlives the screen and the customer. */
  transactionCategory: TransactionCategory = 'Paid';
  /**
   * Observed by reference, so a change has to assign a new array; a push would go unnoticed.
   */
  selectedReasons: readonly string[] = [];
  /**
   * Undefined before the first load, during a load and after a failed one. The written-out initial
   * value makes the property exist when makeObservable runs.
   */
  transactionReport?: TransactionReport = undefined;
  /** The one that the detail screen shows. */
  selectedTransaction?: Transaction = undefined;
  loadingTransactions = false;

  constructor() {
    super(PAST_YEAR);
    makeObservable(this, {
      transactionCategory: observableRef,
      selectedReasons: observableRef,
      transactionReport: observableRef,
      selectedTransaction: observableRef,
      loadingTransactions: observableRef,
      transactionsFilteredByPortfolios: computed,
      transactionsFilteredByInstruments: computed,
      transactionsFilteredByTransactionType: computed,
      filteredTransactions: computed,
      allPortfolios: computed,
      allInstruments: computed,
      allTransactionTypes: computed,
      allReasons: computed,
    });
    dropWithCustomer(() => {
      this.initializeTransactionLists();
      this.selectedTransaction = undefined;
    });
  }

  /**
   * Not a computed itself, but a computed that reads it still follows the category.
   */
  get isCashCategory() {
    return this.transactionCategory === 'Cash';
  }

  /**
   * A missing report and a report without a list both read as no rows.
   */
  private get transactions(): readonly Transaction[] {
    return this.transactionReport?.transactions ?? [];
  }
  /**
   * The base of the other filters. A row without a portfolio stays while none is chosen and drops
   * out once one is.
   */
  get transactionsFilteredByPortfolios() {
    return narrowed(
      this.transactions,
      valuesOf(this.selectedPortfolios),
      ({ portfolio }) => portfolio?.portfolioId,
    );
  }
  /**
   * Leaves the type filter out, because the type options are made from these rows.
   */
  get transactionsFilteredByInstruments() {
    return this.ofInstruments(this.transactionsFilteredByPortfolios);
  }
  /**
   * The counterpart for the instrument options: narrowed by type, but not by instrument.
   */
  get transactionsFilteredByTransactionType() {
    return this.ofTypes(this.transactionsFilteredByPortfolios);
  }
  /** The rows that are listed and totalled. */
  get filteredTransactions() {
    // Instrument and type choices are kept in the cash category but have no effect there, just as
    // reasons have none elsewhere.
    if (!this.isCashCategory) return this.ofTypes(this.transactionsFilteredByInstruments);
    return narrowed(
      this.transactionsFilteredByPortfolios,
      this.selectedReasons,
      finnishReason,
      swedishReason,
    );
  }
  private ofInstruments(rows: readonly Transaction[]) {
    return narrowed(rows, valuesOf(this.selectedInstruments), ({ securityId }) => securityId);
  }
  /** A type chosen in one language still holds after a change to the other. */
  private ofTypes(rows: readonly Transaction[]) {
    return narrowed(rows, this.selectedTransactionTypes, finnishType, swedishType);
  }

  /**
   * Reads the unfiltered rows, so a choice in any filter leaves these options as they are.
   */
  get allPortfolios() {
    return portfolioOptions(
      appStore.reportingPortfolioList,
      this.transactions.map(({ portfolio }) => portfolio),
    );
  }
  get allInstruments() {
    return instrumentOptions(this.transactionsFilteredByTransactionType);
  }
  // Of thousands of rows, none asks for the language by itself.
  get allTransactionTypes() {
    // A row named in one language alone offers no option, but a chosen type can still match it:
    // 'Osto' also finds a row without a Swedish name.
    const named = this.transactionsFilteredByInstruments.filter(
      (row) => finnishType(row) && swedishType(row),
    );
    return textOptions(named.map(inLanguage(finnishType, swedishType)));
  }
  get allReasons() {
    return textOptions(this.transactionsFilteredByPortfolios.map(inLanguage(finnishReason, swedishReason)));
  }

  isReasonSelected = (reason: string) => this.selectedReasons.includes(reason);
  addSelectedReason = (reason: string) => {
    this.selectedReasons = [...this.selectedReasons, reason];
  };
  removeSelectedReason = (reason: string) => {
    this.selectedReasons = this.selectedReasons.filter((selected) => selected !== reason);
  };
  initializeFilters() {
    super.initializeFilters();
    this.selectedReasons = [];
  }

  /** Loads nothing: the screen does. */
  setCategory = (category: TransactionCategory) => {
    // The loaded rows and the chosen filters stay as they are until the next fetchTransaction.
    this.transactionCategory = category;
  };
  initializeTransactionLists() {
    this.transactionReport = undefined;
  }

  /** Tells whether it went well. A load that a newer one has replaced has not failed. */
  async fetchTransaction(customerId: number): Promise<boolean> {
    let hasFailed = false;
    const startDate = formatDateDash(this.startDate);
    // Open orders are asked for without an end date, so that today's are included.
    const endDate = this.transactionCategory === 'Open' ? '' : formatDateDash(this.endDate);
    // Cleared before the request, so that rows of the former period or category are not shown
    // under the new one.
    this.initializeTransactionLists();
    await runLoad<TransactionStore, TransactionReport>(this, {
      flag: 'loadingTransactions',
      request: async () =>
        responseOf(await getTransactionReport(customerId, this.transactionCategory, startDate, endDate)),
      write: (report) => (this.transactionReport = report),
      // Set for a real failure alone; a replaced load leaves it false and the method returns true.
      fail: () => (hasFailed = true),
    });
    return !hasFailed;
  }
}

/**
 * The one instance that the list and the detail screen share.
 */
export const transactionStore = new TransactionStore();
