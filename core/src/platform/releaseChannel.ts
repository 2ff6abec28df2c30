import * as Updates from 'expo-updates';

/** For builds that get no updates. */
const WITHOUT_UPDATES = 'without-updates';

/** The channel of a published build; null while the app runs from a local development server. */
export const releaseChannel: string | null = __DEV__ ? null : Updates.channel || WITHOUT_UPDATES;

/** Restarts the app with the update that has been downloaded. */
export const reloadApp = () => Updates.reloadAsync();
