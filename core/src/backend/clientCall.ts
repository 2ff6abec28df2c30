/**
 * One row of a client's table, for tests: a call and the request that it sends, as "METHOD /path". Behind the path
 * stands how the token goes: "as given" without renewal, "no token", or nothing for the usual way. Without a body
 * here a GET has none and any other request sends {}.
 */
export type ClientCall = readonly [call: () => Promise<unknown>, request: string, body?: unknown];

export const TOKEN = 'token';
export const CUSTOMER = 125849;
export const IDENTITY = { accessToken: TOKEN, customerId: CUSTOMER };
