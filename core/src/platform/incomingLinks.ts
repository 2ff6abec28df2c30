import { Linking } from 'react-native';

/** Hands over the link that opened the app, then each later one. Returns what ends the watch. */
export function onIncomingLink(listener: (link: string) => void): () => void {
  void Linking.getInitialURL().then((link) => link && listener(link));
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
