/** Addresses come from outside too, and these schemes would run code in the app's own page. */
const forbidden = /^[\s\u0000-\u001f]*(javascript|data|vbscript|file|blob):/i;

export const isSafeAddress = (address: string) => !forbidden.test(address.replace(/[\t\n\r]/g, ''));
