import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';
import { ROUTE_APP } from '@core/constants/AppRoutes';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { logger } from '@core/logger';
import type { Navigate, PlainRoute } from './routeParams';

/** Filled while the root container is mounted; until then every operation below does nothing. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

function whenReady(operation: () => void) {
  if (navigationRef.isReady()) operation();
}

/** For the root container. A name that no mounted navigator registers leads nowhere, which nobody sees by itself. */
export function logUnhandledRoute({ payload }: NavigationAction) {
  if (payload && 'name' in payload) logger.info(`No navigator registers the route "${payload.name}"`);
}

interface OpenState {
  key?: string;
  index?: number;
  routes: readonly { name: string; state?: OpenState }[];
}

const openRouteOf = ({ index = 0, routes }: OpenState) => routes[index];
const innermostKey = (state: OpenState): string | undefined => {
  const { state: inner } = openRouteOf(state);
  return inner ? innermostKey(inner) : state.key;
};

const isAtFirstRoute = ({ index = 0, routes }: OpenState): boolean =>
  index === 0 && (!routes[0].state || isAtFirstRoute(routes[0].state));

/** Whether the home tab shows its first screen: what lies below it is the sign-in, which nobody wants back. */
export function isAtHome(): boolean {
  const root: OpenState | undefined = navigationRef.getRootState();
  const open = root && openRouteOf(root);
  return open?.name === ROUTE_APP && open.state !== undefined && isAtFirstRoute(open.state);
}

/** The first screen of a tab is as far back as it goes: what no tab handles would reach the sign-in below them. */
function dispatchBack(action: NavigationAction) {
  const root: OpenState | undefined = navigationRef.getRootState();
  const target = root && openRouteOf(root).name === ROUTE_APP ? innermostKey(root) : undefined;
  navigationRef.dispatch({ ...action, target });
}

/** A route that is already in the stack is gone back to, and what lay above it is dropped. */
const navigate: Navigate = (name: string, params?: object) =>
  whenReady(() => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));

/** Nothing leads back to the steps of a flow that has ended: they are dropped before the next screen opens. */
const leaveFlowFor: Navigate = (name: string, params?: object) => {
  navigate(ROUTE_PORTFOLIO);
  (navigate as (name: string, params?: object) => void)(name, params);
};

/** Moves between screens by route name, from any code, also into the stacks of other tabs. */
export const NavigationService = {
  navigate,
  leaveFlowFor,

  goBack() {
    whenReady(() => {
      if (navigationRef.canGoBack()) dispatchBack(CommonActions.goBack());
    });
  },

  popToTop() {
    whenReady(() => dispatchBack(StackActions.popToTop()));
  },

  /** Leaves the root with one route, whatever index is given. */
  reset(_index: number, name: PlainRoute) {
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
