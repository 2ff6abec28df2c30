/*
 * Hands the filtered transactions to a paged list, with the header and row component that fit the
 * width of the window. Both row components take the same props, so the rest is shared.
 */
import { observer } from 'mobx-react-lite';
import { useLayout } from '@components/kit/layout';
import { EventsHeading } from '../lists/EventsHeading';
import { PagedRows } from '../lists/PagedRows';
import { TransactionHeader, TransactionRowMobile, TransactionTableRow } from './TransactionRows';
import { transactionStore } from './transactionStore';

/** The filtered transactions: a table in a wide window, else rows that open a detail. */
export const TransactionsList = observer(function TransactionsList() {
  const { isWide } = useLayout();
  const {
    transactionCategory: category,
    filteredTransactions,
    selectedInstruments,
    selectedTransactionTypes,
    selectedPortfolios,
    selectedReasons,
  } = transactionStore;
  const Row = isWide ? TransactionTableRow : TransactionRowMobile;
  // The lengths go into the reset key: Paid with one instrument and two types chosen gives "Paid 1
  // 2 0 0", and choosing a portfolio makes it "Paid 1 2 1 0".
  const selections = [selectedInstruments, selectedTransactionTypes, selectedPortfolios, selectedReasons];
  return (
    <PagedRows
      header={isWide ? <TransactionHeader category={category} /> : <EventsHeading />}
      rows={filteredTransactions}
      resetKey={[category, ...selections.map(({ length }) => length)].join(' ')}
    >
      {(transaction) => <Row category={category} transaction={transaction} />}
    </PagedRows>
  );
});
