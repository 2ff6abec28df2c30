const SOFT_HYPHEN = '\u00ad';
const ZERO_WIDTH_SPACE = '\u200b';

/** How the later parts of Finnish and Swedish compounds begin. */
const laterParts = [
  'sijoit|sopimu|säästö|tapahtum|todist|toimeksian|tuomioist|virasto',
  'avtal|beskrivning|domstol|förvaltning|försäljning|lösning|meddeland|nummer|placering|portfölj|rapport',
  'tjänst|transaktion|vinst',
].join('|');
const joint = new RegExp(`[a-zåäö]{3}(?=${laterParts})`, 'gi');
const longWord = /[a-zåäö]{14,}/gi;
const longestWord = /[a-zåäö]{20,}/gi;
const longestAddress = /(?=\S{30})\S+@/g;

const partedAtJoints = (word: string) => word.replace(joint, `$&${SOFT_HYPHEN}`);

/**
 * Marks where a text may go on in the next line, besides the spaces between its words. Among others a word or an
 * address goes whole into the next line, unless it may be longer than that. One that stands alone, as in a tab, parts
 * at the joints of a compound or after the "@".
 */
export const withLineBreaks = (text: string) =>
  /\s/.test(text)
    ? text.replace(longestWord, partedAtJoints).replace(longestAddress, `$&${ZERO_WIDTH_SPACE}`)
    : text.replace(longWord, partedAtJoints).replace(/@(?=\w)/, `@${ZERO_WIDTH_SPACE}`);
