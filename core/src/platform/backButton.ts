import { BackHandler } from 'react-native';

/** Makes the phone's back button do nothing until the returned function is called. */
export function blockBackButton(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
}
