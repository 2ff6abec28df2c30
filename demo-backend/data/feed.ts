import { cannedFeed } from '@core/backend/newsfeed/cannedFeed';
import type { FeedItem, SecurityTransactionItem } from '@core/backend/newsfeed/feedItem';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { largestFirst } from '@core/helpers/order';
import { hasNothing } from '../customerKinds';
import { portfolioOf } from './portfolios';
import { transactionsOf } from './transactions';
import { isIncome } from './transactionTypes';

const LATEST_TRADES = 8;
/** The canned feed is hers: it has entries of every kind. */
const AINO = '125849';

const toItem = (row: Transaction, language?: string): SecurityTransactionItem => ({
  securityTransaction: {
    transactionTypeName: language === 'sv' ? row.transactionTypeNameSwedish : row.transactionTypeName,
    portfolio: { portfolioId: row.portfolio?.portfolioId ?? '' },
    financialInstrument: { name: row.securityNameFinnish },
    totalValue: { baseCurrency: { value: row.totalValue } },
  },
});

/** What a customer has traded lately. Trades that the app hides never stand alone: the first entry has one. */
function tradesOf(customerId: string, language?: string): FeedItem[] {
  const paid = transactionsOf(customerId).filter((row) => row.transactionSource === 'Paid');
  const isHidden = ({ securityId }: Transaction) => portfolioOf(customerId, securityId).hideTransactions;
  const hidden = paid.filter(isHidden).slice(0, 1);
  const visible = paid.filter((row) => !isHidden(row)).slice(0, LATEST_TRADES);
  return visible.map((row, index) => ({
    itemType: 'SecurityTransaction',
    itemSubType: isIncome(row) ? 'Tuottotapahtuma' : 'Kauppa',
    date: row.transactionDate,
    cashTransactionItems: [],
    portfolioManagementTransactionItems: [],
    newsItems: [],
    securityTransactionItems: [row, ...(index === 0 ? hidden : [])].map((each) => toItem(each, language)),
  }));
}

/** The news for everybody, and what has happened to the customer's own securities. */
export function feedOf(customerId: string, language?: string): FeedItem[] {
  if (hasNothing(customerId)) return [];
  if (customerId === AINO) return cannedFeed;
  const others = cannedFeed.filter(({ itemType }) => itemType !== 'SecurityTransaction');
  return largestFirst([...others, ...tradesOf(customerId, language)], ({ date }) => date);
}
