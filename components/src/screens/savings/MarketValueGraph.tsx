/*
 * Draws two dated series in one chart: the capital as a filled area and the market value as a line
 * on top. SavingsChart supplies the scales, and both series share them, so they can be compared
 * point by point.
 */
import { area, line } from 'd3-shape';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { SavingsChart } from '@components/screens/calculator/SavingsChart';
import { Colors } from '@core/constants/Colors';
import { formatDate, readDate } from '@core/helpers/formatDates';

interface DatedValue {
  value: number;
  date: string;
}

interface MarketValueGraphProps {
  revenueTimeseries: readonly DatedValue[];
  capitalTimeseries: readonly DatedValue[];
  style?: StyleProp<ViewStyle>;
}

const timeOf = ({ date }: DatedValue) => readDate(date).getTime();

/** What the savings were worth, over what was saved. */
export function MarketValueGraph({ revenueTimeseries, capitalTimeseries, style }: MarketValueGraphProps) {
  const { t } = useTranslation();
  // The time axis runs from the first to the last revenue point, so that series must be in date
  // order and hold at least one point.
  const first = revenueTimeseries[0];
  const last = revenueTimeseries[revenueTimeseries.length - 1];
  // A single point gives a duration of 0; dividing by 1 instead puts it at the left edge rather
  // than at NaN.
  const duration = timeOf(last) - timeOf(first) || 1;
  return (
    <SavingsChart
      highest={Math.max(...[...revenueTimeseries, ...capitalTimeseries].map(({ value }) => value))}
      ends={[formatDate(first.date), formatDate(last.date)]}
      legend={[
        { title: t('netWorth'), color: Colors.primary },
        { title: t('graph.savings'), color: Colors.primaryLight },
      ]}
      style={style}
    >
      {({ xOf, yOf }) => {
        // A share of the duration: 5 days into 10 gives 0.5.
        const placeOf = (point: DatedValue) => xOf((timeOf(point) - timeOf(first)) / duration);
        const heightOf = ({ value }: DatedValue) => yOf(value);
        const capital = area<DatedValue>().x(placeOf).y0(yOf(0)).y1(heightOf);
        const revenue = line<DatedValue>().x(placeOf).y(heightOf);
        // The line is drawn second so that the area does not cover it. For an empty series d3
        // gives null, hence the empty path.
        return (
          <>
            <Path d={capital(capitalTimeseries) ?? ''} fill={Colors.primaryLight} />
            <Path d={revenue(revenueTimeseries) ?? ''} fill="none" stroke={Colors.primary} strokeWidth={2} />
          </>
        );
      }}
    </SavingsChart>
  );
}
