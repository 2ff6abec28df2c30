import { Platform, UIManager } from 'react-native';

/** Android needs a switch for them. */
export function enableLayoutAnimations() {
  if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
}
