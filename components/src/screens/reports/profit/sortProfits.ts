import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import { readDate } from '@core/helpers/formatDates';

/** What is no date comes last. */
const timeOf = (date: string) => readDate(date).getTime() || 0;

/** Newest first; within a day the second date decides, then the order of the reply. Sorts the list itself. */
function sortNewestFirst<Row extends { transactionDate: string }>(
  rows: Row[],
  secondDate: (row: Row) => string,
): Row[] {
  // Each date is read once: a list may hold thousands of rows.
  const times = new Map(rows.map((row) => [row, [row.transactionDate, secondDate(row)].map(timeOf)]));
  const timesOf = (row: Row) => times.get(row) ?? [0, 0];
  return rows.sort((a, b) => {
    const [[dayA, secondA], [dayB, secondB]] = [timesOf(a), timesOf(b)];
    return dayB - dayA || secondB - secondA;
  });
}

export const sortCapitalGainItems = (rows: CapitalGainItem[]) =>
  sortNewestFirst(rows, ({ purchaseDate }) => purchaseDate);

export const sortProfitItems = (rows: ProfitItem[]) =>
  sortNewestFirst(rows, ({ paymentDate }) => paymentDate);
