/*
 * Puts together the one-line title of a cash entry: a label chosen by the Finnish type name, a
 * space and the formatted amount.
 */
import type { TFunction } from 'i18next';
import type { CashTransactionItem } from '@core/backend/newsfeed/feedItem';
import { formatCurrency } from '@core/helpers/formatNumbers';

/** The kind of a cash movement and its amount, for example "Lunastus -50 €". */
export function cashItemTitle({ securityTransaction }: CashTransactionItem, t: TFunction): string {
  // An entry without transaction details gets an empty title instead of failing on the
  // destructuring below.
  if (!securityTransaction) return '';
  const { transactionTypeName, amount } = securityTransaction;
  return `${cashLabel(transactionTypeName, amount, t)} ${formatCurrency(amount)}`;
}

function cashLabel(transactionTypeName: string, amount: number, t: TFunction): string {
  switch (transactionTypeName) {
    case 'Lisäsijoitus/osanosto':
      // Money in and money out share this type name, so the sign decides: 50 gives the purchase
      // text, while -50 and also 0 give the withdrawal text.
      return t(amount > 0 ? 'app.lastupdates.additional-purchase' : 'app.lastupdates.withdraw');
    case 'Tilisiirto':
      return t('invest.bank-transaction');
    case 'Tilitapahtuma':
      return t('app.lastupdates.transactions');
    case 'Vakuutuksen hoitopalkkio':
      return t('transaction-type-name.insurance-fee');
    default:
      // A type name without a case is shown as it came, untranslated.
      return transactionTypeName;
  }
}
