/** Euros with cents at most: whoever writes "1.500" means no euro and a half. Blanks may part the thousands. */
const wholeOrDecimal = /^[+-]?(\d+|\d{1,3}(\s\d{3})+)([.,]\d{1,2})?(\s?€)?$/;

/** Without what an amount copied from elsewhere brings along. */
const bare = (text: string) => text.replace(/[\s€]/g, '');

/** The number in a typed text; not a number where there is none. */
export const readAmount = (text: string) =>
  wholeOrDecimal.test(text.trim()) ? Number(bare(text).replace(',', '.')) : NaN;

/** Blanks, cents and the sign of the euro don't count. */
export const amountLength = (text: string) => bare(text).replace(/[.,]\d{0,2}$/, '').length;

/** What the form shows of a stored amount. 0 may mean that nobody has asked yet, so it has to be typed again. */
export const toInitValue = (amount?: number) => (amount ? String(amount) : '');

export const toSaveValue = (text?: string) => (text ? readAmount(text) : 0);
