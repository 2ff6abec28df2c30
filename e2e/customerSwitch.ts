import type { Page } from '@playwright/test';

/** Keeps a list of whose marks stood on the page, hidden screens included, one entry for each change. */
export const watchOwners = (page: Page, marks: Readonly<Record<string, string[]>>) =>
  page.evaluateHandle((marksOf) => {
    const owners: string[] = [];
    const look = () => {
      const text = document.body.textContent.replace(/\s/g, ' ');
      const now = Object.keys(marksOf).filter((name) => marksOf[name].some((mark) => text.includes(mark)));
      if (now.join() !== owners.at(-1)) owners.push(now.join());
    };
    look();
    new MutationObserver(look).observe(document, { subtree: true, childList: true, characterData: true });
    return owners;
  }, marks);

/** By the button that names the customer in view. Ends once the next one is, on the tab that is asked for. */
export async function switchCustomer(page: Page, from: string, to: string, tab = 0) {
  // Screens may have tabs of their own, above those of the app.
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await tabs.nth(1).click();
  await page.getByRole('button', { name: from }).click();
  await page.getByRole('button', { name: to }).click();
  await page.waitForFunction((next) => window.testApp!.appStore.activeCustomer.customerName === next, to);
  await tabs.nth(tab).click();
}
