/*
 * Chooses how an entry of the feed is drawn. FeedRow switches on the entry's itemType and passes
 * the whole entry to the row for that kind, except for a warning, where just the notice is passed.
 * News entries are divided once more, by their first article. The rows for news, orders and
 * warnings are declared here, while those for trades and cash are imported.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Paragraph, TextDefault } from '@components/kit/text';
import type { WarningNotice } from '@core/backend/version/version';
import { Colors } from '@core/constants/Colors';
import { noticeTexts } from '@core/language/noticeTexts';
import { DigiNewsRow } from './DigiNewsRow';
import { FeedCashRow } from './FeedCashRow';
import { FeedSecurityRow } from './FeedSecurityRow';
import { NotificationRow } from './NotificationRow';
import { NotificationTitle } from './NotificationTitle';
import { portfolioManagementBody, portfolioManagementTitle } from './portfolioManagementTexts';
import { ProductNewsRow } from './ProductNewsRow';
import { BodyText, BoxFeed, type FeedRowProps, squareTop, TitleFeed } from './rowParts';
import { TransactionRow } from './TransactionRow';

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
    // A warning entry without its notice leaves the switch and ends at the fallback below.
    case 'WarningNotification':
      if (feed.warningNotification) return <WarningRow warning={feed.warningNotification} />;
  }
  // Reached by an unknown itemType as well, so that a new kind of entry shows a text and does not
  // throw.
  return <TextDefault>Not implemented</TextDefault>;
}

const DIGITAL_CUSTOMERS = 'DIGIDISCRETIONARY';

export function FeedNewsRow({ feed }: FeedRowProps) {
  // Just the first article is drawn. An entry with an empty list draws nothing.
  const [article] = feed.newsItems;
  if (!article) return null;
  const row = { article, date: feed.date };
  // The identifier goes before the type: an article that has it and is also a 'product_article'
  // must get the digital row. Most articles need no security, hence the optional chaining.
  if (article.security?.isin === DIGITAL_CUSTOMERS) return <DigiNewsRow {...row} />;
  if (article.type === 'product_article') return <ProductNewsRow {...row} />;
  return <NotificationRow {...row} />;
}

/** Orders that the portfolio management carries out, a box for each. */
function FeedPortfolioManagementRow({ feed }: FeedRowProps) {
  // The text functions take the whole result of the hook, not just t. An entry with no orders
  // gives an empty array, which draws nothing.
  const translator = useTranslation();
  return feed.portfolioManagementTransactionItems.map((item, index) => (
    <TransactionRow key={index} feed={feed}>
      <TitleFeed>{portfolioManagementTitle(item, translator)}</TitleFeed>
      <BodyText>{portfolioManagementBody(item, translator)}</BodyText>
    </TransactionRow>
  ));
}

/** The service's own advance warning, in the current language. */
const WarningRow = observer(function WarningRow({ warning }: { warning: WarningNotice }) {
  // Read during the render of an observer, so a change in any observable that noticeTexts uses
  // draws the warning again.
  const { header, paragraph } = noticeTexts(warning);
  return (
    <View>
      <NotificationTitle type="other" />
      <BoxFeed style={squareTop}>
        <TextDefault type="t1">{header}</TextDefault>
        <Paragraph type="t2" color={Colors.textSecondary} style={{ marginBottom: 0 }}>
          {paragraph}
        </Paragraph>
      </BoxFeed>
    </View>
  );
});
