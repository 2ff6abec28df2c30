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
  const underWay = new Set<Promise<unknown>>();
  const send = (url: string, init?: RequestInit) => {
    const reply = fetch(url.replace(origin, demo.address), init);
    underWay.add(reply);
    const forget = () => underWay.delete(reply);
    reply.then(forget, forget);
    return reply;
  };
  Object.assign(globalThis, { fetch: send, AbortController });
  // What the app loads beside a test would fail after it.
  const stop = async () => {
    demo.backend.misbehaviour.letGo();
    while (underWay.size) await Promise.allSettled(underWay);
    await demo.stop();
  };
  return { ...demo, stop };
}
