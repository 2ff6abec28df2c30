import { runInThisContext } from 'node:vm';
import { settings } from '@core/settings';
import { startDemoBackend } from './server';

type Network = Pick<typeof globalThis, 'fetch' | 'AbortController'>;

/**
 * For tests: starts a back end on a free port and sends the app's requests to it. The phone that tests imitate has
 * no network, so Node's own stands in.
 */
export async function connectApp() {
  const { fetch, AbortController }: Network = runInThisContext('({ fetch, AbortController })');
  const demo = await startDemoBackend();
  const { origin } = new URL(settings.apiUrl);
  const send = (url: string, init?: RequestInit) => fetch(url.replace(origin, demo.address), init);
  Object.assign(globalThis, { fetch: send, AbortController });
  return demo;
}
