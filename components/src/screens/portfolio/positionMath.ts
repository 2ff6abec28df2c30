import type { AssetClassItem } from '@core/backend/reports/portfolio';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { sum } from '@core/helpers/numbers';

type Items = readonly AssetClassItem[];
type Series = readonly Pick<TimeSeriesPoint, 'value'>[];

export const isNullOrUndefined = (value: unknown): value is null | undefined =>
  value === null || value === undefined;

/** What is no number counts as zero too. */
export const isAlmostZero = (value?: number | null, threshold = 0.01) =>
  !value || Math.abs(value) < threshold;

/** Weighted by market value. Positions without the figure or without a value do not dilute the average. */
function averageOf(figure: 'duration' | 'yieldToMaturity', items: Items): number {
  const counted = items.filter((item) => item[figure] && item.marketValue);
  const weight = sum(counted.map(({ marketValue }) => marketValue));
  if (weight === 0) return 0;
  return sum(counted.map((item) => item[figure]! * item.marketValue!)) / weight;
}

export const calculateTotalDuration = (items: Items) => averageOf('duration', items);
export const calculateAverageYieldToMaturity = (items: Items) => averageOf('yieldToMaturity', items);

type Total = 'marketValue' | 'purchaseValue' | 'sharePercentage' | 'accruedInterest' | 'commitmentAmount';

/** The figures of a table's total row, under the names that a position has for them. */
export function tableTotals(items: Items) {
  const total = (figure: Total) => sum(items.map((item) => item[figure]));
  const [marketValue, purchaseValue] = [total('marketValue'), total('purchaseValue')];
  return {
    marketValue,
    purchaseValue,
    sharePercentage: total('sharePercentage'),
    marketValueChangePercent: purchaseValue && (100 * (marketValue - purchaseValue)) / purchaseValue,
    accruedInterest: total('accruedInterest'),
    commitmentAmount: total('commitmentAmount'),
    duration: calculateTotalDuration(items),
    yieldToMaturity: calculateAverageYieldToMaturity(items),
  };
}

const lastValue = (series: Series) => series[series.length - 1].value;

export const getFinalMarketValue = (series: Series = []) => (series.length > 1 ? lastValue(series) : 0);

export const calculateMarketValueChange = (series: Series = []) =>
  series.length > 1 ? lastValue(series) - series[0].value : 0;

/** The series is an index that begins at 100. */
export const calculateTwrChange = (series: Series = []) => (series.length > 0 ? lastValue(series) - 100 : 0);
export const calculateVolatilityChange = calculateTwrChange;
