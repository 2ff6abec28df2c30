import { runInAction } from 'mobx';
import { appStore } from '@core/stores/appStore';

/** The prompt never comes back on this phone. */
export const dismissPrompt = () => runInAction(() => (appStore.simpleFeedbackDismissed = true));
