const SOFT_HYPHEN = '\u00ad';
const ZERO_WIDTH_SPACE = '\u200b';

/** How the later parts of Finnish and Swedish compounds begin. */
const laterParts = [
  'sijoit|sopimu|säästö|tapahtum|todist|toimeksian|tuomioist|virasto',
  'avtal|beskrivning|domstol|förvaltning|försäljning|lösning|meddeland|placering|portfölj|rapport|tjänst',
  'transaktion|vinst',
].join('|');
const joint = new RegExp(`[a-zåäö]{3}(?=${laterParts})`, 'gi');
const longWord = /[a-zåäö]{14,}/gi;

/**
 * Marks where a text may go on in the next line, besides the spaces between its words: at the joints of long compounds,
 * and after the "@" of an address.
 */
export const withLineBreaks = (text: string) =>
  text
    .replace(longWord, (word) => word.replace(joint, `$&${SOFT_HYPHEN}`))
    .replace(/@(?=\w)/g, `@${ZERO_WIDTH_SPACE}`);
