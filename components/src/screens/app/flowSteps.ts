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
 */
export function useFlowSteps(start?: RouteName) {
  const navigation = useScreenNavigation<StackNavigation>();
  const { key } = useRoute();
  const [steps] = useState(() => {
    const { routes } = navigation.getState();
    const position = routes.findIndex(({ name }) => name === start);
    const opened = routes.slice(Math.max(position, 0) + 1);
    // The stack of a sign-in begins with this step itself.
    return new Set([key, ...opened.map((route) => route.key)]);
  });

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
    const position = routes.findIndex((route) => steps.has(route.key));
    if (position < 0) return;
    const others = routes.filter((route) => !steps.has(route.key));
    const isOpen = others.some((route) => route.name === name);
    const next = isOpen ? [] : [{ name, params }];
    show([...others.slice(0, position), ...next, ...others.slice(position)]);
  };

  /**
   * Goes back to where the steps began. Whatever was opened on top of them closes too, and so does `successor`, which may
   * stand in their place by then.
   */
  const leave = (successor?: RouteName) => {
    const { routes } = navigation.getState();
    const position = routes.findIndex(({ key: each, name }) => steps.has(each) || name === successor);
    if (position > 0) show(routes.slice(0, position));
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
    leave,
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
