import { Linking } from 'react-native';

let openingLink: Promise<string | null> | undefined = Linking.getInitialURL();

/** The link that opened the app is handed over once, however often screens are built anew. */
function takeOpeningLink() {
  const link = openingLink;
  openingLink = undefined;
  return link ?? Promise.resolve(null);
}

/** Hands over the link that opened the app, then each later one. Returns what ends the watch. */
export function onIncomingLink(listener: (link: string) => void): () => void {
  void takeOpeningLink().then((link) => link && listener(link));
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
