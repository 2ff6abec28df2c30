const roundHalfUp = (value: number, decimals = 0) => Math.round(value * 10 ** decimals) / 10 ** decimals;

/** A tiny negative value prints as zero, without a sign. */
const fixed = (value: number, decimals: number) =>
  value
    .toFixed(decimals)
    .replace(/^-(?=0(\.0*)?$)/, '')
    .replace('.', ',');

/** The value is a percentage already: 12.3456 gives "12,35". */
export const formatPercentageTwoDecimal = (value: number, decimals = 2) =>
  fixed(roundHalfUp(value, 2), decimals);

export const formatFundProfit = (value: number, withPlusSign = false) =>
  `${withPlusSign && value > 0 ? '+' : ''}${formatPercentageTwoDecimal(value)} %`;

export const formatPercentageFull = (value: number) => fixed(roundHalfUp(value, 2), 0);

export const formatPercentage = (value: number, decimals: number) =>
  `${String(roundHalfUp(value, decimals)).replace('.', ',')} %`;

/** A fraction: 0.1234 gives "12 %". */
export const formatPercentageFromDecimal = (fraction: number, decimals: number) =>
  `${fixed(Math.round(fraction * 100), decimals)} %`;

export const formatPercentageTwoFromDecimal = (fraction: number) => formatPercentageFromDecimal(fraction, 2);

const SMALLEST_SLICE = 2;

/** The size of a pie slice: even a tiny share shows. */
export function toFullPercentage(percent: number): number {
  const rounded = Math.round(percent);
  return rounded > 0 ? rounded : SMALLEST_SLICE;
}

export function toFullPercentageText(percent: number): string {
  if (percent === 0) return '0';
  const rounded = Math.round(percent);
  return rounded > 0 ? String(rounded) : '< 1';
}
