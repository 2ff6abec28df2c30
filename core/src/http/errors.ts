/** A reply with a status outside 200 to 299 other than 401. */
export class ApiError extends Error {
  override name = 'ApiError';

  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }
}

/** No reply within the time limit. The message is the URL. */
export class TimeoutError extends Error {
  override name = 'TimeoutError';
  readonly code = 408;
}

/** A reply of status 401. */
export class UnauthorizedError extends Error {
  override name = 'Unauthorized';
  /** Set by the token renewal, whose 401 is no news. */
  skipLogging = false;

  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }
}

/** Raised by the mock back end only. */
export class TeapotError extends Error {
  override name = 'Teapot';
  readonly code = 418;
}

/** A cancelled request, on platforms that have no error of this name themselves. */
export class AbortError extends Error {
  override name = 'AbortError';
}

/** The class differs between platforms, so the name decides. */
export const isAbortError = (error: unknown): boolean =>
  typeof error === 'object' && error !== null && 'name' in error && error.name === 'AbortError';
