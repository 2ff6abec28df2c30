import type { Page } from '@playwright/test';
import { signIn } from '../e2e/signIn';
import { whenSeen, withPage } from './browser';

/** What a reply takes over a phone's network, at least. */
const REPLY_MS = 100;

interface Exchange {
  start: number;
  end: number;
}

function recordExchanges(page: Page): Exchange[] {
  const exchanges: Exchange[] = [];
  page.on('requestfinished', (request) => {
    if (!request.url().includes('/api/')) return;
    const { startTime, responseEnd } = request.timing();
    exchanges.push({ start: startTime, end: startTime + responseEnd });
  });
  return exchanges;
}

/** The largest sum of exchanges that followed one another: no app could be quicker. */
function longestChain(exchanges: Exchange[]): number {
  const ordered = [...exchanges].sort((a, b) => a.end - b.end);
  const best: number[] = [];
  ordered.forEach(({ start, end }, index) => {
    const before = best.filter((_, other) => other < index && ordered[other].end <= start);
    best.push(end - start + Math.max(0, ...before));
  });
  return Math.max(0, ...best);
}

/** From pressing the button to a home tab with value, chart and feed. */
export const timeSignIn = (appFolder: string) =>
  withPage(appFolder, async (page, demo) => {
    await page.goto(demo.address);
    await page.getByRole('button', { name: 'Kirjaudu', exact: true }).waitFor();
    await page.waitForLoadState('networkidle');
    demo.backend.misbehaviour.rules = [{ match: '/api/', delayMs: REPLY_MS }];
    const exchanges = recordExchanges(page);
    await signIn(page, 'aino@kovra.example');
    const pressed = Date.now();
    const filled = (await whenSeen(page, 'Markkina-arvo', 'TUOTTO', 'Vuosi päättyy vakaasti')) - pressed;
    return { filled, replies: longestChain(exchanges) };
  });
