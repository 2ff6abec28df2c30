import { AppState } from 'react-native';

export const currentAppState = (): string => AppState.currentState ?? 'unknown';

/** Reports "active", "inactive", "background" and the like. Returns what ends the subscription. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
