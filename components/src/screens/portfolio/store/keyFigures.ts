/*
 * Builds the key figures and past returns of a portfolio from a combined index. The fixed part of
 * a figure, such as label, format and direction, lives in one table by id, and createKeyFigure
 * joins it with the values. Values that the index lacks stay undefined instead of becoming 0, so a
 * figure keeps its place in the list.
 */
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import { getPreviousYear } from '@core/helpers/dates';
import { formatCurrency, formatCurrencyWithoutCents, formatNumber } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import type { TextKey } from '@core/language/translation';

export const MARKET_VALUE = 'MARKET_VALUE';
export const UNREALIZED_PROFIT = 'UNREALIZED_PROFIT';
export const PERFORMANCE = 'PERFORMANCE';
export const SHARPE = 'SHARPE';
export const VOLATILITY = 'VOLATILITY';
export const SECURITY_PRICE = 'SECURITY_PRICE';

type KeyFigureId =
  | typeof MARKET_VALUE
  | typeof UNREALIZED_PROFIT
  | typeof PERFORMANCE
  | typeof SHARPE
  | typeof VOLATILITY
  | typeof SECURITY_PRICE;

interface KeyFigureDefinition {
  label: TextKey;
  /** The help text; empty when there is none. */
  description: TextKey | '';
  /** Writes both the value and its difference. */
  format: (value: number) => string;
  /** A fall is good news. */
  inverted: boolean;
  /** Has a time series. */
  touchable: boolean;
}

export interface KeyFigure extends KeyFigureDefinition {
  id: KeyFigureId;
  /**
   * Undefined when the index does not have it. The format takes a number, so check this first.
   */
  value?: number;
  /** The change over the period, in the figure's own unit. */
  difference?: number;
}

/** The return of one period, in percent. */
export interface HistoricalChange {
  /** A translation key, with the number that its text shows after a colon. */
  id: string;
  value?: number;
}

/**
 * In percent, compared with the size of the value regardless of its sign.
 */
const SMALLEST_SHOWN = 0.01;

/**
 * Tiny returns are written as plain zero, so −0.009 shows no minus. NaN ends up there too, because
 * its comparison is false.
 */
const formatReturn = (value: number) => formatFundProfit(Math.abs(value) >= SMALLEST_SHOWN ? value : 0);

/**
 * The Record type makes the compiler demand an entry for each id, so a new figure cannot be added
 * without its definition.
 */
const definitions: Readonly<Record<KeyFigureId, KeyFigureDefinition>> = {
  [SHARPE]: {
    label: 'portfolio.keyfigures-sharpe',
    description: 'portfolio.keyfigures-sharpe-description',
    format: (value) => formatNumber(value),
    inverted: false,
    touchable: false,
  },
  [VOLATILITY]: {
    label: 'portfolio.keyfigures-volatility',
    description: 'portfolio.keyfigures-volatility-description',
    format: formatReturn,
    inverted: true,
    touchable: true,
  },
  [PERFORMANCE]: {
    label: 'graph.profit',
    description: 'portfolio.keyfigures-profit-description',
    format: formatReturn,
    inverted: false,
    touchable: true,
  },
  [MARKET_VALUE]: {
    label: 'netWorth',
    description: 'portfolio.keyfigures-market-value-description',
    format: (value) => formatCurrencyWithoutCents(value),
    inverted: false,
    touchable: true,
  },
  [UNREALIZED_PROFIT]: {
    label: 'portfolio.keyfigures-unrealized-change',
    description: 'portfolio.keyfigures-unrealized-change-description',
    format: (value) => formatCurrencyWithoutCents(value),
    inverted: false,
    touchable: false,
  },
  [SECURITY_PRICE]: {
    label: 'portfolio.keyfigures-security-price',
    description: '',
    format: (value) => formatCurrency(value),
    inverted: false,
    touchable: false,
  },
};

/**
 * The definition is spread last but has no id, value or difference, so it overwrites none of them.
 */
export const createKeyFigure = (id: KeyFigureId, value?: number, difference?: number): KeyFigure => ({
  id,
  value,
  difference,
  ...definitions[id],
});

/** Customers without a year of history lack the volatility, or one end of it. */
function volatilityFigure({ volatilityStartValue, volatilityEndValue }: CombinedIndex): KeyFigure {
  const [start, end] = [volatilityStartValue?.value, volatilityEndValue?.value];
  // From 10 to 12.5 the difference is 2.5 percentage points. The test is for truthy values, so an
  // end that is 0 or missing gives no difference, though an end of 0 is still passed on as the
  // value.
  return createKeyFigure(VOLATILITY, end, start && end ? end - start : undefined);
}

/**
 * The market value comes from the caller and is there even for an empty index. The security price
 * is not part of this list.
 */
export const toKeyFigures = (index: CombinedIndex, marketValue: number): KeyFigure[] => [
  createKeyFigure(MARKET_VALUE, marketValue),
  createKeyFigure(UNREALIZED_PROFIT, index.marketValueChange?.unrealizedProfit),
  createKeyFigure(PERFORMANCE, index.performance),
  createKeyFigure(SHARPE, index.sharpe),
  volatilityFigure(index),
];

/**
 * The order is fixed, and entries without a value stay in. The year in the fourth label is the one
 * before the end of the index, or before today if the index has no end date.
 */
export const toHistoricalChange = (index: CombinedIndex): HistoricalChange[] => [
  { id: 'form.month-short:1', value: index.performance1M },
  { id: 'form.month-short:3', value: index.performance3M },
  { id: 'form.year:1', value: index.performance1Year },
  { id: `form.year:${getPreviousYear(index.endDate ?? new Date())}`, value: index.performanceLastYear },
  { id: 'form.from-start-short', value: index.performanceSinceInception },
];
