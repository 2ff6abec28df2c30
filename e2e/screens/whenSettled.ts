import type { Page, Request } from '@playwright/test';

const QUIET_MS = 150;
const MOVING_MS = 2000;
const PATIENCE_MS = 30_000;

/** Resolves once nothing has changed in the page for a moment, or soon after if something never rests. */
const whenQuiet = ([quietMs, patienceMs]: number[]) =>
  new Promise<void>((resolve) => {
    let timer = setTimeout(resolve, quietMs);
    const observer = new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(resolve, quietMs);
    });
    observer.observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
    setTimeout(() => resolve(observer.disconnect()), patienceMs);
  });

const isLoading = () =>
  Array.from(document.querySelectorAll('[role="progressbar"]:not([aria-valuenow])')).some(
    (spinner) => spinner.checkVisibility() && !spinner.closest('[aria-hidden="true"]'),
  );

/** Watches the page, and gives what waits until the replies have come and nothing moves any more. */
export function whenSettled(page: Page) {
  const requests = new Set<Request>();
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));

  return async function settled(): Promise<string[]> {
    const start = Date.now();
    while (Date.now() - start < PATIENCE_MS) {
      // The page draws a reply only after it has come.
      const hadCome = !requests.size;
      await page.evaluate(whenQuiet, [QUIET_MS, MOVING_MS]);
      if (hadCome && !requests.size && !(await page.evaluate(isLoading))) return [];
    }
    return [`after ${PATIENCE_MS / 1000} seconds it still loads`];
  };
}
