/*
 * Shows one transaction in full, read from the store where the list put it before navigating here.
 * The kind of transaction decides which fields are listed and whether a row for its PDF follows.
 * That row asks for a token when it mounts, and the button inside it builds its link from the
 * token in the store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { appStore } from '@core/stores/appStore';
import { DetailRows } from '../lists/DetailRows';
import { ReportListPage } from '../ReportPage';
import { TransactionRow } from '../lists/TransactionRow';
import { cashDetailFields, openFields, paidFields } from './transactionFields';
import { TransactionPdfButton } from './TransactionPdfButton';
import { transactionStore } from './transactionStore';

/** The transaction that was pressed in the list. */
export const TransactionDetailScreen = observer(function TransactionDetailScreen({
  navigation,
}: StackScreenProps) {
  // May be undefined, in which case the page has no box at all.
  const { selectedTransaction } = transactionStore;
  useLeaveOnCustomerChange(navigation);
  return (
    <ReportListPage>
      {selectedTransaction && (
        <Box>
          <TransactionTable transaction={selectedTransaction} />
        </Box>
      )}
    </ReportListPage>
  );
});

/** What the transaction itself is decides, not the list that it was opened from. */
const TransactionTable = observer(function TransactionTable({ transaction }: { transaction: Transaction }) {
  // Cash events end with their fields; Paid and Open ones get a PDF row below them.
  switch (transaction.transactionSource) {
    case 'Cash':
      return <DetailRows fields={cashDetailFields} row={transaction} />;
    case 'Paid':
      return (
        <>
          <DetailRows fields={paidFields} row={transaction} hasLastBorder />
          <TransactionPdfRow transaction={transaction} />
        </>
      );
    case 'Open':
      return (
        <>
          <DetailRows fields={openFields} row={transaction} />
          <TransactionPdfRow transaction={transaction} />
        </>
      );
    // A source that is none of the three leaves the box empty.
    default:
      return null;
  }
});

/**
 * Needs no observer of its own: the token is read in TransactionPdfButton, which is one and
 * renders again when the token arrives.
 */
function TransactionPdfRow({ transaction }: { transaction: Transaction }) {
  const { t } = useTranslation();
  // The list may have been open for longer than its token holds, or have got none.
  useEffect(() => void transactionStore.fetchToken(appStore.customerId), []);
  // Used just where a document is available; otherwise the row shows a dash instead of the
  // button's empty place.
  const button = <TransactionPdfButton transaction={transaction} style={styles.button} />;
  return (
    <TransactionRow
      label={t('reportTransaction.reinforcements')}
      value={transaction.isDocumentAvailable ? button : '-'}
      hideBorder
    />
  );
}

/**
 * The negative margin takes back in the layout what the padding adds on each side.
 */
const styles = StyleSheet.create({
  // As large as a finger, and no larger to the eye.
  button: { margin: -Spacing.S16, padding: Spacing.S16 },
});
