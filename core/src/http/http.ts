import { logger } from '@core/logger';
import { userStore } from '@core/stores/userStore';
import { ApiError, isAbortError, TimeoutError, UnauthorizedError } from './errors';
import type { ServiceResult } from './serviceResult';

export const DEFAULT_TIMEOUT_MS = 60_000;
const DEFAULT_TRIES = 5;
const LOGGED_URL = /\?.*/;

/** Absent when nobody has ever signed in; the back end then refuses the request. */
export type Token = string | undefined;

type RenewToken = (skipRenewal?: boolean) => Promise<ServiceResult<string>>;

let renewToken: RenewToken = async () => ({ success: false });

/** Start-up hands over the authentication service's token renewal, which itself sends requests. */
export function connectTokenRenewal(renewal: RenewToken) {
  renewToken = renewal;
}

const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };
const bearer = (token: Token) => ({ Authorization: `Bearer ${token ?? ''}` });
const jsonBody = (body?: unknown) => JSON.stringify(body ?? {});

async function currentToken(token: Token, skipRenewal?: boolean): Promise<Token> {
  const renewed = await renewToken(skipRenewal);
  return renewed.success && renewed.response ? renewed.response : token;
}

/** The request itself goes on when its time is up: a POST may still take effect. Its late reply is ignored. */
async function fetchInTime(url: string, init: RequestInit, timeoutMs: number): Promise<Response> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TimeoutError(url)), timeoutMs);
  });
  try {
    return await Promise.race([fetch(url, init), timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** Queries may hold tokens and personal data, so the log gets the path alone. */
function logReply(message: string, reply: Response, url: string) {
  logger.devInfo(message, `${reply.status} ${reply.statusText} ${url.replace(LOGGED_URL, '')}`);
}

async function readReply<Reply>(reply: Response, url: string): Promise<Reply> {
  if (reply.ok) {
    const text = await reply.text();
    return text ? JSON.parse(text) : ({} as Reply);
  }
  if (reply.status === 401) {
    logReply('Unauthorized', reply, url);
    userStore.setLoggedIn(false);
    throw new UnauthorizedError(reply.statusText || '', reply.status);
  }
  logReply('res.ok === false ', reply, url);
  throw new ApiError(reply.statusText || '', reply.status);
}

/** Typed errors and cancellations pass; any other failure is told together with its URL. */
function withUrl(error: unknown, url: string): unknown {
  const isTyped =
    error instanceof ApiError || error instanceof TimeoutError || error instanceof UnauthorizedError;
  if (isTyped || isAbortError(error)) return error;
  return new Error(`${error instanceof Error ? error.message : String(error)} ${url}`);
}

async function send<Reply>(
  url: string,
  init: RequestInit,
  timeoutMs = DEFAULT_TIMEOUT_MS,
  tries = 1,
): Promise<Reply> {
  try {
    for (let left = tries - 1; ; left--) {
      let reply: Response;
      try {
        reply = await fetchInTime(url, init, timeoutMs);
      } catch (error) {
        if (left > 0) continue;
        throw error;
      }
      return await readReply<Reply>(reply, url);
    }
  } catch (error) {
    throw withUrl(error, url);
  }
}

async function sendWithBody<Reply>(
  method: 'POST' | 'PUT' | 'DELETE',
  url: string,
  token: Token,
  body?: unknown,
  skipRenewal?: boolean,
): Promise<Reply> {
  logger.devInfo(`${method} ${url.replace(LOGGED_URL, '')}`);
  const headers = { ...jsonHeaders, ...bearer(await currentToken(token, skipRenewal)) };
  return send<Reply>(url, { method, headers, body: jsonBody(body) });
}

export async function get<Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs?: number,
  skipRenewal?: boolean,
): Promise<Reply> {
  const headers = bearer(await currentToken(token, skipRenewal));
  return send<Reply>(url, { ...init, method: 'GET', headers }, timeoutMs);
}

/** Tries again, at once, only when no reply came: any HTTP status ends the tries. */
export async function getWithRetry<Reply>(
  url: string,
  token: Token,
  init?: RequestInit | null,
  timeoutMs?: number,
  tries = DEFAULT_TRIES,
): Promise<Reply> {
  const headers = bearer(await currentToken(token));
  return send<Reply>(url, { ...init, method: 'GET', headers }, timeoutMs, tries);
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

/** Hands back the reply itself, unread. A 401 is an `ApiError` here and signs nobody out. */
export async function unauthenticatedPostTextResponse(url: string, body?: unknown): Promise<Response> {
  try {
    const reply = await fetchInTime(url, { method: 'POST', body: jsonBody(body) }, DEFAULT_TIMEOUT_MS);
    logReply('Response', reply, url);
    if (!reply.ok) throw new ApiError(reply.statusText || '', reply.status);
    return reply;
  } catch (error) {
    throw withUrl(error, url);
  }
}
