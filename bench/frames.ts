import type { Browser, Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  /** "s" at the start of a frame, "f" at its finish. */
  ph: string;
  /** In microseconds. */
  ts: number;
  id: number;
}

/** Longer than the slowest animation. */
const REST_MS = 1500;

/** The longest frame in the browser's own trace, in milliseconds. */
export async function longestFrame(browser: Browser, page: Page, act: () => Promise<void>): Promise<number> {
  // Otherwise the longest frame is the one that clears up after what came before.
  await page.requestGC();
  await page.waitForTimeout(REST_MS);
  // Only what is read below: the other kinds, a profile of the code above all, cost frames themselves.
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  await act();
  const trace: { traceEvents: TraceEvent[] } = JSON.parse((await browser.stopTracing()).toString());
  const frames = trace.traceEvents.filter(({ name }) => name === 'AnimationFrame');
  const startOf = new Map(frames.filter(({ ph }) => ph === 's').map(({ id, ts }) => [id, ts]));
  const durations = frames.filter(({ ph }) => ph === 'f').map(({ id, ts }) => ts - (startOf.get(id) ?? ts));
  if (!durations.length) throw new Error('The trace holds no frames.');
  return Math.max(...durations) / 1000;
}
