/*
 * Mounts one step in a real native stack for tests and reads back which screens that stack holds.
 * The step starts at index 1, above `First`, so it has a screen to go back to. `navigationRef` is
 * attached to the container, and through it `openRoutes` sees what the step has done to the stack.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { navigationRef } from '@core/navigation/navigationService';
import type { RouteName } from '@core/navigation/routeParams';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** For tests: draws a step as the second screen of a stack that has the given routes as well. */
export const renderStep = (step: ReactElement, ...routes: RouteName[]) =>
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'First' }, { name: 'Step' }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First" component={Nothing} />
        <Stack.Screen name="Step">{() => step}</Stack.Screen>
        {routes.map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

/**
 * Names from the bottom of the stack to its top, so `['First', 'Step']` right after `renderStep`;
 * undefined while the ref has no root state.
 */
export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
