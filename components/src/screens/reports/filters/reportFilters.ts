import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import type { Transaction, TransactionPortfolioRef } from '@core/backend/reports/transactionReport';
import { inLanguage, portfolioName, securityName } from '../reportNames';

/** One choice of a filter: a text in the current language, and the id that rows are compared with. */
export interface FilterOption {
  label: string;
  value: string;
}

export const valuesOf = (options: readonly FilterOption[]) => options.map(({ value }) => value);

/** The rows that have one of the chosen values. Without a choice every row stays. */
export function narrowed<Row>(
  rows: readonly Row[],
  chosen: readonly string[],
  ...valuesOfRow: ((row: Row) => string | undefined)[]
): readonly Row[] {
  if (chosen.length === 0) return rows;
  const wanted = new Set<string | undefined>(chosen);
  return rows.filter((row) => valuesOfRow.some((valueOf) => wanted.has(valueOf(row))));
}

function firstOfEach<Item>(items: readonly Item[], idOf: (item: Item) => string): Item[] {
  const found = new Map<string, Item>();
  for (const item of items) {
    const id = idOf(item);
    if (!found.has(id)) found.set(id, item);
  }
  return [...found.values()];
}

/** Compares character codes, as the back end's own lists do. What has no label comes last. */
const sortedBy = (options: FilterOption[], textOf: (label: string) => string) =>
  options.sort((a, b) => {
    const [textA, textB] = [textOf(a.label), textOf(b.label)];
    if (textA === textB) return 0;
    return textB === '' || (textA !== '' && textA < textB) ? -1 : 1;
  });

/** The customer's portfolios, and those that only the report's rows know. */
export function portfolioOptions(
  reportingPortfolios: readonly ReportingPortfolio[] = [],
  portfoliosOfRows: readonly (TransactionPortfolioRef | undefined)[],
): FilterOption[] {
  const offered = reportingPortfolios
    .filter(({ hideTransactions }) => !hideTransactions)
    .map(({ id, name, nameSv }) => ({ label: inLanguage(name, nameSv) ?? '', value: id }));
  const named = portfoliosOfRows.filter(
    (portfolio) => portfolio?.portfolioNameForCustomer && portfolio.portfolioId,
  ) as TransactionPortfolioRef[];
  const found = firstOfEach(named, ({ portfolioId }) => portfolioId).map((portfolio) => ({
    label: portfolioName(portfolio),
    value: portfolio.portfolioId,
  }));
  return sortedBy(
    firstOfEach([...offered, ...found], ({ value }) => value),
    (label) => label,
  );
}

type Security = Pick<Transaction, 'securityId' | 'securityNameFinnish' | 'securityNameSwedish'>;

export function instrumentOptions(rows: readonly Security[]): FilterOption[] {
  const named = rows.filter((row) => row.securityNameFinnish && row.securityNameSwedish && row.securityId);
  return sortedBy(
    firstOfEach(named, ({ securityId }) => securityId).map((row) => ({
      label: securityName(row),
      value: row.securityId,
    })),
    (label) => label.toLowerCase(),
  );
}

export const textOptions = (texts: readonly (string | undefined)[]) =>
  [...new Set(texts)].filter((text): text is string => Boolean(text)).sort();
