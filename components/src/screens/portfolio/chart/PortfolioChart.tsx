import { memo, useMemo, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ChartCursor } from './ChartCursor';
import { ChartDates } from './ChartDates';
import { YieldLine } from './YieldLine';
import { changeText, PLOT_HEIGHT, toPlot, toY, valuesRight, valueTicks } from './yieldPlot';
import type { PortfolioChartProps } from './yieldSeries';

interface Props extends Omit<PortfolioChartProps, 'marketValueChangePercent'> {
  containerStyle?: StyleProp<ViewStyle>;
}

/** An index over time. The dates are names of the points, not places on an axis: the points stand at equal steps. */
export const PortfolioChart = memo(function PortfolioChart({ containerStyle, ...chart }: Props) {
  const { offsetX, domainBottom, domainTop, data } = chart;
  // The width of a box on a page, so that the first drawing is right already.
  const [width, setWidth] = useState(useWindowDimensions().width - 2 * Spacing.PADDING);
  const plot = useMemo(
    () => toPlot({ offsetX, domainBottom, domainTop }, width),
    [offsetX, domainBottom, domainTop, width],
  );
  // A chart in a hidden tab has no width; it keeps its own.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width || width);
  if (data.length === 0) return <View style={[styles.empty, containerStyle]} />;
  return (
    <View style={containerStyle}>
      <View style={styles.plot} onLayout={onLayout}>
        <YieldLine plot={plot} width={width} data={data} />
        {valueTicks(plot).map((value) => (
          <TextDefault
            key={value}
            type="t4"
            style={[styles.tick, { top: toY(plot, value) - 7, right: valuesRight(offsetX) }]}
          >
            {changeText(value)}
          </TextDefault>
        ))}
        <ChartCursor plot={plot} width={width} data={data} />
      </View>
      <ChartDates {...chart} />
    </View>
  );
});

const styles = StyleSheet.create({
  plot: { height: PLOT_HEIGHT },
  tick: { position: 'absolute', textAlign: 'right' },
  /** As high as a chart with its dates: nothing jumps when a customer without points comes into view. */
  empty: { height: PLOT_HEIGHT + 30 },
});
