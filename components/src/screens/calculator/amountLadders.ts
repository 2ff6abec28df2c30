/** `last` is included. */
function steps(first: number, last: number, step: number): number[] {
  return Array.from({ length: (last - first) / step + 1 }, (_, index) => first + index * step);
}

/** The amounts that a slider can take, finer where they are small. */
export const monthlyLadder: readonly number[] = [
  ...steps(0, 90, 10),
  ...steps(100, 950, 50),
  ...steps(1000, 5000, 100),
];

export const oneOffLadder: readonly number[] = [
  ...steps(0, 900, 100),
  ...steps(1000, 9000, 1000),
  ...steps(10_000, 90_000, 10_000),
  ...steps(100_000, 500_000, 100_000),
];

/** Of two amounts equally close, the lower one. */
export const getClosest = (ladder: readonly number[], value: number): number =>
  ladder.reduce((best, step) => (Math.abs(step - value) < Math.abs(best - value) ? step : best));

export const positionFromValue = (ladder: readonly number[], value: number): number =>
  ladder.indexOf(getClosest(ladder, value));

export const valueFromPosition = (ladder: readonly number[], position: number): number => ladder[position];
