/*
 * Draws one day's security events under a title for their kind. The items are first filtered by
 * portfolio, then grouped by type, and both the count and the detail are made from what is left. A
 * lone event shows its detail at once; otherwise a ToggleHeader opens and closes it through state
 * kept here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextKey, translateText } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { DetailContainer } from './DetailContainer';
import { type FeedRowProps, TitleFeed } from './rowParts';
import { groupByType } from './securityGroups';
import { SecurityItemGroup } from './SecurityItemGroup';
import { ToggleHeader } from './ToggleHeader';
import { TransactionRow } from './TransactionRow';

const titleKeys: Partial<Record<string, TextKey>> = {
  Kauppa: 'app.lastupdates.trade',
  Tuottotapahtuma: 'app.lastupdates.returns',
  Muu: 'app.lastupdates.other-transactions',
};

/** The text key of a security entry's title. An unknown kind is its own title. */
const toSecuritySubTypeTitle = (subType = '') => titleKeys[subType] ?? subType;

/** Trades, returns and other events of securities, on one day. */
export const FeedSecurityRow = observer(function FeedSecurityRow({ feed }: FeedRowProps) {
  // The result is not needed, but the hook redraws the row when the language changes, which
  // translateText, being no hook, cannot do.
  useTranslation();
  const [isOpen, setOpen] = useState(false);

  const visibleItems = feed.securityTransactionItems.filter(
    ({ securityTransaction }) => !appStore.hideTransactions(securityTransaction.portfolio.portfolioId),
  );
  const groups = groupByType(visibleItems);
  // Compares the unfiltered list as well: two trades of which one is hidden leave one group, yet
  // the row keeps its header, with a count of 1.
  const isSingle = groups.length === 1 && feed.securityTransactionItems.length === 1;

  const detail = (
    <DetailContainer>
      {groups.map((group) => (
        <SecurityItemGroup key={group.typeName} group={group} />
      ))}
    </DetailContainer>
  );
  return (
    <TransactionRow feed={feed} detail={(isSingle || isOpen) && detail}>
      <TitleFeed>{translateText(toSecuritySubTypeTitle(feed.itemSubType))}</TitleFeed>
      {!isSingle && (
        <ToggleHeader count={visibleItems.length} open={isOpen} onPress={() => setOpen(!isOpen)} />
      )}
    </TransactionRow>
  );
});
