/** Where the pages of the local back end, and tests, leave a link for the preview. */
const LINK_EVENT = 'incoming-link';

/** A browser opens no links of the app's own scheme, so they come as events of the page. */
export function onIncomingLink(listener: (link: string) => void): () => void {
  const receive = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener(LINK_EVENT, receive);
  return () => window.removeEventListener(LINK_EVENT, receive);
}
