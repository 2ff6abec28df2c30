/*
 * Sets three dates in a row under the chart and a percent sign beside them. The padding on the
 * right is the width of the axis, from the same offsetX as the sign's own position, so the dates
 * spread over the plot alone.
 */
import { StyleSheet } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { axisWidth, valuesRight } from './yieldPlot';
import type { PortfolioChartProps } from './yieldSeries';

type ChartDatesProps = Pick<
  PortfolioChartProps,
  'offsetX' | 'dateFormatFunction' | 'minDate' | 'midDate' | 'maxDate'
>;

/** When the line begins and ends, and the unit of the axis beside it. */
export const ChartDates = ({ offsetX, dateFormatFunction, minDate, midDate, maxDate }: ChartDatesProps) => (
  <FlexRow style={[styles.dates, { paddingRight: axisWidth(offsetX) }]}>
    {[minDate, midDate, maxDate].map((date, place) => (
      <TextDefault key={place} type="t4">
        {date && dateFormatFunction(date)}
      </TextDefault>
    ))}
    <TextDefault type="t4" style={[styles.unit, { right: valuesRight(offsetX) }]}>
      %
    </TextDefault>
  </FlexRow>
);

/**
 * The sign is placed absolutely so that it does not count as a fourth item when the dates are
 * spread out.
 */
const styles = StyleSheet.create({
  dates: { justifyContent: 'space-between', paddingLeft: Spacing.S16, paddingVertical: Spacing.S8 },
  unit: { position: 'absolute', top: Spacing.S8 },
});
