import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, ScrollView, TextInput } from 'react-native';
import { UiKeyboardAwareScrollView } from './scrollViews';

const KEYBOARD_TOP = 400;

afterEach(() => jest.clearAllMocks());

test.each([
  ['moves up', 380, [[{ y: 120 }]]],
  ['stays', 300, []],
])('on Android an input %s that stands at %i', (_, top, scrolled) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners: Record<string, (event: object) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as never;
    return { remove: () => delete listeners[name] } as never;
  });
  const keyboard = { screenX: 0, screenY: KEYBOARD_TOP, width: 360, height: 280 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(keyboard);
  const measureInWindow = (report: (...box: number[]) => void) => report(0, top, 300, 40);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureInWindow } as never);

  render(
    <UiKeyboardAwareScrollView extraScrollHeight={50}>
      <TextInput placeholder="Sähköposti" />
    </UiKeyboardAwareScrollView>,
  );
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y: 50 } } });
  fireEvent(scrollView, 'focus');
  act(() => listeners.keyboardDidShow({ endCoordinates: keyboard }));

  expect(scrollView.instance.scrollTo.mock.calls).toEqual(scrolled);
});
