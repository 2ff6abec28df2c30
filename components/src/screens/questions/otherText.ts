export const OTHER = 'Other';

/** The free text counts only while "other" is ticked. */
export const otherText = (chosen: readonly string[], text: string) => (chosen.includes(OTHER) ? text : '');
