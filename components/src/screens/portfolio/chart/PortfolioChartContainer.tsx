/*
 * Joins the picker, the change figures and the chart under one time scale. useYieldChart holds the
 * scale and works out the percentage and the drawing from the history, while the euro sum is
 * looked up in the portfolio by the same scale. A choice comes back through setHistoryScale, which
 * changes all of them and fades the new chart in.
 */
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import { Box, Subtitle } from '@components/kit/boxes';
import { useNativeDriver } from '@components/kit/entrances';
import { useLayout } from '@components/kit/layout';
import { Divider } from '@components/kit/layoutPieces';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { MarketValueChange, Portfolio } from '@core/backend/reports/portfolio';
import type { YieldHistory } from '@core/backend/reports/yieldHistory';
import { PAST_MONTH, PAST_YEAR, SIX_MONTHS, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { appStore } from '@core/stores/appStore';
import { PortfolioChart } from './PortfolioChart';
import { PortfolioProfitContent } from './PortfolioProfitContent';
import { useYieldChart } from './useYieldChart';

const FADING_MS = 1000;

/** No euro figure covers six months. */
const euroFigures: Readonly<Record<string, keyof MarketValueChange | null>> = {
  [PAST_YEAR]: 'oneYear',
  [PAST_MONTH]: 'oneMonth',
  [YEAR_TO_DATE]: 'yearToDate',
  [SIX_MONTHS]: null,
};

interface PortfolioChartContainerProps {
  yieldHistory: YieldHistory;
  portfolio: Portfolio;
}

/** The yield chart with the picker of its time scale and the change over it. */
export const PortfolioChartContainer = observer(function PortfolioChartContainer({
  yieldHistory,
  portfolio,
  children,
}: PropsWithChildren<PortfolioChartContainerProps>) {
  const { t } = useTranslation();
  const { isNonSmall } = useLayout();
  // Made once by the initialiser and kept, so that a new render does not interrupt a running fade.
  const [opacity] = useState(() => new Animated.Value(1));
  const { scale, setScale, offered, chart } = useYieldChart(
    yieldHistory,
    appStore.portfoliosContainsRestricted,
  );
  const { marketValueChangePercent, ...drawing } = chart;
  // A scale missing from the table gives undefined and falls back to the total, as the one from
  // the beginning does. Six months gives null, which must stay apart from undefined: with ?? it
  // would show the total as the change of six months.
  const euroFigure = euroFigures[scale] === undefined ? 'total' : euroFigures[scale];

  // The chart is hidden before the scale changes, so the new line is not seen at full strength
  // before it fades in.
  const setHistoryScale = (next: string) => {
    opacity.setValue(0);
    setScale(next);
    Animated.timing(opacity, { toValue: 1, duration: FADING_MS, useNativeDriver }).start();
  };

  // Stands below the hooks, which must run on every render. It looks at the whole history: a scale
  // without points keeps the picker, so another one can be chosen.
  if (yieldHistory.timeSerieItems.length === 0) return null;
  return (
    <Box>
      {isNonSmall && (
        <View style={styles.title}>
          <Subtitle>{t('portfolio.profit')}</Subtitle>
        </View>
      )}
      <View>
        <PortfolioProfitContent
          {...offered}
          setHistoryScale={setHistoryScale}
          marketValueChange={euroFigure ? portfolio.marketValueChange[euroFigure] : undefined}
          marketValueChangePercent={marketValueChangePercent}
        />
        <Animated.View style={{ opacity }}>
          <Divider />
          <PortfolioChart {...drawing} />
        </Animated.View>
        {children}
      </View>
    </Box>
  );
});

const styles = StyleSheet.create({
  title: { ...SharedStyles.bottomBorder, paddingHorizontal: Spacing.PADDING, paddingTop: Spacing.S16 },
});
