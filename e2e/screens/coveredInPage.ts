/** What an iPhone keeps free at the top for the clock, and at the bottom for the bar that one swipes up. */
export const SAFE_AREA = { top: 47, bottom: 34 };

/**
 * Tells what an iPhone's clock and header lie over, and what can't be brought out from behind its tab bar. Runs in the
 * page, so everything it needs stands inside it.
 */
export function coveredInPage(safeArea: typeof SAFE_AREA): string[] {
  const PHONE_HEADER_HEIGHT = 44;
  const faults = new Set<string>();
  const isInView = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden="true"]');
  const inView = (selector: string) => Array.from(document.querySelectorAll(selector)).filter(isInView);

  // A browser draws the header higher than a phone.
  const header = inView('div').find((box) => {
    const { top, width } = box.getBoundingClientRect();
    return getComputedStyle(box).zIndex === '1' && top === 0 && width === window.innerWidth;
  });
  const tabBar = inView('[role="tablist"]').find(
    (bar) => bar.getBoundingClientRect().bottom === window.innerHeight - safeArea.bottom,
  );
  const highest = safeArea.top + (header ? PHONE_HEADER_HEIGHT : 0);
  const lowest = tabBar?.getBoundingClientRect().top ?? window.innerHeight;

  function check(element: Element, { top, bottom, height }: DOMRect, name: string, tolerance = 1) {
    if (!height || header?.contains(element) || tabBar?.contains(element)) return;
    let [scrolled, left] = [0, 0];
    for (let box = element.parentElement; box; box = box.parentElement) {
      if (!/auto|scroll/.test(getComputedStyle(box).overflowY)) continue;
      scrolled += box.scrollTop;
      left += box.scrollHeight - box.clientHeight - box.scrollTop;
    }
    const short = `"${name.replace(/\s+/g, ' ').trim().slice(0, 60)}"`;
    if (top + scrolled < highest - tolerance) faults.add(`${short} lies under the clock or the header`);
    if (bottom - left > lowest + tolerance) faults.add(`${short} stays behind the tab bar`);
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    if (!node.data.trim() || !node.parentElement || !isInView(node.parentElement)) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    const place = range.getBoundingClientRect();
    // A line of text is taller than its letters.
    check(node.parentElement, place, node.data, place.height / 4);
  }
  for (const control of inView('button, input, textarea, [role="button"], [role="link"]')) {
    check(control, control.getBoundingClientRect(), control.getAttribute('aria-label') ?? control.outerHTML);
  }
  return [...faults];
}
