import type { NavigationState, PartialState } from '@react-navigation/native';

/** The name of the deepest route now shown. A nested state may lack its index until it is first drawn. */
export function getActiveRouteName(state: NavigationState | PartialState<NavigationState>): string {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route.state ? getActiveRouteName(route.state) : route.name;
}
