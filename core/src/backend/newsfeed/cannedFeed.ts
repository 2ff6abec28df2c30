/*
 * Composes a sample news feed from small helpers, one for each kind of entry, which all end in
 * entry. Ages are given in days and turned into dates when the module loads, so the feed looks
 * recent at every start. Nothing sorts the list: the entries are written from 1 to 88 days back,
 * and a new one must be put in its place by age.
 */
import { subDays } from 'date-fns/subDays';
import { formatDateDash } from '@core/helpers/formatDates';
import { cannedArticles } from './cannedArticles';
import type {
  CashTransactionItem,
  FeedItem,
  NewsItem,
  PortfolioManagementTransactionItem,
  SecurityTransactionItem,
} from './feedItem';

/**
 * Midnight without a zone offset, so the string names a day and not an exact instant.
 */
const dateOf = (daysAgo: number) => `${formatDateDash(subDays(new Date(), daysAgo))}T00:00:00`;

/**
 * All four lists start empty and rest comes last, so an entry fills just the list of its own kind
 * and readers can go through the others without a check.
 */
const entry = (itemType: FeedItem['itemType'], daysAgo: number, rest: Partial<FeedItem>): FeedItem => ({
  itemType,
  date: dateOf(daysAgo),
  cashTransactionItems: [],
  securityTransactionItems: [],
  portfolioManagementTransactionItems: [],
  newsItems: [],
  ...rest,
});

const securities = (
  daysAgo: number,
  itemSubType: string,
  ...securityTransactionItems: SecurityTransactionItem[]
) => entry('SecurityTransaction', daysAgo, { itemSubType, securityTransactionItems });

const cash = (daysAgo: number, ...cashTransactionItems: CashTransactionItem[]) =>
  entry('CashTransaction', daysAgo, { cashTransactionItems });

/**
 * The amounts below come both as a number, 5000, and as a string, '1200', so code that reads them
 * has to cope with either.
 */
const orders = (daysAgo: number, ...items: PortfolioManagementTransactionItem[]) =>
  entry('PortfolioManagementTransaction', daysAgo, { portfolioManagementTransactionItems: items });

/**
 * The publishDate is made from the same age as the entry's date, which keeps the two on the same
 * day.
 */
const news = (daysAgo: number, article: Omit<NewsItem, 'publishDate'>) =>
  entry('NewsArticle', daysAgo, { newsItems: [{ ...article, publishDate: dateOf(daysAgo) }] });

/**
 * Without a value, totalValue is undefined and not zero, as for the merger and the split below.
 * The portfolio is 3001 unless another is named.
 */
const transaction = (
  transactionTypeName: string,
  name?: string,
  value?: number,
  portfolioId = '3001',
): SecurityTransactionItem => ({
  securityTransaction: {
    transactionTypeName,
    portfolio: { portfolioId },
    financialInstrument: { name },
    totalValue: value === undefined ? undefined : { baseCurrency: { value } },
  },
});

/**
 * The sign gives the direction: fees are negative, and the same type name serves 5000 coming in
 * and 750 going out.
 */
const movement = (transactionTypeName: string, amount: number, description?: string) => ({
  securityTransaction: { transactionTypeName, amount },
  description,
});

/** Entries of every kind, the newest first. */
export const cannedFeed: FeedItem[] = [
  securities(
    1,
    'Kauppa',
    transaction('Osto', 'Norrsken Industri Ab', 3670),
    transaction('Osto', 'Pohjantähti Oyj', 2242.5),
    transaction('Myynti', 'Havukka Metsä Oyj', 1092),
    transaction('Osto', 'Vakuutussalkun rahasto', 800, '3003'),
  ),
  news(3, cannedArticles.yearEndReview),
  cash(6, movement('Lisäsijoitus/osanosto', 5000, 'Tilisiirto omalta tililtä')),
  securities(12, 'Tuottotapahtuma', transaction('Osinko', 'Norrsken Industri Ab', 310)),
  orders(
    15,
    { orderType: 'Buy', amount: 5000 },
    { orderType: 'Sell', amount: '1200', isDirectOrder: true, securityName: 'Kovra Eurooppa' },
  ),
  news(20, cannedArticles.openingHours),
  cash(
    28,
    movement('Rirorizazivpalkkio', -48.6),
    movement('Säilytys- ja tapahtumamaksu', -4.2, 'Arvopaperien säilytys'),
    movement('Tilitapahtuma', 12),
  ),
  news(33, cannedArticles.windPower),
  cash(41, movement('Lisäsijoitus/osanosto', -750)),
  securities(47, 'Muu', transaction('Fuusio'), transaction('Split', 'Pohjantähti Oyj')),
  news(60, cannedArticles.newTerms),
  news(71, cannedArticles.digitalService),
  cash(88, movement('Pankkikulu', -3)),
];
