/*
 * Words a portfolio management order for the feed: one exported function gives the title, the
 * other the text on what follows, and both switch on the order type. Purchases and sales need more
 * than a fixed text, so their titles come from helpers that look at the amount, the security and
 * whether the order is direct. An order type without a case falls back on the item's own data, the
 * raw type for the title and the description for the body.
 */
import type { TFunction } from 'i18next';
import type { PortfolioManagementTransactionItem } from '@core/backend/newsfeed/feedItem';
import { formatCurrency } from '@core/helpers/formatNumbers';

interface Translator {
  t: TFunction;
}

/** What the customer ordered. */
export function portfolioManagementTitle(
  item: PortfolioManagementTransactionItem,
  { t }: Translator,
): string {
  switch (item.orderType) {
    case 'Buy':
      return buyTitle(item, t);
    case 'Sell':
      return item.isDirectOrder ? fundSellTitle(item, t) : portfolioSellTitle(item, t);
    case 'RiskLevelChange':
      return t('app.lastupdates.risk-level-change');
    case 'Rebalancing':
      return t('app.lastupdates.not-balanced');
    default:
      return item.orderType;
  }
}

/** What happens next. */
export function portfolioManagementBody(item: PortfolioManagementTransactionItem, { t }: Translator) {
  switch (item.orderType) {
    case 'Buy':
      return t('app.lastupdates.additional-purchase-delay');
    case 'Sell':
      return t('app.lastupdates.description');
    case 'RiskLevelChange':
      return t('app.lastupdates.risk-level-change-info');
    case 'Rebalancing':
      return t('app.lastupdates.rebalancing-info');
    default:
      return item.description;
  }
}

/** The amount may come as a text. */
const currencyOf = (item: PortfolioManagementTransactionItem) => formatCurrency(Number(item.amount));

function buyTitle(item: PortfolioManagementTransactionItem, t: TFunction): string {
  const title = t('app.lastupdates.additional-purchase-title', { currency: currencyOf(item) });
  // The security is named only for a direct order; otherwise the title ends with the amount.
  if (!item.isDirectOrder) return title;
  return `${title} ${t('app.lastupdates.to-fund', { security: item.securityName })}`;
}

/**
 * Selling everything goes before the amount, which is then left out of the title.
 */
const portfolioSellTitle = (item: PortfolioManagementTransactionItem, t: TFunction): string =>
  item.sellEverything
    ? t('app.lastupdates.withdraw-all-title')
    : t('app.lastupdates.withdraw-short', { currency: currencyOf(item) });

function fundSellTitle(item: PortfolioManagementTransactionItem, t: TFunction): string {
  const { sellEverything, securityName: security } = item;
  const currency = currencyOf(item);
  // Zero, an empty text, a missing amount and one that is no number all count as no amount here,
  // while "250" counts as one.
  const hasAmount = Boolean(Number(item.amount));

  // The order of these checks matters when an item has both an amount and sellEverything. With a
  // security, selling everything wins and the amount is not shown; without one, the amount wins.
  if (security && sellEverything) return t('app.lastupdates.withdraw-from', { security });
  if (security && hasAmount) return t('app.lastupdates.withdraw-title', { currency, security });
  if (!security && hasAmount) return t('app.lastupdates.withdraw-cash', { currency });
  if (!security && sellEverything) return t('app.lastupdates.withdraw-all-cash');
  // Reached only when there is neither an amount nor sellEverything, with or without a security.
  return t('app.lastupdates.did-withdraw');
}
