import { BackHandler } from 'react-native';

/** Makes the phone's back button do nothing, where `applies` says so, until the returned function is called. */
export function blockBackButton(applies = () => true): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', applies);
  return () => subscription.remove();
}

/** Lets the phone's back button close the app, where `applies` says so, until the returned function is called. */
export function closeAppByBackButton(applies: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!applies()) return false;
    BackHandler.exitApp();
    return true;
  });
  return () => subscription.remove();
}
