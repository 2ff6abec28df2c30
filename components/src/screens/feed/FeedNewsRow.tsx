/*
 * Picks the row for a news entry from its first article and hands that article on with the entry's
 * date.
 */
import { DigiNewsRow } from './DigiNewsRow';
import { NotificationRow } from './NotificationRow';
import { ProductNewsRow } from './ProductNewsRow';
import type { FeedRowProps } from './rowParts';

const DIGITAL_CUSTOMERS = 'DIGIDISCRETIONARY';

export function FeedNewsRow({ feed }: FeedRowProps) {
  const [article] = feed.newsItems;
  if (!article) return null;
  const row = { article, date: feed.date };
  // Tested before the type, since such an article may also be a 'product_article'.
  if (article.security?.isin === DIGITAL_CUSTOMERS) return <DigiNewsRow {...row} />;
  if (article.type === 'product_article') return <ProductNewsRow {...row} />;
  return <NotificationRow {...row} />;
}
