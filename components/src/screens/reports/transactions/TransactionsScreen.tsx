/*
 * Ties the transaction report together: it starts the loads and places filter, sums and list in
 * the shared report page. A change of customer or category starts the report afresh, and the parts
 * below read the result from the store.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { appStore } from '@core/stores/appStore';
import { FilteredReport } from '../ReportPage';
import { TotalTransactions } from './TotalTransactions';
import { TransactionsFilter } from './TransactionsFilter';
import { TransactionsList } from './TransactionsList';
import { transactionStore } from './transactionStore';

/**
 * Period and filters are reset before the load. A retry runs this too and so gives up the user's
 * choices, unlike a change of period in the filter.
 */
function getTransactions() {
  transactionStore.initializeDateRange();
  transactionStore.initializeFilters();
  void transactionStore.fetchTransaction(appStore.customerId);
}

/** What has happened in the customer's portfolios and on their cash accounts. */
export const TransactionsScreen = observer(function TransactionsScreen() {
  const { customerId } = appStore;
  const { transactionCategory, loadingTransactions, transactionReport } = transactionStore;
  // Before the first paint, or one frame would show a failure.
  useLayoutEffect(getTransactions, [customerId, transactionCategory]);
  // Depends on the customer alone, so a change of category does not ask for another token.
  useLayoutEffect(() => void transactionStore.fetchToken(customerId), [customerId]);

  return (
    <FilteredReport
      report={transactionReport}
      loading={loadingTransactions}
      hasFailed={!loadingTransactions && !transactionReport}
      onRetry={getTransactions}
      filter={<TransactionsFilter />}
    >
      <TotalTransactions />
      <TransactionsList />
    </FilteredReport>
  );
});
