/**
 * Stands in for the network in tests: requests go into the returned list as they come in, and the
 * given function decides each reply. A rejected answer makes fetch reject, as a lost connection
 * does.
 */
export interface CaughtRequest {
  method: string;
  url: string;
  headers: Readonly<Record<string, string>>;
  body?: unknown;
  signal?: AbortSignal | null;
}

interface Answer {
  status?: number;
  body?: unknown;
}

const toResponse = ({ status = 200, body = {} }: Answer) => ({
  status,
  statusText: `status ${status}`,
  ok: status >= 200 && status < 300,
  // A string goes out as it is, so a reply can be text that is not JSON.
  text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
});

/** For tests: answers every request in place of the network, and keeps what was sent. */
export function catchRequests(
  answer: (request: CaughtRequest) => Answer | Promise<Answer> = () => ({}),
): CaughtRequest[] {
  const requests: CaughtRequest[] = [];
  const fetch = async (url: string, init: RequestInit) => {
    const request = {
      method: init.method ?? 'GET',
      url,
      headers: init.headers as Record<string, string>,
      body: init.body ? JSON.parse(String(init.body)) : undefined,
      signal: init.signal,
    };
    // Recorded before the answer, so failed requests are listed too.
    requests.push(request);
    return toResponse(await answer(request));
  };
  Object.assign(globalThis, { fetch });
  return requests;
}
