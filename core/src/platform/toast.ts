import { Platform, ToastAndroid } from 'react-native';

/** A short notice at the bottom, on Android alone. */
export function showToast(text: string, length: 'short' | 'long') {
  if (Platform.OS !== 'android') return;
  ToastAndroid.showWithGravity(
    text,
    length === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT,
    ToastAndroid.BOTTOM,
  );
}
