import { curveBasis, line } from 'd3-shape';
import { Spacing } from '@components/kit/tokens';
import { formatNumber } from '@core/helpers/formatNumbers';
import { roundStep } from '@core/helpers/roundStep';
import type { PortfolioChartProps } from './yieldSeries';

/** Where the line of a yield chart runs, in points of the screen. */
export interface Plot {
  left: number;
  right: number;
  top: number;
  bottom: number;
  lowest: number;
  highest: number;
}

type Chart = Pick<PortfolioChartProps, 'offsetX' | 'domainBottom' | 'domainTop'>;

export const PLOT_HEIGHT = 174;
export const INDEX_START = 100;

const MOST_STEPS = 6;
const SMALLEST_STEP = 0.01;
const ROOM_FOR_HALF_A_LABEL = 6;

/** The margin counts from the edge of the page, not of the box on it: what is left holds the values without a gap. */
export const axisWidth = (offsetX: number) => offsetX - 2 * Spacing.PADDING;

/** How far from the edge of the box the values end. */
export const valuesRight = (offsetX: number) => axisWidth(offsetX) - Spacing.S32;

export function toPlot({ offsetX, domainBottom, domainTop }: Chart, width: number): Plot {
  // A flat line needs a range too, to lie in its middle.
  const padding = domainTop > domainBottom ? 0 : 1;
  return {
    left: Spacing.S16,
    right: width - axisWidth(offsetX),
    top: Spacing.S8,
    bottom: PLOT_HEIGHT,
    lowest: domainBottom - padding,
    highest: domainTop + padding,
  };
}

export const toY = ({ top, bottom, lowest, highest }: Plot, value: number) =>
  bottom - ((value - lowest) / (highest - lowest)) * (bottom - top);

/** A smooth line through the neighbourhood of the points, which stand at equal steps. */
export function linePath(plot: Plot, data: PortfolioChartProps['data']): string {
  const step = (plot.right - plot.left) / Math.max(data.length - 1, 1);
  const toPath = line<(typeof data)[number]>()
    .x((_, index) => plot.left + index * step)
    .y(({ value }) => toY(plot, value))
    .curve(curveBasis)
    .digits(2);
  return toPath(data) ?? '';
}

/** The point nearest to a place in the plot. */
export const indexAt = ({ left, right }: Plot, x: number, count: number) =>
  Math.round(Math.min(Math.max((x - left) / (right - left), 0), 1) * (count - 1));

/** Whole percents as soon as there are two of them. */
const tickStep = (range: number) => Math.max(roundStep(range / MOST_STEPS), range < 2 ? SMALLEST_STEP : 1);

/** Round differences from the start, which is always among them when it lies in the range. */
export function valueTicks(plot: Plot): number[] {
  const step = tickStep(plot.highest - plot.lowest);
  const first = Math.ceil((plot.lowest - INDEX_START) / step);
  const last = Math.floor((plot.highest - INDEX_START) / step);
  return Array.from({ length: last - first + 1 }, (_, index) => INDEX_START + (first + index) * step).filter(
    (value) => toY(plot, value) <= plot.bottom - ROOM_FOR_HALF_A_LABEL,
  );
}

/** The change from the start in percent, without the sign of percent. */
export function changeText(value: number): string {
  const change = value - INDEX_START;
  return `${change > 0 ? '+' : ''}${formatNumber(Number(change.toFixed(2)))}`;
}
