import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextMedium } from '@components/kit/text';
import { FontSize } from '@components/kit/tokens';
import { cashItemTitle } from './cashItemTitle';
import { DetailContainer } from './DetailContainer';
import { BodyText, ContentRow, type FeedRowProps, TitleFeed } from './rowParts';
import { ToggleHeader } from './ToggleHeader';
import { TransactionRow } from './TransactionRow';

/** Money that came in or went out, on one day. */
export function FeedCashRow({ feed }: FeedRowProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const items = feed.cashTransactionItems;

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
