export const lines = (...texts: string[]) => texts.join('\n');

/** Texts with an empty line between them. */
export const blocks = (...texts: string[]) => texts.join('\n\n');

/** Stands where the screen shows a value of the customer's. */
export const VALUE = '((value))';
