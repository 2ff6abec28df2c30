/*
 * Shows the cash movements of a feed entry. A single movement is written out directly, while
 * several are folded under a common title with a count and unfold on request. Both forms build
 * their titles from the same helpers, which join a translated label and the amount.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextMedium } from '@components/kit/text';
import { FontSize } from '@components/kit/tokens';
import type { CashTransactionItem } from '@core/backend/newsfeed/feedItem';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { DetailContainer } from './DetailContainer';
import { BodyText, ContentRow, type FeedRowProps, TitleFeed } from './rowParts';
import { ToggleHeader } from './ToggleHeader';
import { TransactionRow } from './TransactionRow';

/** Money that came in or went out, on one day. */
export function FeedCashRow({ feed }: FeedRowProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const items = feed.cashTransactionItems;

  // An entry without movements gives no row. The check comes after the hooks, which must run on
  // each render.
  if (items.length === 0) return null;
  if (items.length === 1) {
    const [{ description }] = items;
    return (
      <TransactionRow feed={feed}>
        <ContentRow>
          <TitleFeed>{cashItemTitle(items[0], t)}</TitleFeed>
          {description && <BodyText>{description}</BodyText>}
        </ContentRow>
      </TransactionRow>
    );
  }

  // Built on each render but handed to the row only while it is open; a closed row gets false
  // instead.
  const detail = (
    <DetailContainer>
      {items.map((item, index) => (
        <ContentRow key={index}>
          <TextMedium size={FontSize.S12}>{cashItemTitle(item, t)}</TextMedium>
          {item.description && <BodyText>{item.description}</BodyText>}
        </ContentRow>
      ))}
    </DetailContainer>
  );
  return (
    <TransactionRow feed={feed} detail={isOpen && detail}>
      <TitleFeed>{t('app.lastupdates.transactions')}</TitleFeed>
      <ToggleHeader count={items.length} open={isOpen} onPress={() => setOpen(!isOpen)} />
    </TransactionRow>
  );
}

/** The kind of a cash movement, if it is known, and its amount, for example "Lunastus -50 €". */
function cashItemTitle({ securityTransaction }: CashTransactionItem, t: TFunction): string {
  // Without a transaction there is no amount either, so the title stays empty and just the
  // description can speak.
  if (!securityTransaction) return '';
  const { transactionTypeName, amount } = securityTransaction;
  // Filtering drops an empty label, so the amount does not start with a stray space.
  return [cashLabel(transactionTypeName, amount, t), formatCurrency(amount)].filter(Boolean).join(' ');
}

/**
 * The cases are Finnish type names as they arrive in the data, so they must match letter for
 * letter.
 */
function cashLabel(transactionTypeName: string, amount: number, t: TFunction): string {
  switch (transactionTypeName) {
    case 'Lisäsijoitus/osanosto':
      // One type name covers both directions and the sign tells them apart: 50 reads as an
      // additional purchase, -50 as a withdrawal, and so does 0.
      return t(amount > 0 ? 'app.lastupdates.additional-purchase' : 'app.lastupdates.withdraw');
    case 'Tilisiirto':
      return t('invest.bank-transaction');
    case 'Tilitapahtuma':
      return t('app.lastupdates.transactions');
    case 'Vakuutuksen hoitopalkkio':
      return t('transaction-type-name.insurance-fee');
    default:
      // An unknown type is shown under its own name, untranslated.
      return transactionTypeName;
  }
}
