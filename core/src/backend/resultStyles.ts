import { handleErrors } from '@core/http/handleErrors';
import type { ServiceResult } from '@core/http/serviceResult';
import type { LogLevel } from '@core/logger';

/** A result whose `error` is the caught failure itself, not an error kind. */
export interface RawResult<Response = undefined> {
  success: boolean;
  response?: Response;
  error?: unknown;
}

/** The failure is logged and raised again, for callers that handle it themselves. */
export async function rethrowing<Reply>(context: string, call: () => Promise<Reply>): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    handleErrors(error, context);
    throw error;
  }
}

interface Handling {
  level?: LogLevel;
  quietUnauthorized?: boolean;
  notFoundKind?: boolean;
}

/** The call decides on success; a failure ends as an error kind. */
export async function withErrorKind<Response = undefined>(
  context: string,
  call: () => Promise<ServiceResult<Response>>,
  { level, quietUnauthorized, notFoundKind }: Handling = {},
): Promise<ServiceResult<Response>> {
  try {
    return await call();
  } catch (error) {
    return { success: false, error: handleErrors(error, context, level, quietUnauthorized, notFoundKind) };
  }
}

export async function withRawError<Response>(
  context: string,
  call: () => Promise<Response>,
): Promise<RawResult<Response>> {
  try {
    return { success: true, response: await call() };
  } catch (error) {
    handleErrors(error, context);
    return { success: false, error };
  }
}

/** A failure says only that it was one. */
export async function withFlag<Response>(
  context: string,
  call: () => Promise<Response>,
): Promise<ServiceResult<Response>> {
  const { success, response } = await withRawError(context, call);
  return success ? { success, response } : { success };
}
