/*
 * Keeps the period, the chosen options and the document token of a report in MobX fields, while
 * subclasses supply the lists to choose from. Choices are replaced as whole arrays, and a period
 * is set as a range together with its two dates, so observers see each change as a new reference.
 * Changing a choice or the period loads nothing here; the token is requested only through
 * fetchToken.
 */
import { computed, makeObservable, observableRef, runInAction } from 'mobx';
import { getTransactionToken } from '@core/backend/reports/reportsService';
import { CUSTOM_DATE_RANGE, dateRangeToDates } from '@core/helpers/dateRanges';
import { dateYearAgo, yesterday } from '@core/helpers/dates';
import { responseOf } from '@core/http/serviceResult';
import { outdateLoads, runLoad } from '@core/loading/runLoad';
import { dropWithCustomer } from '@core/stores/customerData';
import { dateRangeTitle } from './dateRangePresets';
import type { FilterOption } from './reportFilters';

/**
 * Compares by value alone, so an option whose label was made in another language still matches.
 */
const without = (options: readonly FilterOption[], { value }: FilterOption) =>
  options.filter((option) => option.value !== value);
const includes = (options: readonly FilterOption[], { value }: FilterOption) =>
  options.some((option) => option.value === value);

/** What the reports with filters have in common: the period, what is chosen, and the token of their documents. */
export abstract class FilteredReportStore {
  /**
   * Kept apart because dateRange itself changes; initializeDateRange goes back to this one.
   */
  private readonly defaultDateRange: string;
  /**
   * The constructor does not work the dates out from its range: until a period is set, these two
   * stand.
   */
  startDate = dateYearAgo();
  endDate = yesterday();
  selectedPortfolios: readonly FilterOption[] = [];
  selectedInstruments: readonly FilterOption[] = [];
  selectedTransactionTypes: readonly string[] = [];
  token = '';
  loadingToken = false;

  constructor(public dateRange: string) {
    this.defaultDateRange = dateRange;
    // Only a new reference is noticed: pushing into an array or changing a Date in place would
    // redraw nothing.
    makeObservable(this, {
      startDate: observableRef,
      endDate: observableRef,
      dateRange: observableRef,
      selectedPortfolios: observableRef,
      selectedInstruments: observableRef,
      selectedTransactionTypes: observableRef,
      token: observableRef,
      loadingToken: observableRef,
      dateRangeTitle: computed,
    });
    // The period outlives this reset; only the choices and the token are emptied.
    dropWithCustomer(() => {
      outdateLoads(this);
      this.initializeFilters();
      this.token = '';
    });
  }

  abstract get allPortfolios(): readonly FilterOption[];
  /** These two follow each other's choice, but not their own. */
  abstract get allInstruments(): readonly FilterOption[];
  abstract get allTransactionTypes(): readonly string[];

  /**
   * Arrow fields rather than methods, since the filter table passes them on detached from the
   * store.
   */
  isPortfolioSelected = (option: FilterOption) => includes(this.selectedPortfolios, option);
  isInstrumentSelected = (option: FilterOption) => includes(this.selectedInstruments, option);
  isTransactionTypeSelected = (type: string) => this.selectedTransactionTypes.includes(type);

  /**
   * Does not check for a value already there: one added twice stays twice until its removal drops
   * both.
   */
  addSelectedPortfolio = (option: FilterOption) => {
    this.selectedPortfolios = [...this.selectedPortfolios, option];
  };
  addSelectedInstrument = (option: FilterOption) => {
    this.selectedInstruments = [...this.selectedInstruments, option];
  };
  addSelectedTransactionType = (type: string) => {
    this.selectedTransactionTypes = [...this.selectedTransactionTypes, type];
  };
  removeSelectedPortfolio = (option: FilterOption) => {
    this.selectedPortfolios = without(this.selectedPortfolios, option);
  };
  removeSelectedInstrument = (option: FilterOption) => {
    this.selectedInstruments = without(this.selectedInstruments, option);
  };
  removeSelectedTransactionType = (type: string) => {
    this.selectedTransactionTypes = this.selectedTransactionTypes.filter((selected) => selected !== type);
  };
  initializeFilters() {
    runInAction(() => {
      this.selectedPortfolios = [];
      this.selectedInstruments = [];
      this.selectedTransactionTypes = [];
    });
  }

  /**
   * A range on offer gives its title key and leaves the dates unused; any other gives the two
   * dates as text.
   */
  get dateRangeTitle() {
    return dateRangeTitle(this.dateRange, this.startDate, this.endDate);
  }

  initializeDateRange() {
    this.setDateRange(this.defaultDateRange);
  }
  /** Loads nothing. A period without dates of its own changes nothing. */
  setDateRange(dateRange: string) {
    const [startDate, endDate] = dateRangeToDates(dateRange);
    if (startDate && endDate) this.setPeriod(dateRange, startDate, endDate);
  }
  setCustomDateRange(startDate: Date, endDate: Date) {
    this.setPeriod(CUSTOM_DATE_RANGE, startDate, endDate);
  }
  private setPeriod(dateRange: string, startDate: Date, endDate: Date) {
    // One action sets all three, so no observer sees a new range beside old dates.
    runInAction(() => Object.assign(this, { dateRange, startDate, endDate }));
  }

  /** Without a token documents do not open; the rows stay all the same. The former one serves until the new one comes. */
  fetchToken(customerId: number) {
    return runLoad<FilteredReportStore, string>(this, {
      flag: 'loadingToken',
      request: async () => responseOf(await getTransactionToken(customerId)),
      write: (token) => (this.token = token),
    });
  }
}
