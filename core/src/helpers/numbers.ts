/** Missing values count as 0. */
export const sum = (values: readonly (number | null | undefined)[]) =>
  values.reduce<number>((total, value) => total + (value || 0), 0);

/** A share of nothing is no share: sorting and charts must never meet a value that is no number. */
export const percentOf = (part: number, whole: number) => (whole === 0 ? 0 : (part / whole) * 100);
export const toPercent = (fraction?: number | null) =>
  typeof fraction === 'number' ? fraction * 100 : undefined;

/** The smallest multiple of the step that is not below the value. */
export const roundToNearest = (value: number, step: number) => Math.ceil(value / step) * step;

export const roundToNearestHundredValue = (value: number) => roundToNearest(value, 100);

export function roundToNearestThousandValue(value: number): number {
  if (value <= 100_000) return roundToNearest(value, 1000);
  return roundToNearest(value, value <= 1_000_000 ? 10_000 : 100_000);
}

export const inKilos = (tonnes: number) => tonnes * 1000;
export const inTons = (kilos: number) => roundToNearestThousandValue(kilos) / 1000 || 0;

/**
 * The sum that a customer has typed: "1 000", "12,5" or "12.50". No number for anything else, three decimals
 * included: "5.000" may mean five or five thousand. Nor for more digits than cents can be told in.
 */
export function readSum(text: unknown): number {
  const digits = String(text ?? '').replace(/\s/g, '');
  return /^-?\d{1,13}([.,]\d{1,2})?$/.test(digits) ? Number(digits.replace(',', '.')) : NaN;
}
