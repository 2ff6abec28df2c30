import * as Updates from 'expo-updates';

/** The channel of a published build; null while the app runs from a local development server. */
export const releaseChannel: string | null = Updates.channel || null;

/** Restarts the app with the update that has been downloaded. */
export const reloadApp = () => Updates.reloadAsync();
