/*
 * Draws two areas from the same baseline, the balance and over it the paid-in capital, inside the
 * frame that `SavingsChart` provides. The frame hands back `xOf` and `yOf`, which turn a share of
 * the width and an amount into coordinates, and d3 builds the paths from them.
 */
import { area, curveLinear, curveMonotoneX } from 'd3-shape';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { Colors } from '@core/constants/Colors';
import type { ForecastPoint } from '@core/helpers/savingsForecast';
import { formatXLabel } from './axisLabels';
import { SavingsChart } from './SavingsChart';

/**
 * The keys are what `interpolation` accepts, so a curve added here widens the type of that prop as
 * well.
 */
const curves = { linear: curveLinear, monotoneX: curveMonotoneX };

interface CalculatorGraphProps {
  /** The balance year by year; `x` counts years from now. */
  revenueTimeseries: readonly ForecastPoint[];
  /** What was paid in. */
  capitalTimeseries: readonly ForecastPoint[];
  style?: StyleProp<ViewStyle>;
  interpolation?: keyof typeof curves;
}

/** How savings could grow: the band between the two areas is the return. */
export function CalculatorGraph(props: CalculatorGraphProps) {
  const { revenueTimeseries, capitalTimeseries, style, interpolation = 'linear' } = props;
  const { t } = useTranslation();
  // Needs at least one point, as reading `x` of an empty series throws. The balance sets the time
  // span for both areas.
  const first = revenueTimeseries[0].x;
  const last = revenueTimeseries[revenueTimeseries.length - 1].x;
  return (
    <SavingsChart
      highest={Math.max(...[...revenueTimeseries, ...capitalTimeseries].map(({ y }) => y))}
      ends={[formatXLabel(first), formatXLabel(last)]}
      legend={[
        { title: t('graph.profit'), color: Colors.primary },
        { title: t('graph.savings'), color: Colors.primaryLight },
      ]}
      style={style}
    >
      {({ xOf, yOf }) => {
        // Years become shares of the span: from 0 to 20, year 5 lies at 0.25. With a single point
        // the span is 0, and `|| 1` puts that point at 0 instead of dividing by zero.
        const drawArea = area<ForecastPoint>()
          .x(({ x }) => xOf((x - first) / (last - first || 1)))
          .y0(yOf(0))
          .y1(({ y }) => yOf(y))
          .curve(curves[interpolation]);
        // Later paths cover earlier ones, so the capital has to come second; drawn first, it would
        // lie under the balance.
        return (
          <>
            <Path d={drawArea(revenueTimeseries) ?? ''} fill={Colors.primary} />
            <Path d={drawArea(capitalTimeseries) ?? ''} fill={Colors.white80} />
          </>
        );
      }}
    </SavingsChart>
  );
}
