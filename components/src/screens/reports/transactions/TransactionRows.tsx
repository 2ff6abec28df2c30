/*
 * Draws the transactions for both layouts: a header and table rows for a wide window, and two-line
 * rows that open the detail screen for a narrow one. The category decides the columns of the table
 * and which texts a narrow row shows. The selected transaction travels to the detail screen
 * through the store, not as a navigation parameter.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { ROUTE_REPORT_TRANSACTION_DETAIL } from '@core/constants/ReportRoutes';
import { formatDateFull } from '@core/helpers/formatDates';
import { NavigationService } from '@core/navigation/navigationService';
import { withoutCents } from '../lists/reportField';
import { TableHeader, TableHeading, TableRow } from '../lists/ReportTable';
import { TwoLineRow } from '../lists/TwoLineRow';
import { reasonText, securityName, transactionType } from '../reportNames';
import { cashFields, openFields, paidFields } from './transactionFields';
import { TransactionPdfButton } from './TransactionPdfButton';
import { type TransactionCategory, transactionStore } from './transactionStore';

/**
 * Read by the header and by the rows alike, so their columns stay in step.
 */
const fieldsOf = { Paid: paidFields, Open: openFields, Cash: cashFields };

interface CategoryProps {
  category: TransactionCategory;
}

/** Cash events have no confirmations. */
export const TransactionHeader = ({ category }: CategoryProps) => (
  <TableHeader fields={fieldsOf[category]}>
    {category !== 'Cash' && <TableHeading style={styles.document}>PDF</TableHeading>}
  </TableHeader>
);

interface TransactionRowProps extends CategoryProps {
  transaction: Transaction;
}

/**
 * Leaves out the PDF cell under the same condition as the header does; if the two differed, the
 * columns would shift.
 */
export const TransactionTableRow = observer(function TransactionTableRow({
  category,
  transaction,
}: TransactionRowProps) {
  return (
    <TableRow fields={fieldsOf[category]} row={transaction}>
      {category !== 'Cash' && <TransactionPdfButton transaction={transaction} style={styles.document} />}
    </TableRow>
  );
});

/**
 * The selection is stored before navigating, because the detail screen reads it from the store as
 * it renders.
 */
function openDetail(transaction: Transaction) {
  transactionStore.selectedTransaction = transaction;
  NavigationService.navigate(ROUTE_REPORT_TRANSACTION_DETAIL);
}

export const TransactionRowMobile = observer(function TransactionRowMobile({
  category,
  transaction,
}: TransactionRowProps) {
  // A cash event is told by its amount and reason, where the other categories show the type and
  // the security.
  const isCash = category === 'Cash';
  return (
    <TwoLineRow
      details={[
        formatDateFull(transaction.paymentDate),
        isCash ? withoutCents(transaction.amount) : transactionType(transaction),
      ]}
      text={isCash ? reasonText(transaction) : securityName(transaction)}
      onPress={() => openDetail(transaction)}
    />
  );
});

/**
 * Shared by the PDF heading and the cells below it, which keeps them equally wide. The text
 * alignment serves the heading, the item alignment the button.
 */
const styles = StyleSheet.create({
  document: { flex: 0.5, minWidth: 0, alignItems: 'flex-end', textAlign: 'right' },
});
