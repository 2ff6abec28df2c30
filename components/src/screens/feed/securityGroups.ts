import type { SecurityTransactionItem } from '@core/backend/newsfeed/feedItem';

export interface SecurityGroup {
  typeName: string;
  items: SecurityTransactionItem[];
}

/** The items by transaction type, each type where its first item stands. */
export function groupByType(items: readonly SecurityTransactionItem[]): SecurityGroup[] {
  const groups = new Map<string, SecurityTransactionItem[]>();
  for (const item of items) {
    const { transactionTypeName } = item.securityTransaction;
    groups.set(transactionTypeName, [...(groups.get(transactionTypeName) ?? []), item]);
  }
  return [...groups].map(([typeName, groupItems]) => ({ typeName, items: groupItems }));
}
