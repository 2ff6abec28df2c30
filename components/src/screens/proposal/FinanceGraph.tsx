import { area, line } from 'd3-shape';
import { memo, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';
import { FontFamily, FontSize, Spacing } from '@components/kit/tokens';
import { EuroAxis } from '@components/screens/calculator/EuroAxis';
import { roundTicks } from '@components/screens/calculator/roundTicks';
import { Colors } from '@core/constants/Colors';
import { roundStep } from '@core/helpers/roundStep';
import type { ForecastPoint } from '@core/helpers/savingsForecast';
import { type BandPoint, getCone } from './financeForecast';

interface FinanceGraphProps {
  /** The expected balance at each age. */
  data: readonly ForecastPoint[];
  standardDeviation: number;
}

export const FORECAST_COLOR = '#00AADA';

const HEIGHT = 250;
const BOTTOM = HEIGHT - Spacing.S32;
const WIDTH_BEFORE_LAYOUT = 300;
const LABEL_HEIGHT = 20;
const LABEL_WIDTH = 44;
/** The drawing begins a little to the left of its box, and the line after the amounts of the axis. */
const OVERHANG = 8;
const ROOM_FOR_AMOUNTS = OVERHANG + 28;

/** Each band reaches from this percentile to as many from the top. Where they overlap, the colour deepens. */
const percentiles = [0.2, 0.3, 0.4];

const ageToX = (age: number, first: number, last: number, width: number) =>
  ROOM_FOR_AMOUNTS + ((age - first) / (last - first)) * (width - ROOM_FOR_AMOUNTS);

/** The expected balance as a line, in a cone of what is likely. */
export function FinanceGraph({ data, standardDeviation }: FinanceGraphProps) {
  // In a browser all drawings of a page share their ids, and several charts are mounted at once.
  const gradient = `lineLinearGradient${useId()}`;
  const [boxWidth, setBoxWidth] = useState(WIDTH_BEFORE_LAYOUT);
  const width = boxWidth + OVERHANG;
  const first = data[0].x;
  const last = data[data.length - 1].x;
  const bands = percentiles.map((percentile) => getCone(data, standardDeviation, 1 - percentile, percentile));
  const highest = Math.max(...[...data, ...bands[0]].map(({ y }) => y));

  const xOf = (age: number) => ageToX(age, first, last, width);
  const yOf = (amount: number) => BOTTOM * (1 - amount / (highest || 1));
  const drawBand = area<BandPoint>()
    .x(({ x }) => xOf(x))
    .y0(({ y0 }) => yOf(y0))
    .y1(({ y }) => yOf(y));
  const drawLine = line<ForecastPoint>()
    .x(({ x }) => xOf(x))
    .y(({ y }) => yOf(y));

  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}>
      <Svg width={width} height={HEIGHT} style={styles.drawing}>
        <Defs>
          {/* Measured on the canvas: the box of a flat line has no height in which a gradient could run. */}
          <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={0} y2={BOTTOM}>
            <Stop offset="0" stopColor={Colors.primary} />
            <Stop offset="1" stopColor={FORECAST_COLOR} />
          </LinearGradient>
        </Defs>
        {bands.map((band, index) => (
          <Path key={percentiles[index]} d={drawBand(band) ?? ''} fill={FORECAST_COLOR} fillOpacity={0.12} />
        ))}
        <Path d={drawLine(data) ?? ''} fill="none" stroke={`url(#${gradient})`} strokeWidth={2} />
        <EuroAxis
          ticks={roundTicks(highest).filter((tick) => yOf(tick) >= LABEL_HEIGHT)}
          width={width}
          yOf={yOf}
          label={{ x: OVERHANG, fill: Colors.gray70 }}
        />
        <AgeAxis first={first} last={last} width={width} />
      </Svg>
    </View>
  );
}

interface AgeAxisProps {
  first: number;
  last: number;
  width: number;
}

/** Ages at even distances, counted back from the last one, as closely as their labels allow. The first has none. */
const AgeAxis = memo(function AgeAxis({ first, last, width }: AgeAxisProps) {
  const { t } = useTranslation();
  const labelYears = ((last - first) * LABEL_WIDTH) / (width - ROOM_FOR_AMOUNTS);
  const step = Math.max(1, roundStep(labelYears));
  const ages = Array.from({ length: Math.ceil((last - first) / step) }, (_, index) => last - index * step);
  return ages.map((age) => (
    <Text
      key={age}
      x={ageToX(age, first, last, width)}
      y={BOTTOM + 18}
      textAnchor="end"
      fill={Colors.gray70}
      fontFamily={FontFamily.avenirNextMedium}
      fontSize={FontSize.S10}
    >
      {`${age} ${t('form.year-short')}`}
    </Text>
  ));
});

const styles = StyleSheet.create({
  chart: { marginTop: Spacing.S24, pointerEvents: 'none' },
  drawing: { marginLeft: -OVERHANG },
});
