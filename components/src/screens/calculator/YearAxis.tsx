import { Line, Text } from 'react-native-svg';
import { FontFamily, FontSize } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatXLabel } from './axisLabels';

interface YearAxisProps {
  /** Years from now. */
  first: number;
  last: number;
  width: number;
  y: number;
}

const LABEL_DISTANCE = 18;

/** The line under a forecast, with the calendar years in which it begins and ends. */
export function YearAxis({ first, last, width, y }: YearAxisProps) {
  const label = {
    y: y + LABEL_DISTANCE,
    fill: Colors.text,
    fontFamily: FontFamily.avenirNextMedium,
    fontSize: FontSize.S10,
  };
  return (
    <>
      <Line x1={0} x2={width} y1={y} y2={y} stroke={Colors.border} />
      <Text {...label} x={0}>
        {formatXLabel(first)}
      </Text>
      <Text {...label} x={width} textAnchor="end">
        {formatXLabel(last)}
      </Text>
    </>
  );
}
