const MOST_STEPS = 5;

/** Round amounts from 0 up to `top`, at even distances. */
export function roundTicks(top: number): number[] {
  if (top <= 0) return [0];
  const magnitude = 10 ** Math.floor(Math.log10(top / MOST_STEPS));
  const factor = [1, 2, 5].find((candidate) => candidate * magnitude * MOST_STEPS >= top) ?? 10;
  const step = factor * magnitude;
  return Array.from({ length: Math.floor(top / step) + 1 }, (_, index) => index * step);
}
