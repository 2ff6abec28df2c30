/** The kinds of failure that services report and screens translate. */
export const ErrorCode = {
  CONFLICT: 'CONFLICT',
  UNEXPECTED: 'UNEXPECTED',
  NETWORK: 'NETWORK',
  TIMEOUT: 'TIMEOUT',
  ABORTERROR: 'ABORTERROR',
  EXPIRED: 'EXPIRED',
  TEAPOT: 'TEAPOT',
  NOTFOUND: 'NOTFOUND',
} as const;

export type ErrorKind = (typeof ErrorCode)[keyof typeof ErrorCode];

/** What a service function returns instead of raising. */
export interface ServiceResult<Response = undefined> {
  success: boolean;
  response?: Response;
  error?: ErrorKind;
}

/** A refusal, or a reply that lacks what the next step needs. */
export const conflict: ServiceResult<never> = { success: false, error: ErrorCode.CONFLICT };

export const succeeded = <Response>(response: Response) => ({ success: true, response });

/** What a call has brought, for loads, which want failures raised. */
export function responseOf<Response>({
  success,
  response,
  error,
}: {
  success: boolean;
  response?: Response;
  error?: unknown;
}): NonNullable<Response> {
  if (!success || !response) throw error;
  return response;
}
