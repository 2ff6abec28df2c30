import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { userStore } from '@core/stores/userStore';

/** Of this navigator and those inside it, as far as they have been drawn. */
const routeNamesOf = (state?: NavigationState | PartialState<NavigationState>): string[] =>
  state ? [...(state.routeNames ?? []), ...state.routes.flatMap((route) => routeNamesOf(route.state))] : [];

/** Leads browser tests to screens that no button opens, and into states that nothing sets. */
const testApp = {
  ...NavigationService,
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
