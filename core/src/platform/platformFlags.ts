import { Platform } from 'react-native';

/** The browser preview can behave as a phone: the build then names the phone platform to play. */
const platformName = (Platform.OS === 'web' && process.env.EXPO_PUBLIC_PREVIEW_PLATFORM) || Platform.OS;

export const isWeb = platformName === 'web';
export const isAndroid = platformName === 'android';
export const isIos = platformName === 'ios';
