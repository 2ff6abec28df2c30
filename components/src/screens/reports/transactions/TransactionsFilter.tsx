/*
 * Joins the transaction store to the shared filter block: three categories, the filters that suit
 * each, and the choice of period. The filters are built once, when the module loads, and reach the
 * current selections through the store.
 */
import { observer } from 'mobx-react-lite';
import { appStore } from '@core/stores/appStore';
import { FilterBlock } from '../filters/FilterBlock';
import { instrumentFilter, portfolioFilter, textFilter, typeFilter } from '../filters/reportFilterTable';
import { transactionStore } from './transactionStore';

const categories = [
  { title: 'reportTransaction.portfolio-events', category: 'Paid' },
  { title: 'reportTransaction.cash-events', category: 'Cash' },
  { title: 'reportTransaction.open-events', category: 'Open' },
] as const;

/**
 * The same filter object stands in both sets, as portfolios apply to cash events too.
 */
const portfolios = portfolioFilter(transactionStore);
const securityFilters = [portfolios, instrumentFilter(transactionStore), typeFilter(transactionStore)];
/**
 * Cash events are filtered by reason instead of by instrument and type. The store's methods are
 * handed over detached, so they must not depend on being called on the store.
 */
const cashFilters = [
  portfolios,
  textFilter({
    title: 'selector.search-by-reason-code',
    // A function, so that the reasons are read when asked for and not once at module load.
    optionsOf: () => transactionStore.allReasons,
    selectedOf: () => transactionStore.selectedReasons,
    isSelected: transactionStore.isReasonSelected,
    add: transactionStore.addSelectedReason,
    remove: transactionStore.removeSelectedReason,
  }),
];

/** Another period keeps what is chosen. */
function openPeriod(dateRange: string) {
  // The load is given just the customer, so the new range has to be in the store first.
  transactionStore.setDateRange(dateRange);
  void transactionStore.fetchTransaction(appStore.customerId);
}

export const TransactionsFilter = observer(function TransactionsFilter() {
  return (
    <FilterBlock
      title="reportBox.events"
      categories={categories}
      category={transactionStore.transactionCategory}
      setCategory={transactionStore.setCategory}
      closesWithCategory
      store={transactionStore}
      filters={transactionStore.isCashCategory ? cashFilters : securityFilters}
      onDateRangePress={openPeriod}
    />
  );
});
