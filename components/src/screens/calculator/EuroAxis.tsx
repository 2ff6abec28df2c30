import { G, Line, Text, type TextProps } from 'react-native-svg';
import { FontFamily, FontSize } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatYLabel } from './axisLabels';

interface EuroAxisProps {
  ticks: readonly number[];
  width: number;
  /** The height at which an amount lies in the drawing. */
  yOf: (amount: number) => number;
  /** What differs in the looks of the amounts. */
  label?: TextProps;
}

/** Dotted lines across a chart, each under its amount. */
export const EuroAxis = ({ ticks, width, yOf, label }: EuroAxisProps) =>
  ticks.map((tick) => (
    <G key={tick}>
      <Line
        x1={0}
        x2={width}
        y1={yOf(tick)}
        y2={yOf(tick)}
        stroke={Colors.inactiveTint}
        strokeDasharray="1,3"
      />
      <Text
        x={0}
        y={yOf(tick) - 9}
        fill={Colors.text}
        fontFamily={FontFamily.avenirNextMedium}
        fontSize={FontSize.S10}
        {...label}
      >
        {formatYLabel(tick)}
      </Text>
    </G>
  ));
