/*
 * Renders the row of steps, the question line and the header, and reads the outcome back from the
 * tree. Steps are told apart by their icon component, the line by the value of its progressbar
 * role. The line takes its numbers from `PhaseStore`, which is filled directly with `show` or, in
 * the navigation test, through the functions given to `connect`. The store is shared, so each
 * question case sets its own numbers before it renders.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Animated, Dimensions, StyleSheet } from 'react-native';
import { IconCheckCircle, IconCircle, IconExclamationCircle } from '@components/icons/CircleIcons';
import { Colors } from '@core/constants/Colors';
import { navigationRef } from '@core/navigation/navigationService';
import { defaultStackNavigationOptions, HeaderBackImage } from './headers';
import { PhaseIndicator, phaseHeaderOptions } from './phaseIndicator';
import { PhaseStore } from './phaseStore';
import { QuestionContainer } from './questionContainer';
import { Steps } from './steps';
import { TextDefault } from './text';

// `rings` holds the colours of the plain circles in order, so it checks their number as well. At
// step 0 the first is primary and the two to come have no colour. At step 2 the warning takes the
// place of the last circle, and step 3 lies past the end, so that all three are done.
test.each([
  [{ currentStep: 0 }, { done: 0, rings: [Colors.primary, undefined, undefined], warnings: 0 }],
  [
    { currentStep: 2, warning: true },
    { done: 2, rings: [], warnings: 1 },
  ],
  [{ currentStep: 3 }, { done: 3, rings: [], warnings: 0 }],
])('steps %j', (props, { done, rings, warnings }) => {
  render(<Steps steps={['steps.way', 'steps.sum', 'steps.payment']} {...props} />);
  expect(screen.UNSAFE_queryAllByType(IconCheckCircle)).toHaveLength(done);
  expect(screen.UNSAFE_queryAllByType(IconCircle).map((ring) => ring.props.color)).toEqual(rings);
  expect(screen.UNSAFE_queryAllByType(IconExclamationCircle)).toHaveLength(warnings);
});

/**
 * Undefined when no line is drawn. `queryByRole` throws on several matches, so a second line on
 * the screen would fail the test.
 */
const filled = () => screen.queryByRole('progressbar')?.props['aria-valuenow'];

// Shares are rounded to whole percents: 1 of 37 is 2.7 and gives 3, 36 of 37 is 97.3 and gives 97.
// A count of 0 and a question past the last give 100, and question 0 draws no line.
test.each([
  [1, 37, 3],
  [36, 37, 97],
  [2, 0, 100],
  [5, 4, 100],
  [0, 37, undefined],
])('question %i of %i fills the line to %s %%', (phase, phaseCount, expected) => {
  PhaseStore.show(phase, phaseCount);
  render(<PhaseIndicator />);
  expect(filled()).toBe(expected);
});

const Stack = createNativeStackNavigator();

const Question = () => (
  <QuestionContainer>
    <TextDefault>Question</TextDefault>
  </QuestionContainer>
);

test('the line in the header follows the question in focus, also on the way back', () => {
  const order = ['First', 'Second', 'Third', 'Fourth'];
  // `indexOf` gives -1 for "Elsewhere", which makes it question 0 and leaves it without a line.
  // "Second" is 2 of 4, hence 50.
  PhaseStore.connect({
    questionPhase: (route) => order.indexOf(route) + 1,
    questionPhaseCount: () => order.length,
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={phaseHeaderOptions}>
        {['Second', 'Third', 'Elsewhere'].map((name) => (
          <Stack.Screen key={name} name={name} component={Question} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(filled()).toBe(50);
  act(() => navigationRef.navigate('Third'));
  expect(filled()).toBe(75);
  act(() => navigationRef.navigate('Elsewhere'));
  expect(filled()).toBeUndefined();
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  expect(filled()).toBe(50);
});

test('the header of a question has room for the longest title on small iPhones', () => {
  const screenOptions = {
    ...defaultStackNavigationOptions,
    ...phaseHeaderOptions,
    headerLeft: HeaderBackImage,
  };
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={screenOptions}>
        <Stack.Screen name="Question" component={Question} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const headerParts = screen.UNSAFE_getAllByType(Animated.View);
  // The first `maxWidth` found among the animated views counts; `?? []` drops the views that have
  // none.
  const [titleWidth] = headerParts.flatMap(({ props }) => StyleSheet.flatten(props.style)?.maxWidth ?? []);
  // Taken to be the same at every window width. On a window of 375 it may be 138 at most, since
  // 375 - 138 = 237.
  const besideTitle = Dimensions.get('window').width - titleWidth;
  // "Uppdatera grunduppgifterna" is 237 wide.
  expect(375 - besideTitle).toBeGreaterThanOrEqual(237);
});
