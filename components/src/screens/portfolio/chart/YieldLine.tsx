import { memo, useId } from 'react';
import { Defs, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { INDEX_START, linePath, type Plot, PLOT_HEIGHT, toY } from './yieldPlot';
import type { PortfolioChartProps } from './yieldSeries';

interface YieldLineProps {
  plot: Plot;
  width: number;
  data: PortfolioChartProps['data'];
}

/** The line of the index, and a dotted one where it began. */
export const YieldLine = memo(function YieldLine({ plot, width, data }: YieldLineProps) {
  // In a browser all drawings of a page share their ids, and several charts are mounted at once.
  const gradient = `areaLinearGradient${useId()}`;
  const start = toY(plot, INDEX_START);
  return (
    <Svg width={width} height={PLOT_HEIGHT}>
      <Defs>
        {/* Measured on the canvas: the box of a flat line has no height in which a gradient could run. */}
        <LinearGradient
          id={gradient}
          gradientUnits="userSpaceOnUse"
          x1={0}
          x2={0}
          y1={plot.top}
          y2={plot.bottom}
        >
          <Stop offset="0" stopColor={Colors.primary} />
          <Stop offset="1" stopColor="#00AADA" />
        </LinearGradient>
      </Defs>
      {/* Up to the zero beside it. */}
      <Line
        x1={plot.left}
        x2={plot.right + Spacing.S16}
        y1={start}
        y2={start}
        stroke={Colors.gray70}
        strokeWidth={1}
        strokeDasharray={[1, 3]}
      />
      <Path
        d={linePath(plot, data)}
        fill="none"
        stroke={`url(#${gradient})`}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
});
