/*
 * Checks the ticks, labels and path of the yield plot at a fixed width and margin.
 */
import { changeText, linePath, toPlot, valueTicks } from './yieldPlot';

const plotOf = (domainBottom: number, domainTop: number) =>
  toPlot({ offsetX: 91, domainBottom, domainTop }, 320);

// From 96 to 108 the step is 2, and -4 is left out because it would lie on the bottom edge.
test.each([
  [99, 102, ['0', '+1', '+2']],
  [96, 108, ['-2', '0', '+2', '+4', '+6', '+8']],
  [99.7, 100.65, ['-0,20', '0', '+0,20', '+0,40', '+0,60']],
  [40, 1640, ['0', '+500', '+1 000', '+1 500']],
  [99.999, 100.002, ['0']],
  [100, 100, ['0', '+1']],
])('the axis from %d to %d', (bottom, top, labels) => {
  const ticks = valueTicks(plotOf(bottom, top));
  expect(ticks).toContain(100);
  expect(ticks.map(changeText)).toEqual(labels);
});

test.each([
  [105.5, '+5,50'],
  [94, '-6'],
  [100, '0'],
  [100.004, '+0'],
  [99.996, '0'],
])('%d reads %s', (value, text) => expect(changeText(value)).toBe(text));

test('a flat line lies in the middle of the plot', () => {
  const data = ['2025-01-01', '2025-01-02'].map((time) => ({ time, value: 100 }));
  // The flat range is widened to 99 to 101, so 100 lies halfway between 8 and 174, at 91.
  expect(linePath(plotOf(100, 100), data)).toBe('M16,91L269,91');
});
