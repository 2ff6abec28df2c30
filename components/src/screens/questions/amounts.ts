/** Euros with cents at most: whoever writes "1.500" means no euro and a half. Blanks may part the thousands. */
const wholeOrDecimal = /^[+-]?(\d+|\d{1,3}(\s\d{3})+)([.,]\d{1,2})?$/;

/** The number in a typed text; not a number where there is none. */
export function readAmount(text: string): number {
  const amount = text.trim();
  return wholeOrDecimal.test(amount) ? Number(amount.replace(/\s/g, '').replace(',', '.')) : NaN;
}

/** What stands before a character too many. Blanks don't count. */
export const shorten = (text: string, longest: number): string =>
  new RegExp(`^(\\s*\\S){0,${longest}}\\s*`).exec(text)?.[0] ?? '';

/** What the form shows of a stored amount. 0 may mean that nobody has asked yet, so it has to be typed again. */
export const toInitValue = (amount?: number) => (amount ? String(amount) : '');

export const toSaveValue = (text?: string) => (text ? readAmount(text) : 0);
