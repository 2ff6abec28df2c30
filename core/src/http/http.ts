import { logger } from '@core/logger';
import { userStore } from '@core/stores/userStore';
import { send, sendForReply, withoutQuery } from './request';
import type { ServiceResult } from './serviceResult';

const DEFAULT_TRIES = 5;

/** Absent when nobody has ever signed in; the back end then refuses the request. */
export type Token = string | undefined;

type RenewToken = (skipRenewal?: boolean) => Promise<ServiceResult<string>>;

let renewToken: RenewToken = async () => ({ success: false });

/** Start-up hands over the authentication service's token renewal, which itself sends requests. */
export function connectTokenRenewal(renewal: RenewToken) {
  renewToken = renewal;
}

let replaced: { token: Token; by: string } | undefined;

/** A caller may have read its token just before another call's renewal replaced it: it gets the new one too. */
async function currentToken(token: Token, skipRenewal?: boolean): Promise<Token> {
  const { success, response } = await renewToken(skipRenewal);
  if (success && response) replaced = { token, by: response };
  return !skipRenewal && replaced?.token === token ? replaced?.by : token;
}

const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };
const jsonBody = (body?: unknown) => JSON.stringify(body ?? {});

interface Sending {
  timeoutMs?: number;
  tries?: number;
  skipRenewal?: boolean;
}

async function sendWithToken<Reply>(
  url: string,
  token: Token,
  init: RequestInit,
  { timeoutMs, tries, skipRenewal }: Sending = {},
): Promise<Reply> {
  // Somebody else may sign in while the token is renewed.
  const { session } = userStore;
  const bearer = { Authorization: `Bearer ${(await currentToken(token, skipRenewal)) ?? ''}` };
  return send(url, { ...init, headers: { ...init.headers, ...bearer } }, timeoutMs, tries, session);
}

function sendWithBody<Reply>(
  method: 'POST' | 'PUT' | 'DELETE',
  url: string,
  token: Token,
  body?: unknown,
  skipRenewal?: boolean,
): Promise<Reply> {
  logger.devInfo(`${method} ${withoutQuery(url)}`);
  return sendWithToken(url, token, { method, headers: jsonHeaders, body: jsonBody(body) }, { skipRenewal });
}

/** The layer's own headers alone are sent. */
const getRequest = (init?: RequestInit | null): RequestInit => ({ ...init, method: 'GET', headers: {} });

export const get = <Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs?: number,
  skipRenewal?: boolean,
) => sendWithToken<Reply>(url, token, getRequest(init), { timeoutMs, skipRenewal });

/** Tries again, at once, only when no reply came: any HTTP status ends the tries. */
export const getWithRetry = <Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs?: number,
  tries = DEFAULT_TRIES,
) => sendWithToken<Reply>(url, token, getRequest(init), { timeoutMs, tries });

export const post = <Reply>(url: string, token: Token, body?: unknown, skipRenewal?: boolean) =>
  sendWithBody<Reply>('POST', url, token, body, skipRenewal);

export const put = <Reply>(url: string, token: Token, body?: unknown) =>
  sendWithBody<Reply>('PUT', url, token, body);

export const deleteApi = <Reply>(url: string, token: Token, body?: unknown) =>
  sendWithBody<Reply>('DELETE', url, token, body);

export const unauthenticatedGet = <Reply>(url: string, timeoutMs?: number) =>
  send<Reply>(url, { method: 'GET', headers: jsonHeaders }, timeoutMs);

export const unauthenticatedPost = <Reply>(url: string, body?: unknown, timeoutMs?: number) =>
  send<Reply>(url, { method: 'POST', headers: jsonHeaders, body: jsonBody(body) }, timeoutMs);

/** Hands back the reply itself, unread. */
export const unauthenticatedPostTextResponse = (url: string, body?: unknown): Promise<Response> =>
  sendForReply(url, { method: 'POST', body: jsonBody(body) });
