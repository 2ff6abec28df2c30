/*
 * Draws two charts of a portfolio's value, one restless and one steady. Both go through the same
 * function with the same units per value, so their swings can be compared although the canvases
 * differ in height.
 */
import type { Canvas } from './landscape';
import { line, shape } from './svg';

/** How a portfolio's value may run: years from left to right, both levels on the same scale. */
const steadyYears = [0, 3, 2, 6, 8, 7, 11, 13, 12, 16, 18, 17, 21, 24];
/**
 * As many years as above, so both lines have the same steps.
 */
const restlessYears = [0, 22, 8, 38, 20, -12, 18, 46, 30, 64, 36, 58, 98, 82];

function development({ width, height }: Canvas, values: readonly number[], color: string): string {
  const floor = height - 34;
  // At a height of 220 the floor is at 186, which gives six lines, the top one at 6.
  const grid = Array.from({ length: Math.floor(floor / 36) + 1 }, (_, i) => `M0 ${floor - i * 36}H${width}`);
  const step = (width - 16) / (values.length - 1);
  // There, the highest value of 98 lands at 31.9, and -12 dips below the floor to 191.4. A much
  // higher value would leave the canvas.
  const points = values.map((value, i) => `${8 + i * step} ${floor - 12 - value * 1.45}`);
  const run = `M${points.join('L')}`;
  return (
    line(grid.join(''), '#E3E1DF', 1) +
    shape(`${run}V${height}H8Z`, color, 0.14) +
    line(run, color, 3) +
    line(`M0 ${height - 1}H${width}`, '#A49E99', 1)
  );
}

export const highRisk = (canvas: Canvas) => development(canvas, restlessYears, '#FFAA4D');

export const lowRisk = (canvas: Canvas) => development(canvas, steadyYears, '#2BC9AF');
