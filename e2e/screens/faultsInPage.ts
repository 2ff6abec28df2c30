/**
 * Looks at the screen in view as a picky user does, and tells what is wrong with it. Runs in the page, so everything it
 * needs stands inside it.
 *
 * @param namespaces the first parts of all text keys
 */
export function faultsInPage(namespaces: string[]): string[] {
  const faults = new Set<string>();
  const short = (text: string) => `"${text.replace(/\s+/g, ' ').trim().slice(0, 60)}"`;

  /** Screens below the one in view, and other tabs, stay in the page. */
  const isInView = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden="true"]');

  function checkWords(text: string) {
    if (/\b(undefined|NaN|null|Infinity|Invalid Date)\b|\[object |\{\{/.test(text)) {
      faults.add(`${short(text)} shows a value that is none`);
    }
    const isKey = (word: string) =>
      /^[\w-]+(\.[\w-]+)+$/.test(word) && namespaces.includes(word.split('.')[0]);
    const key = text.split(/\s+/).find(isKey);
    if (key) faults.add(`"${key}" is the key of a text that does not exist`);
  }

  /**
   * Only text that is partly there counts: what is folded away, or on another page of a pager, is meant to be. Words may
   * end in dots, figures never.
   */
  function checkRoom(node: Text) {
    const { textOverflow, webkitLineClamp } = getComputedStyle(node.parentElement!);
    const endsInDots = textOverflow === 'ellipsis' || webkitLineClamp !== 'none';
    const isFigure = /^[^\p{L}]*\d[^\p{L}]*$/u.test(node.data);
    if (endsInDots && !isFigure) return;
    const range = document.createRange();
    range.selectNodeContents(node);
    const text = range.getBoundingClientRect();
    const isPartlyOut = (start: number, end: number, from: number, to: number, tolerance: number) =>
      end > from && start < to && (start < from - tolerance || end > to + tolerance);

    let [scrollsAcross, scrollsDown] = [false, false];
    for (let box = node.parentElement; box; box = box.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(box);
      const frame = box.getBoundingClientRect();
      scrollsAcross ||= /auto|scroll/.test(overflowX) && box.scrollWidth > box.clientWidth;
      scrollsDown ||= /auto|scroll/.test(overflowY);
      const cutsAcross = !scrollsAcross && overflowX !== 'visible';
      const cutsDown = !scrollsDown && overflowY !== 'visible';
      if (
        (cutsAcross && isPartlyOut(text.left, text.right, frame.left, frame.right, 1)) ||
        // A line of text is taller than its letters.
        (cutsDown && isPartlyOut(text.top, text.bottom, frame.top, frame.bottom, text.height / 4))
      ) {
        faults.add(`${short(node.data)} is cut off`);
        return;
      }
    }
    if (!scrollsAcross && isPartlyOut(text.left, text.right, 0, window.innerWidth, 1)) {
      faults.add(`${short(node.data)} runs off the page`);
    }
  }

  /** Words part where a hyphen stands, seen or soft. */
  function checkWordBreaks(node: Text) {
    const range = document.createRange();
    const topOf = (letter: number) => {
      range.setStart(node, letter);
      range.setEnd(node, letter + 1);
      return Array.from(range.getClientRects()).at(-1)?.top;
    };
    for (const { 0: word, index } of node.data.matchAll(/\p{L}{2,}/gu)) {
      if (topOf(index) !== topOf(index + word.length - 1)) {
        faults.add(`"${word}" goes on in the next line without a hyphen`);
      }
    }
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    if (!node.data.trim() || !node.parentElement || !isInView(node.parentElement)) continue;
    checkWords(node.data);
    checkRoom(node);
    checkWordBreaks(node);
  }

  const controls =
    'a[href], button, input, textarea, select, [tabindex="0"], [role="button"], [role="link"], [role="tab"], [role="switch"], [role="checkbox"], [role="radio"], [role="slider"]';
  const nameOf = (control: Element) =>
    [
      control.getAttribute('aria-label'),
      ...(control.getAttribute('aria-labelledby') ?? '')
        .split(' ')
        .map((id) => document.getElementById(id)?.textContent),
      control.getAttribute('placeholder'),
      control.textContent,
      ...Array.from(control.querySelectorAll('[aria-label], [alt]')).map(
        (part) => part.getAttribute('aria-label') ?? part.getAttribute('alt'),
      ),
    ].find((name) => name?.trim()) ?? '';

  for (const control of Array.from(document.querySelectorAll<HTMLElement>(controls))) {
    if (!isInView(control)) continue;
    const name = nameOf(control);
    checkWords(name);
    if (!name) faults.add(`a control has no name: ${control.outerHTML.slice(0, 160)}`);
    const isOff = control.matches(':disabled, [aria-disabled="true"]');
    if (control.tabIndex < 0 && !isOff) faults.add(`the keyboard cannot reach ${short(name)}`);
  }

  /** What is pinned over a page scrolls with another box, or with none. */
  const scrollBoxOf = (element: Element | null): Element | null =>
    element && !/auto|scroll/.test(getComputedStyle(element).overflowY)
      ? scrollBoxOf(element.parentElement)
      : element;

  const boxes = Array.from(document.querySelectorAll('div, input, textarea'));

  /** The label of a filled field lies on its border: whole, and over no other border or text. */
  function checkLabel(field: HTMLInputElement | HTMLTextAreaElement) {
    const name = field.ariaLabel;
    const label = boxes.find(
      (box) => box.textContent === name && box.parentElement?.parentElement === field.parentElement,
    );
    if (!name || !label || !field.value) return;
    if (label.scrollHeight > label.clientHeight + 1 || label.scrollWidth > label.clientWidth + 1) {
      faults.add(`the label ${short(name)} is cut off`);
    }
    const { left, right, top, bottom } = label.getBoundingClientRect();
    for (const box of boxes) {
      const place = box.getBoundingClientRect();
      const isUnder =
        place.left < right && place.right > left && place.top < bottom - 1 && place.bottom > top + 1;
      if (!isUnder || box.contains(field) || field.parentElement!.contains(box) || !isInView(box)) continue;
      const hasText = Array.from(box.childNodes).some(({ nodeType }) => nodeType === Node.TEXT_NODE);
      if (!hasText && getComputedStyle(box).borderBottomWidth === '0px') continue;
      if (scrollBoxOf(box) === scrollBoxOf(field)) {
        faults.add(`the label ${short(name)} lies over ${short(nameOf(box))}`);
      }
    }
  }
  Array.from(document.querySelectorAll<HTMLInputElement>('input, textarea'))
    .filter(isInView)
    .forEach(checkLabel);

  /** What can be pressed has a hand for a cursor; it hands that on to what lies inside. */
  for (const element of Array.from(document.querySelectorAll<HTMLElement>('div, span'))) {
    const isPressable = (box: Element | null) => box !== null && getComputedStyle(box).cursor === 'pointer';
    if (!isPressable(element) || isPressable(element.parentElement) || !isInView(element)) continue;
    if (!element.closest(controls) && !element.querySelector(controls)) {
      faults.add(`the keyboard cannot reach ${short(element.textContent || element.outerHTML)}`);
    }
  }
  return [...faults];
}
