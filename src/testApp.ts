import type { NavigationState, PartialState } from '@react-navigation/native';
import { setLanguage } from '@core/language/language';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { userStore } from '@core/stores/userStore';

/** Of this navigator and those inside it, as far as they have been opened. A navigator is no screen of its own. */
function routeNamesOf(state?: NavigationState | PartialState<NavigationState>): string[] {
  if (!state) return [];
  const navigators = state.routes.filter((route) => route.state);
  const screens = (state.routeNames ?? []).filter((name) => !navigators.some((route) => route.name === name));
  return [...screens, ...navigators.flatMap((route) => routeNamesOf(route.state))];
}

/** Leads browser tests to screens that no button opens, and into states that nothing sets. */
const testApp = {
  ...NavigationService,
  setLanguage,
  registeredRoutes: () => routeNamesOf(navigationRef.getRootState()),
  appStore,
  questionStore,
  userStore,
};

declare global {
  interface Window {
    /** Only in builds made for browser tests. */
    testApp?: typeof testApp;
  }
}

export const handToPage = () => Object.assign(globalThis, { testApp });
