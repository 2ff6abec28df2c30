import { logger } from '@core/logger';
import { userStore } from '@core/stores/userStore';
import { AbortError, ApiError, isAbortError, TimeoutError, UnauthorizedError } from './errors';

export const DEFAULT_TIMEOUT_MS = 60_000;

interface Answer {
  reply: Response;
  text: string;
}

async function fetchWhole(url: string, init: RequestInit): Promise<Answer> {
  const reply = await fetch(url, init);
  return { reply, text: reply.ok ? await reply.text() : '' };
}

/** The request itself goes on when its time is up: a POST may still take effect. Its late reply is ignored. */
async function inTime<Result>(request: Promise<Result>, url: string, timeoutMs: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TimeoutError(url)), timeoutMs);
  });
  try {
    return await Promise.race([request, timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** Tries again, at once, only when no reply came: any HTTP status ends the tries. */
async function fetchWithTries(
  url: string,
  init: RequestInit,
  timeoutMs: number,
  tries: number,
): Promise<Answer> {
  try {
    return await inTime(fetchWhole(url, init), url, timeoutMs);
  } catch (error) {
    if (tries <= 1) throw error;
    return fetchWithTries(url, init, timeoutMs, tries - 1);
  }
}

/** Queries may hold tokens and personal data, so the log gets the path alone. */
export const withoutQuery = (url: string) => url.replace(/\?.*/, '');

function readAnswer<Reply>({ reply, text }: Answer, url: string, session: number): Reply {
  if (reply.ok) return text ? JSON.parse(text) : ({} as Reply);

  const isUnauthorized = reply.status === 401;
  const outcome = `${reply.status} ${reply.statusText} ${withoutQuery(url)}`;
  logger.devInfo(isUnauthorized ? 'Unauthorized' : 'res.ok === false ', outcome);
  if (!isUnauthorized) throw new ApiError(reply.statusText || '', reply.status);
  userStore.refuseSession(session);
  throw new UnauthorizedError(reply.statusText || '', reply.status);
}

/** Typed errors and cancellations pass; any other failure is told together with its URL. */
function toRequestError(error: unknown, url: string, signal?: AbortSignal | null): unknown {
  const isTyped =
    error instanceof ApiError || error instanceof TimeoutError || error instanceof UnauthorizedError;
  if (isTyped || isAbortError(error)) return error;
  // Not every phone names a cancellation as browsers do.
  if (signal?.aborted) return new AbortError(url);
  return new Error(`${error instanceof Error ? error.message : String(error)} ${url}`);
}

/**
 * Sends one request and reads its JSON reply. An empty body reads as an empty record.
 *
 * @param session the session that asked, which a reply of 401 ends
 */
export async function send<Reply>(
  url: string,
  init: RequestInit,
  timeoutMs = DEFAULT_TIMEOUT_MS,
  tries = 1,
  session = userStore.session,
): Promise<Reply> {
  try {
    return readAnswer<Reply>(await fetchWithTries(url, init, timeoutMs, tries), url, session);
  } catch (error) {
    throw toRequestError(error, url, init.signal);
  }
}

/** Hands back the reply itself. A 401 is an `ApiError` here and signs nobody out. */
export async function sendForReply(url: string, init: RequestInit): Promise<Response> {
  try {
    const reply = await inTime(fetch(url, init), url, DEFAULT_TIMEOUT_MS);
    logger.devInfo('Response', `${reply.status} ${withoutQuery(url)}`);
    if (!reply.ok) throw new ApiError(reply.statusText || '', reply.status);
    return reply;
  } catch (error) {
    throw toRequestError(error, url);
  }
}
