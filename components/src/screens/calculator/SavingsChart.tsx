/*
 * Provides the size, scale, axes and legend of a chart, while the caller draws the content. The
 * measured width is kept in state, and `xOf` and `yOf` are made from it on each render and passed
 * to `children`, so the content follows a new width. The axes come after the content and therefore
 * lie on top of it.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { ChartLegend } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { EuroAxis } from './EuroAxis';
import { roundTicks } from './roundTicks';
import { TimeAxis } from './TimeAxis';

interface Scale {
  /** Of the whole chart: from 0 to 1. */
  xOf: (share: number) => number;
  /**
   * Heights in an SVG grow downwards, so a higher amount gives a smaller number.
   */
  yOf: (amount: number) => number;
}

interface SavingsChartProps {
  /** The highest amount that is drawn. */
  highest: number;
  /** Under the two ends of the chart. */
  ends: readonly string[];
  legend: readonly { title: string; color: string }[];
  style?: StyleProp<ViewStyle>;
  children: (scale: Scale) => ReactNode;
}

/**
 * Used for the first drawing, until `onLayout` reports the real width.
 */
const WIDTH_BEFORE_LAYOUT = 450;
/**
 * `EuroAxis` writes each amount above its line, so a line closer to the upper edge than this would
 * have its text cut off.
 */
const LABEL_HEIGHT = 20;

/** The frame of a chart that sets what was saved against what it is worth. */
export function SavingsChart({ highest, ends, legend, style, children }: SavingsChartProps) {
  const { isSmall } = useLayout();
  const [width, setWidth] = useState(WIDTH_BEFORE_LAYOUT);

  const height = isSmall ? 250 : 300;
  const top = isSmall ? 0 : Spacing.S24;
  const bottom = height - Spacing.S32;
  const xOf = (share: number) => share * width;
  // 0 lies at `bottom` and `highest` at `top`. If `highest` is 0, `|| 1` prevents a division by
  // zero.
  const yOf = (amount: number) => bottom - (amount / (highest || 1)) * (bottom - top);
  // On a small screen `top` is 0: with a highest amount of 500 the tick for 500 lies at 0 and is
  // dropped, while the one for 400 lies a fifth of the way down and stays.
  const ticks = roundTicks(highest).filter((tick) => yOf(tick) >= LABEL_HEIGHT);

  return (
    <View style={style}>
      <View
        pointerEvents="none"
        style={styles.chart}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Svg width={width} height={height}>
          {children({ xOf, yOf })}
          <EuroAxis ticks={ticks} width={width} yOf={yOf} />
          <TimeAxis ends={ends} width={width} y={bottom} />
        </Svg>
      </View>
      <ChartLegend items={legend} />
    </View>
  );
}

const styles = StyleSheet.create({ chart: { overflow: 'hidden' } });
