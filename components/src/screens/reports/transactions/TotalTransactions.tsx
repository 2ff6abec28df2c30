/*
 * Shows the sums that belong to the current transaction category above the list. A table maps each
 * category to titles and row fields, and the component adds up those fields over the filtered
 * rows, so the sums follow the filters.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { Colors } from '@core/constants/Colors';
import { sum } from '@core/helpers/numbers';
import type { TextKey } from '@core/language/translation';
import { withCents } from '../lists/reportField';
import { type SumBoxItem, SumBoxes } from '../lists/SumBoxes';
import { type TransactionCategory, transactionStore } from './transactionStore';

type Total = [title: TextKey, field: 'amount' | 'value' | 'fees' | 'totalValue'];

/**
 * Paid events are split into value, fees and net, while the other two categories have one sum
 * each.
 */
const totals: Readonly<Record<TransactionCategory, readonly Total[]>> = {
  Paid: [
    ['portfolio.total', 'value'],
    ['reportBox.expenses', 'fees'],
    ['report.net', 'totalValue'],
  ],
  Open: [['reportTransaction.total-value', 'totalValue']],
  Cash: [['steps.sum', 'amount']],
};

/** Moves a single sum to the right half of a wide window. */
const placeholder: SumBoxItem = { title: '', value: '', color: '', hidden: true, invisible: true };

/** The sums of all filtered transactions, also of those not listed yet. */
export const TotalTransactions = observer(function TotalTransactions() {
  const { t } = useTranslation();
  const { filteredTransactions, transactionCategory } = transactionStore;
  // Comes after the hook, because React needs the same hooks to run on every render.
  if (filteredTransactions.length === 0) return null;
  // A sum of 0 is marked as hidden for Paid and Open; for Cash it stays, as it would be the sole
  // figure.
  const items = totals[transactionCategory].map(([title, field]): SumBoxItem => {
    const total = sum(filteredTransactions.map((row: Transaction) => row[field]));
    return {
      title: t(title),
      value: withCents(total),
      color: Colors.text,
      hidden: total === 0 && transactionCategory !== 'Cash',
    };
  });
  // Paid always makes three items and so never gets the placeholder.
  return <SumBoxes items={items.length === 1 ? [placeholder, ...items] : items} />;
});
