/*
 * Turns each order in a portfolio management entry into a TransactionRow with a title and a text.
 * The rows share the entry's date and pictogram, and an entry without orders draws nothing.
 */
import { useTranslation } from 'react-i18next';
import { portfolioManagementBody, portfolioManagementTitle } from './portfolioManagementTexts';
import { BodyText, type FeedRowProps, TitleFeed } from './rowParts';
import { TransactionRow } from './TransactionRow';

/** Orders that the portfolio management carries out, a box for each. */
export function FeedPortfolioManagementRow({ feed }: FeedRowProps) {
  const translator = useTranslation();
  return feed.portfolioManagementTransactionItems.map((item, index) => (
    <TransactionRow key={index} feed={feed}>
      <TitleFeed>{portfolioManagementTitle(item, translator)}</TitleFeed>
      <BodyText>{portfolioManagementBody(item, translator)}</BodyText>
    </TransactionRow>
  ));
}
