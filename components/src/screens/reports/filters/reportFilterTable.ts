/*
 * Turns the three choices of a report store into one common shape, so that a selector and its
 * panel need not know which of them they show. Lists are read from the store at each access, and
 * changes go straight back through its own functions. Portfolios and instruments are options
 * already; transaction types are plain texts and pass through an adapter that wraps and unwraps
 * them.
 */
import type { TextKey } from '@core/language/translation';
import type { FilteredReportStore } from './FilteredReportStore';
import type { FilterOption } from './reportFilters';

/** One filter of a report, as its selector and its panel see it. To be read in observers. */
export interface ReportFilter {
  title: TextKey;
  readonly options: readonly FilterOption[];
  readonly selected: readonly FilterOption[];
  isSelected: (option: FilterOption) => boolean;
  add: (option: FilterOption) => void;
  remove: (option: FilterOption) => void;
}

export const portfolioFilter = (store: FilteredReportStore): ReportFilter => ({
  title: 'portfolio.all',
  // A getter, not a copied value: the store replaces its arrays, so a copy would stay at the list
  // of the first moment.
  get options() {
    return store.allPortfolios;
  },
  get selected() {
    return store.selectedPortfolios;
  },
  isSelected: store.isPortfolioSelected,
  add: store.addSelectedPortfolio,
  remove: store.removeSelectedPortfolio,
});

export const instrumentFilter = (store: FilteredReportStore): ReportFilter => ({
  title: 'report.search-by-security-name',
  get options() {
    return store.allInstruments;
  },
  get selected() {
    return store.selectedInstruments;
  },
  isSelected: store.isInstrumentSelected,
  add: store.addSelectedInstrument,
  remove: store.removeSelectedInstrument,
});

interface TextFilter {
  title: TextKey;
  /**
   * Functions, so that the texts are fetched anew whenever the filter is read.
   */
  optionsOf: () => readonly string[];
  selectedOf: () => readonly string[];
  isSelected: (text: string) => boolean;
  add: (text: string) => void;
  remove: (text: string) => void;
}

/**
 * The text is label and value at once: 'A' becomes { label: 'A', value: 'A' }.
 */
const toOption = (text: string): FilterOption => ({ label: text, value: text });

/** A filter whose choices are plain texts. */
export const textFilter = (filter: TextFilter): ReportFilter => ({
  title: filter.title,
  // Each read makes new objects, so compare these options by value, not by identity.
  get options() {
    return filter.optionsOf().map(toOption);
  },
  get selected() {
    return filter.selectedOf().map(toOption);
  },
  isSelected: ({ value }) => filter.isSelected(value),
  add: ({ value }) => filter.add(value),
  remove: ({ value }) => filter.remove(value),
});

export const typeFilter = (store: FilteredReportStore) =>
  textFilter({
    title: 'report.search-by-event-type',
    optionsOf: () => store.allTransactionTypes,
    selectedOf: () => store.selectedTransactionTypes,
    isSelected: store.isTransactionTypeSelected,
    add: store.addSelectedTransactionType,
    remove: store.removeSelectedTransactionType,
  });
