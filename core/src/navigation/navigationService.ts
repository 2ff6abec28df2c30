import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

type RouteParams = Record<string, unknown>;

/** Filled while the root container is mounted; until then every operation below does nothing. */
export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

function whenReady(operation: () => void) {
  if (navigationRef.isReady()) operation();
}

/** Moves between screens by route name, from any code, also into the stacks of other tabs. */
export const NavigationService = {
  /** A route that is already in the stack is gone back to, and what lay above it is dropped. */
  navigate(name: string, params?: RouteParams) {
    whenReady(() => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));
  },

  goBack() {
    whenReady(() => {
      if (navigationRef.canGoBack()) navigationRef.goBack();
    });
  },

  popToTop() {
    whenReady(() => navigationRef.dispatch(StackActions.popToTop()));
  },

  /** Leaves the root with one route, whatever index is given. */
  reset(_index: number, name: string) {
    whenReady(() => navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] })));
  },

  setTopLevelNavigator: () => undefined,
};

/** The same operations for screens. They act on the root container, wherever they are called. */
export const useNavigation = () => ({
  navigate: NavigationService.navigate,
  navigateApp: NavigationService.navigate,
  navigateBack: NavigationService.goBack,
});
