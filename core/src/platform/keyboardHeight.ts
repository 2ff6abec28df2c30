import { Keyboard } from 'react-native';

/**
 * Reports the height of the keyboard once it is up, and 0 once it is gone, until the returned function is called. It may be
 * up already: it stays while one input hands on to the next, also to that of another screen.
 */
export function watchKeyboardHeight(onChange: (height: number) => void): () => void {
  if (Keyboard.isVisible()) onChange(Keyboard.metrics()!.height);
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => onChange(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => onChange(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
