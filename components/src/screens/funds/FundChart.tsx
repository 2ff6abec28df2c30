/*
 * Draws the value history of a fund with buttons for the period. The history and the chosen scale
 * together give the props of the chart. A new choice does not swap the chart at once: it is
 * hidden, an indicator takes its place, and the new series fades in when it is ready.
 */
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from '@components/kit/boxes';
import { useNativeDriver } from '@components/kit/entrances';
import { LoadingIndicator } from '@components/kit/statusViews';
import { Title3 } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { HistoryScaleButtons } from '@components/screens/portfolio/chart/HistoryScaleButtons';
import { PickerClosingArea } from '@components/screens/portfolio/chart/PickerClosingArea';
import { PortfolioChart } from '@components/screens/portfolio/chart/PortfolioChart';
import {
  filterYieldHistoryByScale,
  toPortfolioChartProps,
} from '@components/screens/portfolio/chart/yieldSeries';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { Colors } from '@core/constants/Colors';
import { FROM_BEGINNING, PAST_FIVE_YEARS, PAST_THREE_YEARS, YEAR_TO_DATE } from '@core/helpers/dateRanges';

const FADING_MS = 1000;

interface FundChartProps {
  history: readonly TimeSeriesPoint[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** The value of a fund over a choice of times. */
export function FundChart({ history, containerStyle }: FundChartProps) {
  const { t } = useTranslation();
  // The initializer makes the value once for the life of the component. It is animated outside
  // React state, so the fading causes no renders.
  const [opacity] = useState(() => new Animated.Value(1));
  const [scale, setScale] = useState<string>(FROM_BEGINNING);
  const [isChanging, setChanging] = useState(false);
  // Worked out again only for another history or scale, so switching the indicator on and off does
  // not repeat the work.
  const chart = useMemo(() => toPortfolioChartProps(history, scale), [history, scale]);
  // A period is offered only when at least two points fall into it, since a single point makes no
  // line: one point gives false, two give true. Note the order of arguments: the period comes
  // first here, while toPortfolioChartProps takes the history first.
  const offered = useMemo(() => {
    const hasLine = (period: string) => filterYieldHistoryByScale(period, history).length > 1;
    return {
      fiveYears: hasLine(PAST_FIVE_YEARS),
      threeYears: hasLine(PAST_THREE_YEARS),
      yearToDate: hasLine(YEAR_TO_DATE),
    };
  }, [history]);

  const changeScale = (next: string) => {
    // The chart is made invisible before the indicator comes up. If the scale were set in this
    // same turn, React would batch it with isChanging and the indicator would not be drawn before
    // the heavy render.
    opacity.setValue(0);
    setChanging(true);
    // A long series takes a moment to be worked out; the indicator is drawn before.
    setTimeout(() => {
      // The scale is set before the fading starts, so what fades in is the new series and not the
      // old one.
      setScale(next);
      setChanging(false);
      Animated.timing(opacity, { toValue: 1, duration: FADING_MS, useNativeDriver }).start();
    });
  };

  return (
    <View style={containerStyle}>
      <Title3>{t('fundChart.value-title')}</Title3>
      <PickerClosingArea>
        <Box>
          {isChanging && <LoadingIndicator type="inline" style={styles.cover} />}
          <Animated.View style={{ opacity }}>
            <HistoryScaleButtons {...offered} initialScale={scale} onChange={changeScale} type="fund" />
            <View style={{ height: Spacing.S56 }} />
            <PortfolioChart {...chart} />
          </Animated.View>
        </Box>
      </PickerClosingArea>
    </View>
  );
}

/**
 * cover lies over the whole box. The chart below stays mounted with opacity 0, so the box keeps
 * its height while the indicator is shown.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 2,
    justifyContent: 'center',
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
});
