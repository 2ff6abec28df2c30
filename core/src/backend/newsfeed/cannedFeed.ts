import { subDays } from 'date-fns/subDays';
import { formatDateDash } from '@core/helpers/formatDates';
import type { FeedItem, NewsItem, SecurityTransactionItem } from './feedItem';

const daysAgo = (days: number) => `${formatDateDash(subDays(new Date(), days))}T00:00:00`;

const nothing = {
  cashTransactionItems: [],
  securityTransactionItems: [],
  portfolioManagementTransactionItems: [],
  newsItems: [],
};

const trade = (transactionTypeName: string, name: string, value: number): SecurityTransactionItem => ({
  securityTransaction: {
    transactionTypeName,
    portfolio: { portfolioId: '3001' },
    financialInstrument: { name },
    totalValue: { baseCurrency: { value } },
  },
});

const article = (id: number, title: string, type: string, paragraphs: string[], days: number): NewsItem => ({
  id,
  title,
  type,
  contentItems: paragraphs.map((text) => ({ text: `<p>${text}</p>` })),
  publishDate: daysAgo(days),
  author: 'Kovra',
});

export const cannedFeed: FeedItem[] = [
  {
    ...nothing,
    itemType: 'SecurityTransaction',
    itemSubType: 'Kauppa',
    date: daysAgo(1),
    securityTransactionItems: [
      trade('Osto', 'Norrsken Industri Ab', 3670),
      trade('Osto', 'Pohjantähti Oyj', 2242.5),
      trade('Myynti', 'Havukka Metsä Oyj', 1092),
    ],
  },
  {
    ...nothing,
    itemType: 'NewsArticle',
    date: daysAgo(3),
    newsItems: [
      article(
        1,
        'Vuosi päättyy vakaasti',
        'article',
        [
          'Korkojen lasku on tasaantunut ja yritysten tulokset ovat pitäneet pintansa. Salkunhoitajamme kertoo, mitä se merkitsee ensi vuodelle.',
          'Pidämme osakkeiden painon ennallaan ja lisäämme hieman yrityslainoja.',
        ],
        3,
      ),
    ],
  },
  {
    ...nothing,
    itemType: 'CashTransaction',
    date: daysAgo(6),
    cashTransactionItems: [
      {
        securityTransaction: { transactionTypeName: 'Tilisiirto', amount: 5000 },
        description: 'Lisäsijoitus',
      },
    ],
  },
  {
    ...nothing,
    itemType: 'SecurityTransaction',
    itemSubType: 'Tuottotapahtuma',
    date: daysAgo(12),
    securityTransactionItems: [trade('Osinko', 'Norrsken Industri Ab', 310)],
  },
  {
    ...nothing,
    itemType: 'PortfolioManagementTransaction',
    date: daysAgo(15),
    portfolioManagementTransactionItems: [
      { orderType: 'Buy', amount: 5000, sellEverything: false, isDirectOrder: false },
    ],
  },
  {
    ...nothing,
    itemType: 'NewsArticle',
    date: daysAgo(20),
    newsItems: [
      article(
        2,
        'Palvelemme myös pyhien välissä',
        'service_article',
        ['Asiakaspalvelu on auki arkisin kello 9–16.'],
        20,
      ),
    ],
  },
];
