/** Tests leave a link for the preview in this event of the page. */
const LINK_EVENT = 'incoming-link';

let openingLink = new URLSearchParams(window.location.search).get('link');

/**
 * A browser opens no links of the app's own scheme. The preview takes them from its address, where the local
 * back end's identification page puts them, and from events.
 */
export function onIncomingLink(listener: (link: string) => void): () => void {
  if (openingLink) listener(openingLink);
  openingLink = null;
  const receive = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener(LINK_EVENT, receive);
  return () => window.removeEventListener(LINK_EVENT, receive);
}
