import { Platform } from 'react-native';

/**
 * iOS lets one thing lie over the app, a dialog or a page, and drops a second one without a word. Elsewhere they lie over
 * each other.
 */
const isOneAtATime = () => Platform.OS === 'ios';

/** A dialog that the phone does show is up by then. */
const COMING_MS = 300;
/** Pages slide away for half a second after they have told that they are closed. */
const LEAVING_MS = 600;

const dropped = new Set<() => void>();

/** For a dialog that is not up: calls it once there is room again. Returns what ends that. */
export function onUncovered(listener: () => void) {
  const timer = setTimeout(() => dropped.add(listener), COMING_MS);
  return () => {
    clearTimeout(timer);
    dropped.delete(listener);
  };
}

/** Whatever has lain over the app tells here that it goes. */
export function reportUncovered() {
  if (isOneAtATime()) setTimeout(() => dropped.forEach((listener) => listener()), LEAVING_MS);
}

/** For a page that a press opens while it closes a dialog: iOS would close both together. */
export function afterDialog(open: () => void) {
  if (isOneAtATime()) setTimeout(open, LEAVING_MS);
  else open();
}
