/*
 * Runs `NavigationService` against real navigators: a root stack, tabs inside it and a stack in
 * each tab. The cases of the table render the tree, perform their steps and compare the names in
 * the innermost open stack. All tests share the one `navigationRef`, which each rendered container
 * fills anew.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { logger } from '@core/logger';
import { logUnhandledRoute, navigationRef, NavigationService } from './navigationService';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Called outside of rendering, so each tab keeps one component type; a new type on every render
 * would mount its stack again. The first name is the stack's initial route.
 */
const stackOf = (...names: string[]) =>
  function TabStack() {
    return (
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    );
  };
const HomeStack = stackOf('Home', 'Calculator');
const ProfileStack = stackOf('Profile', 'ContractStart', 'ContractSummary');

/**
 * Without `lazy: false` the profile stack would not be mounted until its tab is visited, and
 * `ContractStart` would be unknown from the home tab.
 */
const Tabs = () => (
  <Tab.Navigator screenOptions={{ lazy: false }}>
    <Tab.Screen name="HomeTab" component={HomeStack} />
    <Tab.Screen name="ProfileTab" component={ProfileStack} />
  </Tab.Navigator>
);

/**
 * `navigationInChildEnabled` lets a bare route name reach a screen in a nested navigator that is
 * mounted.
 */
const App = () => (
  <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={logUnhandledRoute}>
    <Root.Navigator>
      <Root.Screen name="App" component={Tabs} />
      <Root.Screen name="SignIn" component={Nothing} />
    </Root.Navigator>
  </NavigationContainer>
);

interface State {
  index?: number;
  routes: { name: string; state?: State }[];
}

/** The routes that lie over each other where the user is. */
function openStack({ index = 0, routes }: State = navigationRef.getRootState()!): string[] {
  // Follows the focused route down until one has no state of its own: `App`, then `ProfileTab`,
  // then the names `Profile` and `ContractStart`.
  const { state } = routes[index];
  return state ? openStack(state) : routes.map(({ name }) => name);
}

/**
 * Can be taken out of the object because none of them uses `this`.
 */
const { navigate, goBack, popToTop, reset } = NavigationService;

// The tabs would go on settling after the test.
beforeEach(() => jest.useFakeTimers());

test.each<[string, (() => void)[], string[]]>([
  ['opens a route of another tab', [() => navigate('ContractStart')], ['Profile', 'ContractStart']],
  [
    'goes back to a route that is open already',
    [() => navigate('ContractStart'), () => navigate('ContractSummary'), () => navigate('Profile')],
    ['Profile'],
  ],
  // @ts-expect-error A slip in a name doesn't compile.
  ['stays where it is for an unknown route', [() => navigate('Nowhere')], ['Home']],
  ['goes back one screen', [() => navigate('Calculator'), goBack], ['Home']],
  ['does not go back from the first screen', [goBack], ['Home']],
  [
    'does not go back to the sign-in below the tabs',
    [() => reset(0, 'SignIn'), () => navigate('App'), goBack, popToTop],
    ['Home'],
  ],
  [
    'goes back to the first screen of a tab',
    [() => navigate('ContractStart'), () => navigate('ContractSummary'), popToTop],
    ['Profile'],
  ],
  ['starts anew with one route', [() => navigate('Calculator'), () => reset(1, 'SignIn')], ['SignIn']],
])('%s', (_, steps, expected) => {
  render(<App />);
  // Each step gets its own `act`, so the next one meets the state that this one left.
  steps.forEach((step) => act(step));
  expect(openStack()).toEqual(expected);
});

test('drops what is asked for before the container is there', () => {
  // The call is dropped, not queued: once the container is mounted, `Calculator` still isn't open.
  navigate('Calculator');
  render(<App />);
  expect(openStack()).toEqual(['Home']);
});

test('a development run names the route that nobody registers', () => {
  const info = jest.spyOn(logger, 'info').mockImplementation();
  render(<App />);
  act(() => navigate('Calculator'));
  // The name is a valid route to the compiler, but no navigator in `App` has it. `Calculator`
  // before it shows that a known route logs nothing.
  act(() => navigate('ImpactIntro'));
  expect(info.mock.calls).toEqual([['No navigator registers the route "ImpactIntro"']]);
});
