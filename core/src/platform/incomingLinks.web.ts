/** Tests leave a link for the preview in this event of the page. */
const LINK_EVENT = 'incoming-link';
/** The page on which a bank's pages end, `public/back-to-app.html`, hands its link to the app through this. */
const CHANNEL = 'incoming-link';

let openingLink = new URLSearchParams(window.location.search).get('link');

/**
 * A browser opens no links of the app's own scheme. The preview takes them from its address, from other windows, where
 * the pages of the bank stand, and from events.
 */
export function onIncomingLink(listener: (link: string) => void): () => void {
  if (openingLink) listener(openingLink);
  openingLink = null;

  const otherWindows = new BroadcastChannel(CHANNEL);
  otherWindows.onmessage = ({ data: { link } }: MessageEvent<{ link?: string }>) => {
    if (!link) return;
    otherWindows.postMessage({ received: link });
    listener(link);
  };
  const receive = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener(LINK_EVENT, receive);
  return () => {
    otherWindows.close();
    window.removeEventListener(LINK_EVENT, receive);
  };
}
