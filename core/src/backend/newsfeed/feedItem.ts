import type { WarningNotice } from '@core/backend/version/version';

export interface CashTransactionItem {
  description?: string;
  /** A negative amount is money out. */
  securityTransaction?: { transactionTypeName: string; amount: number };
}

export interface SecurityTransactionItem {
  securityTransaction: {
    transactionTypeName: string;
    portfolio: { portfolioId: string };
    /** The name is missing when the security has been deleted. */
    financialInstrument: { name?: string };
    totalValue?: { baseCurrency?: { value?: number } };
  };
}

export interface PortfolioManagementTransactionItem {
  /** "Buy", "Sell", "RiskLevelChange", "Rebalancing" or a value shown as it is. */
  orderType: string;
  amount: number | string;
  sellEverything?: boolean;
  isDirectOrder?: boolean;
  securityName?: string;
  description?: string;
}

/** One block of an article. A block may carry several members. */
export interface NewsContentItem {
  subHeading?: string;
  /** An HTML fragment, or the label of `link`. */
  text?: string;
  bulletedList?: string[];
  numberedList?: string[];
  image?: string;
  link?: string;
  /** An empty cell may lack its text. */
  table?: { tableBody: { tableRow: { cellData?: string | null }[] }[] }[];
}

export interface NewsItem {
  id: number | string;
  title: string;
  /** "product_article", "service_article", "target_message", "other" or another kind. */
  type: string;
  /** None where the headline says it all. */
  contentItems?: NewsContentItem[] | null;
  productName?: string;
  security?: { isin?: string };
  publishDate: string;
  author?: string;
}

/** One entry of the combined events and news feed, as the back end sends it. */
export interface FeedItem {
  itemType:
    | 'SecurityTransaction'
    | 'CashTransaction'
    | 'PortfolioManagementTransaction'
    | 'NewsArticle'
    | 'WarningNotification';
  itemSubType?: string;
  date: string;
  cashTransactionItems: CashTransactionItem[];
  securityTransactionItems: SecurityTransactionItem[];
  portfolioManagementTransactionItems: PortfolioManagementTransactionItem[];
  newsItems: NewsItem[];
  /** Only on the entry that the app itself puts in front. */
  warningNotification?: WarningNotice;
}
