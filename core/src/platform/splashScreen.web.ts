/**
 * Nothing covers the page here, so both calls do nothing.
 */
export const holdSplashScreen = () => undefined;
export const hideSplashScreen = () => undefined;
