/*
 * Turns a transaction into a button for its PDF, with a link made of the customer, the transaction
 * and the store's token. As an observer it renders again with a new link when one of the
 * observable parts changes.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PdfButton } from '@components/screens/portfolio/PdfButton';
import { getTransactionPdfUrl } from '@components/screens/portfolio/reportLinks';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { appStore } from '@core/stores/appStore';
import { transactionStore } from './transactionStore';

interface TransactionPdfButtonProps {
  transaction: Transaction;
  style?: StyleProp<ViewStyle>;
}

/** Opens the confirmation of a transaction. Without one it leaves its place empty. */
export const TransactionPdfButton = observer(function TransactionPdfButton({
  transaction: { transactionId, isDocumentAvailable },
  style,
}: TransactionPdfButtonProps) {
  // The empty view keeps the given style, so a table row without a document still fills its last
  // column.
  if (!isDocumentAvailable) return <View style={style} />;
  const url = getTransactionPdfUrl(appStore.customerId, transactionId, transactionStore.token);
  return <PdfButton url={url} style={style} />;
});
