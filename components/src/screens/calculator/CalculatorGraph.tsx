import { area, curveLinear, curveMonotoneX } from 'd3-shape';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { ChartLegend } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { ForecastPoint } from '@core/helpers/savingsForecast';
import { EuroAxis } from './EuroAxis';
import { roundTicks } from './roundTicks';
import { YearAxis } from './YearAxis';

const curves = { linear: curveLinear, monotoneX: curveMonotoneX };

interface CalculatorGraphProps {
  /** The balance year by year; `x` counts years from now. */
  revenueTimeseries: readonly ForecastPoint[];
  /** What was paid in. */
  capitalTimeseries: readonly ForecastPoint[];
  style?: StyleProp<ViewStyle>;
  interpolation?: keyof typeof curves;
}

const WIDTH_BEFORE_LAYOUT = 450;
const LABEL_HEIGHT = 20;

/** How savings could grow: the band between the two areas is the return. */
export function CalculatorGraph(props: CalculatorGraphProps) {
  const { revenueTimeseries, capitalTimeseries, style, interpolation = 'linear' } = props;
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const [width, setWidth] = useState(WIDTH_BEFORE_LAYOUT);

  const height = isSmall ? 250 : 300;
  const top = isSmall ? 0 : Spacing.S24;
  const bottom = height - Spacing.S32;
  const first = revenueTimeseries[0].x;
  const last = revenueTimeseries[revenueTimeseries.length - 1].x;
  const highest = Math.max(...[...revenueTimeseries, ...capitalTimeseries].map(({ y }) => y));

  const xOf = (year: number) => ((year - first) / (last - first || 1)) * width;
  const yOf = (amount: number) => bottom - (amount / (highest || 1)) * (bottom - top);
  const drawArea = area<ForecastPoint>()
    .x(({ x }) => xOf(x))
    .y0(bottom)
    .y1(({ y }) => yOf(y))
    .curve(curves[interpolation]);
  const ticks = roundTicks(highest).filter((tick) => yOf(tick) >= LABEL_HEIGHT);

  return (
    <View style={style}>
      <View
        pointerEvents="none"
        style={styles.chart}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Svg width={width} height={height}>
          <Path d={drawArea(revenueTimeseries) ?? ''} fill={Colors.primary} />
          <Path d={drawArea(capitalTimeseries) ?? ''} fill={Colors.white80} />
          <EuroAxis ticks={ticks} width={width} yOf={yOf} />
          <YearAxis first={first} last={last} width={width} y={bottom} />
        </Svg>
      </View>
      <ChartLegend
        items={[
          { title: t('graph.profit'), color: Colors.primary },
          { title: t('graph.savings'), color: Colors.primaryLight },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chart: { overflow: 'hidden' } });
