/*
 * Renders real screens in a navigator and plays the scroll, focus and keyboard events that a phone
 * would send. The Android cases check how far a focused input is moved up, the iPhone cases
 * whether the system is asked to make room. The frames differ in how much they keep free above the
 * keyboard, which is why the same input scrolls to different places.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import { DeviceEventEmitter, Platform, ScrollView, TextInput } from 'react-native';
import { UiTextInput } from './inputs';
import { QuestionContainer } from './questionContainer';
import { ScreenWithBlur } from './screens';
import { UiKeyboardAwareScrollView } from './scrollViews';
import { TextDefault } from './text';

const Stack = createNativeStackNavigator();
/**
 * `QuestionContainer` reads its route and follows focus, so the page needs a navigator around it.
 */
const show = (page: ReactElement) => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page">{() => page}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Throws unless there is exactly one scroll view.
  return screen.UNSAFE_getByType(ScrollView);
};

const Form = ({ children }: PropsWithChildren) => (
  <UiKeyboardAwareScrollView extraScrollHeight={50}>{children}</UiKeyboardAwareScrollView>
);

/**
 * The keyboard's upper edge at 400 is what the inputs are measured against.
 */
const keyboard = { screenX: 0, screenY: 400, width: 360, height: 280 };
const openKeyboard = () =>
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: keyboard }));

afterEach(() => {
  // Keeps an open keyboard from carrying over into the next test.
  DeviceEventEmitter.emit('keyboardDidHide', {});
  jest.clearAllMocks();
});

// The target is the input's lower edge plus the free room, less 400, added to the offset of 50. At
// 380 a form gives 420 + 50 - 400 = 70, so 120; a question keeps the default 10 free and gets 80,
// a page keeps 100 and gets 170. At 300 the form's sum is -10, so nothing moves.
test.each<[string, number, string, number | undefined, ComponentType<PropsWithChildren>]>([
  ['a form', 300, 'opens', undefined, Form],
  ['a form', 380, 'opens', 120, Form],
  ['a question', 380, 'opens', 80, QuestionContainer],
  ['a page', 380, 'opens', 170, ScreenWithBlur],
  ['a page', 380, 'has stayed open', 170, ScreenWithBlur],
])(
  'on Android %s with an input at %i, when the keyboard %s, scrolls to %s',
  (_, top, keyboardState, scrolled, Frame) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const measureInWindow = (report: (...box: number[]) => void) => report(0, top, 300, 40);
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureInWindow } as never);

    // Here the event comes before the screen exists, so focus alone has to bring the scroll.
    if (keyboardState === 'has stayed open') openKeyboard();
    const scrollView = show(
      <Frame>
        <UiTextInput label="Sähköposti" />
      </Frame>,
    );
    // Must come before the keyboard: the scroll view remembers this offset and adds to it.
    fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y: 50 } } });
    fireEvent(scrollView, 'focus');
    if (keyboardState === 'opens') openKeyboard();

    // Comparing all calls also catches a second scroll to the same place.
    expect(scrollView.instance.scrollTo.mock.calls).toEqual(scrolled ? [[{ y: scrolled }]] : []);
  },
);

test.each([
  ['a question', QuestionContainer],
  ['a page', ScreenWithBlur],
])('on an iPhone %s makes room for the keyboard only where it has an input', (_, Frame) => {
  const withInput = show(
    <Frame>
      <UiTextInput label="Sähköposti" />
    </Frame>,
  );
  expect(withInput.props).toMatchObject({
    automaticallyAdjustKeyboardInsets: true,
    keyboardDismissMode: 'on-drag',
  });

  const withoutInput = show(
    <Frame>
      <TextDefault>Ehdot</TextDefault>
    </Frame>,
  );
  expect(withoutInput.props.automaticallyAdjustKeyboardInsets).toBe(false);
});
