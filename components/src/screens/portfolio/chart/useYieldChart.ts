import { useMemo, useState } from 'react';
import type { TimeSeriesPoint, YieldHistory } from '@core/backend/reports/yieldHistory';
import { PAST_MONTH, PAST_YEAR, SIX_MONTHS, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { filterYieldHistoryByScale, toPortfolioChartProps } from './yieldSeries';

/** Before this day the reports of restricted portfolios are closed. */
const RESTRICTED_START = '2022-01-01';

const hasLine = (scale: string, series: readonly TimeSeriesPoint[]) =>
  filterYieldHistoryByScale(scale, series).length > 1;

/** The chart of a history by time scale. Everything is worked out once for each history and scale. */
export function useYieldChart(
  { timeSerieItems }: Pick<YieldHistory, 'timeSerieItems'>,
  isRestricted: boolean,
) {
  const [scale, setScale] = useState<string>(PAST_YEAR);
  const series = useMemo(
    () => (isRestricted ? timeSerieItems.filter(({ date }) => date >= RESTRICTED_START) : timeSerieItems),
    [timeSerieItems, isRestricted],
  );
  const offered = useMemo(
    () => ({
      showYearToDateFilter: hasLine(YEAR_TO_DATE, series),
      showPastMonthFilter: hasLine(PAST_MONTH, series),
      showSixMonthsFilter: hasLine(SIX_MONTHS, series),
    }),
    [series],
  );
  const chart = useMemo(() => toPortfolioChartProps(series, scale), [series, scale]);
  return { scale, setScale, offered, chart };
}
