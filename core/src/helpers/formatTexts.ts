/** An optional "+", then digits and spaces. */
export const phoneNumberRegex = /^\+?[0-9 ]+$/;

export const formatElementId = (text: string) => text.toLowerCase().replace(/[öä\s]/g, '');

/** In groups of four. A number that begins with digits is of the old national form and stays. */
export function formatIban(accountNumber?: string | null): string {
  if (!accountNumber || /^\d{2}/.test(accountNumber)) return accountNumber ?? '';
  const groups = accountNumber.replace(/\s/g, '').match(/.{1,4}/g);
  return groups?.join(' ') ?? '';
}

const categoryPrefixes = [
  'Osakkeet - ',
  'Osakkeet -',
  'Osakkeet-',
  'Aktier - ',
  'Aktier -',
  'Aktier-',
  'Muut - ',
  'Muut -',
  'Övriga - ',
  'Övriga -',
  'JVK - ',
  'JVK -',
  'Obligationer - ',
  'Obligationer -',
  'Rahamarkkinat - ',
  'Rahamarkkinat -',
  'Penningmarknaden - ',
  'Penningmarknaden -',
];

/** Categories repeat the name of their class. */
export const formatAssetCategoryName = (name?: string | null): string =>
  categoryPrefixes.reduce((text, prefix) => text.replaceAll(prefix, ''), name ?? '');
