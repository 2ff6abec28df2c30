import { TextDefault } from '@components/kit/text';
import { FeedCashRow } from './FeedCashRow';
import { FeedNewsRow } from './FeedNewsRow';
import { FeedPortfolioManagementRow } from './FeedPortfolioManagementRow';
import { FeedSecurityRow } from './FeedSecurityRow';
import type { FeedRowProps } from './rowParts';
import { WarningRow } from './WarningRow';

/** Draws an entry as fits its kind. */
export function FeedRow({ feed }: FeedRowProps) {
  switch (feed.itemType) {
    case 'SecurityTransaction':
      return <FeedSecurityRow feed={feed} />;
    case 'CashTransaction':
      return <FeedCashRow feed={feed} />;
    case 'PortfolioManagementTransaction':
      return <FeedPortfolioManagementRow feed={feed} />;
    case 'NewsArticle':
      return <FeedNewsRow feed={feed} />;
    case 'WarningNotification':
      if (feed.warningNotification) return <WarningRow warning={feed.warningNotification} />;
  }
  return <TextDefault>Not implemented</TextDefault>;
}
