/** Euros with cents at most: whoever writes "1.500" means no euro and a half. */
const wholeOrDecimal = /^[+-]?\d+([.,]\d{1,2})?$/;

/** The number in a typed text, spaces between its digits and all; not a number where there is none. */
export function readAmount(text: string): number {
  const digits = text.replace(/\s/g, '');
  return wholeOrDecimal.test(digits) ? Number(digits.replace(',', '.')) : NaN;
}

/** What the form shows of a stored amount. 0 may mean that nobody has asked yet, so it has to be typed again. */
export const toInitValue = (amount?: number) => (amount ? String(amount) : '');

export const toSaveValue = (text?: string) => (text ? readAmount(text) : 0);
