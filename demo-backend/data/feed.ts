import { cannedFeed } from '@core/backend/newsfeed/cannedFeed';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { largestFirst } from '@core/helpers/order';
import { hasNothing } from '../customerKinds';
import { transactionsOf } from './transactions';
import { isIncome } from './transactionTypes';

const LATEST_TRADES = 8;
/** The canned feed is hers: it has entries of every kind. */
const AINO = '125849';

const toEntry =
  (language?: string) =>
  (row: Transaction): FeedItem => ({
    itemType: 'SecurityTransaction',
    itemSubType: isIncome(row) ? 'Tuottotapahtuma' : 'Kauppa',
    date: row.transactionDate,
    cashTransactionItems: [],
    portfolioManagementTransactionItems: [],
    newsItems: [],
    securityTransactionItems: [
      {
        securityTransaction: {
          transactionTypeName: language === 'sv' ? row.transactionTypeNameSwedish : row.transactionTypeName,
          portfolio: { portfolioId: row.portfolio?.portfolioId ?? '' },
          financialInstrument: { name: row.securityNameFinnish },
          totalValue: { baseCurrency: { value: row.totalValue } },
        },
      },
    ],
  });

/** The news for everybody, and what has happened to the customer's own securities. */
export function feedOf(customerId: string, language?: string): FeedItem[] {
  if (hasNothing(customerId)) return [];
  if (customerId === AINO) return cannedFeed;
  const trades = transactionsOf(customerId).filter((row) => row.transactionSource === 'Paid');
  const others = cannedFeed.filter(({ itemType }) => itemType !== 'SecurityTransaction');
  return largestFirst(
    [...others, ...trades.slice(0, LATEST_TRADES).map(toEntry(language))],
    ({ date }) => date,
  );
}
