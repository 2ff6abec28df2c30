/**
 * Outside development the channel comes from the build's environment, and an empty name becomes
 * null.
 */
export const releaseChannel: string | null = __DEV__ ? null : process.env.EXPO_PUBLIC_RELEASE_CHANNEL || null;

export const reloadApp = async () => window.location.reload();
