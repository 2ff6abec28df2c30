/*
 * Renders `UiTextInput` and checks what a user or a screen reader would notice: border, marks,
 * messages, hidden characters, hint colour, room at the end, announcements and the word on the iOS
 * button. Several tests rerender the same field with other properties, so state from earlier steps
 * carries over and the order of steps matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { IconExclamationCircle } from '@components/icons/CircleIcons';
import { IconCheckCircleWhiteBg } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { svKey, translation } from '@core/language/translation';
import { UiTextInput } from './inputs';

const { error, primary, gray20 } = Colors;
const filled = { value: 'a', touched: true };

// Each row gives a name, the properties, the border's colour, the expected mark and the message. A
// mark is 'check', 'no mark' or, for the exclamation mark, the colour it is drawn in.
test.each([
  ['empty', { value: '' }, gray20, 'no mark', undefined],
  ['filled', filled, gray20, 'check', undefined],
  ['filled, but never left', { value: 'a' }, gray20, 'no mark', undefined],
  ['read-only', { ...filled, editable: false }, gray20, 'no mark', undefined],
  ['without a check', { ...filled, hideCheckCircle: true }, gray20, 'no mark', undefined],
  ['wrong', { ...filled, error: 'Wrong' }, error, 'no mark', 'Wrong'],
  ['wrong, but never left', { value: 'a', error: 'Wrong' }, gray20, 'no mark', undefined],
  ['refused', { value: 'a', forcedErrorMessage: 'Refused' }, error, 'no mark', 'Refused'],
  [
    'refused and wrong',
    { value: 'a', error: 'Wrong', forcedErrorMessage: 'Refused' },
    error,
    'no mark',
    'Wrong',
  ],
  ['shown as focused', { value: '', forceFocused: true }, primary, 'no mark', undefined],
  ['required', { value: '', requiredNotFilled: true }, gray20, primary, undefined],
  [
    'required and missing',
    { value: '', requiredNotFilled: true, touched: true, error: 'Missing' },
    error,
    error,
    'Missing',
  ],
])('%s', (_, props, border, mark, message) => {
  render(<UiTextInput label="Name" {...props} />);

  // The field's style is a nested array with entries that may be false or undefined, so it is
  // flattened to get the values that win.
  const { borderColor, borderWidth, paddingHorizontal } = StyleSheet.flatten(
    screen.getByLabelText('Name').props.style,
  );
  expect(borderColor).toBe(border);
  // Border and padding share a fixed 17: 1 + 16 at rest, 2 + 15 when lit. A different sum would
  // make the text shift on focus.
  expect(borderWidth + paddingHorizontal).toBe(17);

  // Both lookups give null or undefined for an absent icon, so `??` falls through from the check
  // to the exclamation mark's colour and then to 'no mark'.
  const check = screen.UNSAFE_queryByType(IconCheckCircleWhiteBg) && 'check';
  const exclamation = screen.UNSAFE_queryByType(IconExclamationCircle)?.props.color;
  expect(check ?? exclamation ?? 'no mark').toBe(mark);
  expect(screen.queryByRole('alert')?.props.children).toBe(message);
});

test('the eye shows a password only while the field can be edited, and goes with it', () => {
  const password = { label: 'Password', value: 'secret', secureTextEntry: true };
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
  render(<UiTextInput {...password} useEyeOnOff />);
  // `editable` is not given here, which is enough to disable the eye, so this press must change
  // nothing.
  fireEvent.press(screen.getByRole('switch'));
  expect(isHidden()).toBe(true);

  screen.rerender(<UiTextInput {...password} useEyeOnOff editable />);
  fireEvent.press(screen.getByRole('switch'));
  expect(isHidden()).toBe(false);

  // The characters were made visible in the step before. Without `useEyeOnOff` that state no
  // longer counts, and the field's own `secureTextEntry` hides them again.
  screen.rerender(<UiTextInput {...password} editable={false} />);
  expect(isHidden()).toBe(true);
});

test('a hint has a colour of its own, whatever theme the phone has, unless it is given another', () => {
  const { rerender } = render(<UiTextInput placeholder="Why?" />);
  const color = () => screen.getByPlaceholderText('Why?').props.placeholderTextColor;
  expect(color()).toBe(Colors.textSecondary);
  rerender(<UiTextInput placeholder="Why?" placeholderTextColor={Colors.text} />);
  expect(color()).toBe(Colors.text);
});

test('a long text ends before the action of its field', () => {
  render(<UiTextInput label="Code" value="KESÄ" actionLabel="Use" onActionPress={jest.fn()} />);
  // No real layout happens in a test, so the action's width is reported by hand: 80 plus the 24 of
  // `END_ROOM` gives 104.
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width: 80 } } });
  expect(screen.getByLabelText('Code')).toHaveStyle({ paddingRight: 104 });
});

test('a screen reader hears an error once, as soon as it shows', () => {
  // The mock is shared with the tests before, some of which show errors, so its calls are cleared
  // before counting.
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  render(<UiTextInput value="a" error="Wrong" />);
  expect(speak).not.toHaveBeenCalled();

  screen.rerender(<UiTextInput value="a" error="Wrong" touched />);
  // The value changes while the error stays the same, which must not announce it a second time.
  screen.rerender(<UiTextInput value="ab" error="Wrong" touched />);
  expect(speak.mock.calls).toEqual([['Wrong', { queue: true }]]);
  expect(screen.getByRole('alert').props.accessibilityLiveRegion).toBe('polite');
});

test('the button that iOS draws above a number pad speaks the language of the app', async () => {
  await translation.changeLanguage(svKey);
  const { rerender } = render(<UiTextInput label="Sum" returnKeyType="next" />);
  const word = () => screen.getByLabelText('Sum').props.inputAccessoryViewButtonLabel;
  expect(word()).toBe('Följande');
  rerender(<UiTextInput label="Sum" />);
  expect(word()).toBeUndefined();
});
