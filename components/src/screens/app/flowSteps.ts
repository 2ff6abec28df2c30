import {
  CommonActions,
  useNavigation as useScreenNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Navigate, RouteName } from '@core/navigation/routeParams';
import type { StackScreenProps } from './stackScreen';

type StackNavigation = StackScreenProps['navigation'];
type StackState = ReturnType<StackNavigation['getState']>;

/**
 * Leads on from a step once a reply has come or a moment has passed. The next screen opens in the step's own tab, whichever
 * is in view, and whoever has left the step stays where they are.
 *
 * @param start the screen from which the flow began; by default the first one of its tab
 * @param detours screens that end with the steps, whichever screen has opened them
 */
export function useFlowSteps(start?: RouteName, detours: readonly string[] = []) {
  const navigation = useScreenNavigation<StackNavigation>();
  const { key } = useRoute();
  const [steps] = useState(() => {
    const { routes } = navigation.getState();
    const position = routes.findIndex(({ name }) => name === start);
    const opened = routes.slice(Math.max(position, 0) + 1);
    // The stack of a sign-in begins with this step itself.
    return new Set([key, ...opened.map((route) => route.key)]);
  });
  const isStep = (route: StackState['routes'][number]) =>
    steps.has(route.key) || detours.includes(route.name);

  const show = (routes: readonly { name: string; params?: object }[]) => {
    const state = navigation.getState();
    navigation.dispatch({
      ...CommonActions.reset({ ...state, routes, index: routes.length - 1 } as StackState),
      target: state.key,
    });
  };

  /** Opens the screen that follows this one, or goes back to it where it is open already. */
  const open: Navigate = (name: string, params?: object) => {
    const { routes } = navigation.getState();
    if (routes.at(-1)?.key !== key) return;
    const position = routes.findIndex((route) => route.name === name);
    show([...(position < 0 ? routes : routes.slice(0, position)), { ...routes[position], name, params }]);
  };

  /** Puts a screen in place of what is left of the steps: nothing leads back to them. */
  const endWith: Navigate = (name: string, params?: object) => {
    const { routes } = navigation.getState();
    const position = routes.findIndex(isStep);
    if (position < 0) return;
    const others = routes.filter((route) => !isStep(route));
    const isOpen = others.some((route) => route.name === name);
    const next = isOpen ? [] : [{ name, params }];
    show([...others.slice(0, position), ...next, ...others.slice(position)]);
  };

  // The stack cannot tell: once its customer has signed out, its last state still names the step.
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);

  return {
    isOpen: () => isDrawn.current,
    open,
    endWith,
  };
}

const backwards = ['GO_BACK', 'POP'];

/**
 * Closes the way back: the arrow, the swipe and the phone's own button. The cross, a change of customer and the end of the
 * flow still remove the screen.
 */
export function useNoWayBack(isClosed = true) {
  const navigation = useScreenNavigation();
  usePreventRemove(isClosed, ({ data: { action } }) => {
    if (!backwards.includes(action.type)) navigation.dispatch(action);
  });
}
