/*
 * Draws the bottom line of a chart with a text under each end.
 */
import { Line, Text } from 'react-native-svg';
import { FontFamily, FontSize } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

interface TimeAxisProps {
  /** When the chart begins and ends. */
  ends: readonly string[];
  width: number;
  y: number;
}

/**
 * From the line down to the baseline of the texts.
 */
const LABEL_DISTANCE = 18;

/** The line under a chart. */
export function TimeAxis({ ends: [first, last], width, y }: TimeAxisProps) {
  const label = {
    y: y + LABEL_DISTANCE,
    fill: Colors.text,
    fontFamily: FontFamily.avenirNextMedium,
    fontSize: FontSize.S10,
  };
  // Two equal ends are written once, on the left. The right text is anchored at its end, or it
  // would start at `width` and run out of the drawing.
  return (
    <>
      <Line x1={0} x2={width} y1={y} y2={y} stroke={Colors.border} />
      <Text {...label} x={0}>
        {first}
      </Text>
      {last !== first && (
        <Text {...label} x={width} textAnchor="end">
          {last}
        </Text>
      )}
    </>
  );
}
