/*
 * Checks what a step of a flow can still do once the customer has moved elsewhere. A real
 * navigation tree is mounted with a stack in each of two tabs, and CodeStep passes its hook
 * results out through module variables. The tests start with ContractVerification open in the
 * profile tab, move about or sign out, then call the steps they hold and compare the routes that
 * are open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import { useFlowSteps, useNoWayBack } from './flowSteps';

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;

let steps: ReturnType<typeof useFlowSteps>;
let holdBack: (isHeld: boolean) => void;

function CodeStep() {
  const [isHeld, setHeld] = useState(false);
  const ownSteps = useFlowSteps();
  useNoWayBack(isHeld);
  // Nothing is cleared when the step unmounts, so the tests can still call its steps after it has
  // been left.
  useEffect(() => {
    steps = ownSteps;
    holdBack = setHeld;
  }, [ownSteps]);
  return null;
}

const HomeStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Home" component={Nothing} />
  </Stack.Navigator>
);
const ProfileStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Profile" component={Nothing} />
    <Stack.Screen name="ContractStart" component={Nothing} />
    <Stack.Screen name="ContractVerification" component={CodeStep} />
    <Stack.Screen name="ContractSummary" component={Nothing} />
  </Stack.Navigator>
);

/**
 * Without lazy: false the profile stack would not exist until its tab is opened, and navigate
 * could not find ContractStart in it.
 */
const Tabs = () => (
  <Tab.Navigator screenOptions={{ lazy: false }}>
    <Tab.Screen name="HomeTab" component={HomeStack} />
    <Tab.Screen name="ProfileTab" component={ProfileStack} />
  </Tab.Navigator>
);

const App = ({ isSignedIn = true }) => (
  <NavigationContainer ref={navigationRef} navigationInChildEnabled>
    <Stack.Navigator>
      {isSignedIn && <Stack.Screen name="App" component={Tabs} />}
      <Stack.Screen name="SignIn" component={Nothing} />
    </Stack.Navigator>
  </NavigationContainer>
);

const { navigate, goBack, popToTop } = NavigationService;

/** The tab in view, and what lies open in the profile tab. */
function open() {
  // This works only while signed in: routes[0] is then the App screen, whose state holds the tabs,
  // and routes[1] among those is the profile tab. After signing out, getCurrentRoute has to do.
  const { index = 0, routes } = navigationRef.getRootState()!.routes[0].state!;
  return [routes[index].name, ...routes[1].state!.routes.map(({ name }) => name)];
}

beforeEach(() => {
  // The tabs would go on settling after the test.
  jest.useFakeTimers();
  render(<App />);
  act(() => navigate('ContractStart'));
  act(() => navigate('ContractVerification'));
});

test.each<[string, (() => void)[], string[]]>([
  ['ends in its own tab', [], ['ProfileTab', 'Profile', 'ContractSummary']],
  ['leaves another tab in view', [() => navigate('Home')], ['HomeTab', 'Profile', 'ContractSummary']],
  ['carries nobody back who has left', [popToTop], ['ProfileTab', 'Profile']],
  [
    'leaves the same steps alone that were begun anew',
    [popToTop, () => navigate('ContractStart')],
    ['ProfileTab', 'Profile', 'ContractStart'],
  ],
])('a flow %s', (_, meanwhile, expected) => {
  // Taken before the customer moves, as a request still under way would hold it. In the last case
  // a new ContractStart bears the old name, yet endWith must leave it alone.
  const { endWith } = steps;
  meanwhile.forEach((step) => act(step));
  act(() => endWith('ContractSummary'));
  expect(open()).toEqual(expected);
});

test('a step opens the next one once, in its own tab', () => {
  act(() => navigate('Home'));
  act(() => steps.open('ContractSummary'));
  // The summary has already been opened from this step, so the second call must not add another.
  act(() => steps.open('ContractSummary'));
  expect(open()).toEqual(['HomeTab', 'Profile', 'ContractStart', 'ContractVerification', 'ContractSummary']);
});

test('a step that was left by signing out leads nowhere', () => {
  screen.rerender(<App isSignedIn={false} />);
  expect(steps.isOpen()).toBe(false);
  act(() => steps.endWith('ContractSummary'));
  act(() => steps.open('ContractSummary'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SignIn');
});

test('a closed way back lets the end of the flow and a change of customer pass', () => {
  act(() => holdBack(true));
  act(goBack);
  act(() => navigationRef.dispatch(StackActions.pop(1)));
  expect(open()).toEqual(['ProfileTab', 'Profile', 'ContractStart', 'ContractVerification']);
  act(() => steps.endWith('ContractSummary'));
  expect(open()).toEqual(['ProfileTab', 'Profile', 'ContractSummary']);

  // This opens a new CodeStep, whose isHeld starts as false and whose effect replaces holdBack. It
  // has to be held anew before popToTop can show that it passes.
  act(() => navigate('ContractVerification'));
  act(() => holdBack(true));
  act(popToTop);
  expect(open()).toEqual(['ProfileTab', 'Profile']);
});
