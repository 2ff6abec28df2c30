import * as SplashScreen from 'expo-splash-screen';

/** Both may fail, for example when the screen is gone already: nothing is lost then. */
export const holdSplashScreen = () => void SplashScreen.preventAutoHideAsync().catch(() => undefined);
export const hideSplashScreen = () => void SplashScreen.hideAsync().catch(() => undefined);
