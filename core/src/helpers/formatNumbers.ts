/**
 * Writes numbers and euro amounts with a decimal comma and spaces between thousands. Except in
 * formatCurrencyNoDecimal, a value passes isShown and then withDecimalComma; money also gets
 * non-breaking spaces, so that no line ends inside an amount. Missing values, NaN and anything
 * under a hundredth come out as zero.
 */
const SMALLEST_SHOWN = 0.01;

const isShown = (value?: number | null): value is number => Math.abs(value ?? 0) >= SMALLEST_SHOWN;

export const nonBreakingSpaces = <Text extends string | undefined>(text: Text): Text =>
  (text?.replaceAll(' ', '\u00a0') ?? text) as Text;

/** Sets the thousands of a whole number apart. */
export const addThousandIndicators = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ' ');

/** Two decimals or none. The stored value decides: 1.005 lies a little below the halfway point. */
function withDecimalComma(value: number, alwaysCents = false): string {
  // Rounding comes before the test for a whole number, so 0.999 becomes "1" and not "1,00".
  const rounded = Number(value.toFixed(2));
  const [whole, cents] = (Number.isInteger(rounded) ? String(rounded) : rounded.toFixed(2)).split('.');
  // No space follows a minus sign, because \B does not match between it and a digit: -123456 gives
  // "-123 456".
  return addThousandIndicators(whole) + (cents ? `,${cents}` : alwaysCents ? ',00' : '');
}

export function formatCurrency(amount?: number | null, alwaysCents = false): string {
  if (!isShown(amount)) return alwaysCents ? '0,00 €' : '0 €';
  return nonBreakingSpaces(`${withDecimalComma(amount, alwaysCents)} €`);
}

const withPlus = (value: number | null | undefined, text: string) => (value && value > 0 ? `+${text}` : text);

export const formatCurrencyWithPrefix = (amount?: number | null) => withPlus(amount, formatCurrency(amount));

/**
 * Null, undefined and 0 pass unrounded. Math.round takes halves upwards, so -2.5 gives "-2 €".
 */
export const formatCurrencyWithoutCents = (amount?: number | null, alwaysCents = false) =>
  formatCurrency(amount && Math.round(amount), alwaysCents);

/**
 * -0.4 rounds to -0, which String writes as "0", so no minus sign is left.
 */
export const formatCurrencyNoDecimal = (amount?: number | null) =>
  amount ? nonBreakingSpaces(`${addThousandIndicators(String(Math.round(amount)))} €`) : '0 €';

export const formatNumber = (value?: number | null) => (isShown(value) ? withDecimalComma(value) : '0');

export const formatNumberWithPrefix = (value?: number | null) => withPlus(value, formatNumber(value));

/** Rounded up to hundredths; the inner rounding takes away what multiplying adds (0.07 × 100). */
export const formatQuantity = (quantity?: number | null) =>
  `${formatNumber(Math.ceil(Number(((quantity ?? 0) * 100).toFixed(6))) / 100)} kpl`;
