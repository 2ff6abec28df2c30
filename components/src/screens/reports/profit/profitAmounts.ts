import type { ProfitItem } from '@core/backend/reports/profitReport';
import { withCents } from '../lists/reportField';

/** The back end names these two in Finnish, whatever the language. */
const INTEREST_TYPES = ['Koronmaksu', 'Jälkimarkkinahyvitys'];

const isInterest = ({ transactionTypeName }: ProfitItem) => INTEREST_TYPES.includes(transactionTypeName);

export const grossOf = (item: ProfitItem) => (isInterest(item) ? item.accruedInterest : item.sellValue);

export const netOf = (item: ProfitItem) =>
  isInterest(item) ? (item.accruedInterest || 0) - (item.advanceTax || 0) : item.totalSellValue;

/** What was paid or received, and how much of it for each unit. */
export function formatValueAndPrice(value?: number, price?: number, isOnTwoLines = true): string {
  if (value && price) return `${withCents(value)} /${isOnTwoLines ? '\n' : ''}${withCents(price)}`;
  if (value) return `${withCents(value)} / - `;
  return price ? ` - / ${withCents(price)} ` : '- / -';
}
