/*
 * Follows the finger over the chart with a vertical line and a label for the nearest place in the
 * data. The position lives in an animated value, which moves both without a render, and the index
 * lives in state, which renders the texts when another point is reached. PointerArea reports each
 * move to follow, and a move without a position takes the cursor away.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { PointerArea } from './PointerArea';
import { changeText, indexAt, type Plot } from './yieldPlot';
import type { PortfolioChartProps } from './yieldSeries';

const LABEL_WIDTH = 90;
const LABEL_HEIGHT = 40;
/** High enough to hide no part of the line, above which a fifth of its spread is free. */
const LABEL_TOP = -Spacing.S16;
const LABEL_MARGIN = Spacing.S8;
/** A finger cannot hit the last point exactly. */
const REACH = 16;

interface ChartCursorProps {
  plot: Plot;
  width: number;
  data: PortfolioChartProps['data'];
}

/** Shows the value and the date under the finger. It draws itself alone: the line stays as it is. */
export function ChartCursor({ plot, width, data }: ChartCursorProps) {
  const [x] = useState(() => new Animated.Value(0));
  // Undefined while no finger is on the line. An index beyond the end of shorter new data finds no
  // point, and then nothing is drawn.
  const [index, setIndex] = useState<number>();
  const point = index === undefined ? undefined : data[index];

  // The cursor stays within the plot though the finger may leave it. With the right end at 300, a
  // finger at 310 holds the line at 300, and one at 317 is past the reach and hides it.
  const follow = (pointer?: number) => {
    const isOnLine = pointer !== undefined && pointer <= plot.right + REACH;
    if (isOnLine) x.setValue(Math.min(Math.max(pointer, plot.left), plot.right));
    setIndex(isOnLine ? indexAt(plot, pointer, data.length) : undefined);
  };

  // Centres the label on the line and stops it at the margins. At x = 150 in a chart 320 wide it
  // starts at 105, half its width to the left. The chart must be wider than the label with both
  // margins, or the input range would run backwards.
  const [first, last] = [LABEL_MARGIN, width - LABEL_MARGIN - LABEL_WIDTH];
  const labelX = x.interpolate({
    inputRange: [first + LABEL_WIDTH / 2, last + LABEL_WIDTH / 2],
    outputRange: [first, last],
    extrapolate: 'clamp',
  });
  return (
    <PointerArea onMove={follow} style={StyleSheet.absoluteFill}>
      {point && (
        <>
          <Animated.View style={[styles.line, { transform: [{ translateX: x }] }]} />
          <Animated.View style={[styles.label, { transform: [{ translateX: labelX }] }]}>
            <TextDefault type="h7" style={styles.value}>{`${changeText(point.value)} %`}</TextDefault>
            <TextDefault type="t4">{formatDateWithoutLeadingZeros(point.time)}</TextDefault>
          </Animated.View>
        </>
      )}
    </PointerArea>
  );
}

/**
 * Line and label ignore touches, so that they do not take the finger from the area below them. The
 * line begins where the label ends.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    pointerEvents: 'none',
    left: 0,
    top: LABEL_TOP + LABEL_HEIGHT,
    bottom: 0,
    width: 1,
    backgroundColor: Colors.chartLineGrey,
  },
  label: {
    position: 'absolute',
    pointerEvents: 'none',
    left: 0,
    top: LABEL_TOP,
    width: LABEL_WIDTH,
    height: LABEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    borderWidth: 1,
    borderColor: Colors.chartLineGrey,
    backgroundColor: Colors.white,
  },
  value: { lineHeight: 16 },
});
