/** Whatever else a phone or a browser can open might run code, start another app or this one's own links. */
const allowedSchemes: readonly string[] = ['https', 'http', 'tel', 'mailto', 'app-settings'];

/** Addresses come from outside too. One without a scheme is a page of the site that the browser preview runs on. */
export function isSafeAddress(address: string): boolean {
  // Browsers skip these when they read an address.
  const read = address.replace(/^[\s\u0000-\u001f]+|[\t\n\r]/g, '');
  const [, scheme] = /^([^/?#]*?):/.exec(read) ?? [];
  return scheme === undefined || allowedSchemes.includes(scheme.toLowerCase());
}
