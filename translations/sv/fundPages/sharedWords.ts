/**
 * Holds the text blocks that the fund pages insert into their own strings; none ends with a line
 * break, so the inserting template supplies it.
 */
export const summary = `Avkastning, 1 år
Kan tecknas
Genast`;

/**
 * Explains why the two return figures can differ: a deposit changes the result in euro but not the
 * time-weighted percentage.
 */
export const returns = `Avkastningen i euro visar hur mycket värdet på din placering har stigit eller sjunkit i euro.
Den procentuella avkastningen är tidsviktad, så tilläggsplaceringar och inlösen påverkar den inte.`;

/**
 * Four headings, one per line in fixed order; funds with a different set of fees write their own
 * list instead.
 */
export const fees = `FÖRVALTNINGSARVODE
AVKASTNINGSARVODE
TECKNINGSARVODE
INLÖSENARVODE`;
