import { logger } from '@core/logger';
import { DEFAULT_TIMEOUT_MS, send, sendForReply, withoutQuery } from './request';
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

async function bearer(token: Token, skipRenewal?: boolean) {
  return { Authorization: `Bearer ${(await currentToken(token, skipRenewal)) ?? ''}` };
}

async function sendWithBody<Reply>(
  method: 'POST' | 'PUT' | 'DELETE',
  url: string,
  token: Token,
  body?: unknown,
  skipRenewal?: boolean,
): Promise<Reply> {
  logger.devInfo(`${method} ${withoutQuery(url)}`);
  const headers = { ...jsonHeaders, ...(await bearer(token, skipRenewal)) };
  return send<Reply>(url, { method, headers, body: jsonBody(body) });
}

export async function get<Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs = DEFAULT_TIMEOUT_MS,
  skipRenewal?: boolean,
): Promise<Reply> {
  return send<Reply>(url, { ...init, method: 'GET', headers: await bearer(token, skipRenewal) }, timeoutMs);
}

/** Tries again, at once, only when no reply came: any HTTP status ends the tries. */
export async function getWithRetry<Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs = DEFAULT_TIMEOUT_MS,
  tries = DEFAULT_TRIES,
): Promise<Reply> {
  return send<Reply>(url, { ...init, method: 'GET', headers: await bearer(token) }, timeoutMs, tries);
}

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
