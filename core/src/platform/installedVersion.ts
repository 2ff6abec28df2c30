import Constants from 'expo-constants';

/** The version of the running app, from its manifest. */
export const installedVersion = Constants.expoConfig?.version ?? '';
