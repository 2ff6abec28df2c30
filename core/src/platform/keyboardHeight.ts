import { Keyboard } from 'react-native';

/** Reports the height of the keyboard once it is up, and 0 once it is gone, until the returned function is called. */
export function watchKeyboardHeight(onChange: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => onChange(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => onChange(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
