/*
 * Sorts whatever a failed request throws into a few error kinds that callers can act on, and logs
 * on the way. Cancelled requests leave first and unlogged, replies go by their status, and what
 * matches no known class counts as a network failure.
 */
import { logger, type LogLevel } from '@core/logger';
import { ApiError, isAbortError, TeapotError, TimeoutError, UnauthorizedError } from './errors';
import { ErrorCode, type ErrorKind } from './serviceResult';

const kindOfStatus: Readonly<Record<number, ErrorKind | undefined>> = {
  401: ErrorCode.CONFLICT,
  403: ErrorCode.UNEXPECTED,
  404: ErrorCode.UNEXPECTED,
  408: ErrorCode.TIMEOUT,
  409: ErrorCode.CONFLICT,
  418: ErrorCode.TEAPOT,
  500: ErrorCode.UNEXPECTED,
};

/**
 * The kind of a failure, logged when it is worth a line.
 *
 * @param context the failing operation, by convention the service function's name
 */
export function handleErrors(
  error: unknown,
  context: string,
  level: LogLevel = 'error',
  quietUnauthorized = false,
  notFoundKind = false,
): ErrorKind {
  if (isAbortError(error)) return ErrorCode.ABORTERROR;

  if (error instanceof ApiError) {
    const kind = kindOfStatus[error.code] ?? ErrorCode.UNEXPECTED;
    // A 404 is logged even when the caller asks for NOTFOUND; replies of conflict, timeout or
    // teapot are not.
    if (kind === ErrorCode.UNEXPECTED) logger.error(error, context, level);
    return error.code === 404 && notFoundKind ? ErrorCode.NOTFOUND : kind;
  }

  if (error instanceof UnauthorizedError) {
    if (!quietUnauthorized && !error.skipLogging) logger.error(error, context, level);
    return ErrorCode.CONFLICT;
  }

  logger.error(error, context, level);
  // Running out of time gives UNEXPECTED, whereas a reply of status 408 gives TIMEOUT above.
  if (error instanceof TimeoutError) return ErrorCode.UNEXPECTED;
  return error instanceof TeapotError ? ErrorCode.TEAPOT : ErrorCode.NETWORK;
}
