import type { SecurityTransactionItem } from '@core/backend/newsfeed/feedItem';
import { groupBy } from '@core/helpers/groupBy';

export interface SecurityGroup {
  typeName: string;
  items: SecurityTransactionItem[];
}

/** The items by transaction type, each type where its first item stands. */
export function groupByType(items: readonly SecurityTransactionItem[]): SecurityGroup[] {
  const groups = groupBy(items, (item) => item.securityTransaction.transactionTypeName);
  return [...groups].map(([typeName, groupItems]) => ({ typeName, items: groupItems }));
}
