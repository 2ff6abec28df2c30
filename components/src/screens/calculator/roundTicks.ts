import { roundStep } from '@core/helpers/roundStep';

const MOST_STEPS = 5;

/** Round amounts from 0 up to `top`, at even distances. */
export function roundTicks(top: number): number[] {
  if (top <= 0) return [0];
  const step = roundStep(top / MOST_STEPS);
  return Array.from({ length: Math.floor(top / step) + 1 }, (_, index) => index * step);
}
