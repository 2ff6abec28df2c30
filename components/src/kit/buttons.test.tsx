/*
 * Checks how UiButton merges its styles, which presses reach the handler, and how far a finger may
 * move on a BoxTouchable. Fake timers hold back the turn on which a button's handler runs, so a
 * test can look before and after it. A box calls its handler at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { BoxTouchable } from './boxTouchable';
import { ButtonAbsolute, UiButton, type UiButtonProps } from './buttons';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const button = () => screen.getByRole('button');
/**
 * Flattening merges nested styles with the later ones winning, so the tests compare what takes
 * effect.
 */
const styleOf = (element: { props: { style?: unknown } }) =>
  StyleSheet.flatten(element.props.style as TextStyle);

// Each row has the props, part of the resulting body style and the label's colour. 'plum' and
// 'navy' count for the default type, primary, but not for secondary, not even as a fill in
// buttonStyle. In the fourth row the look's border width replaces 3, while the padding, which no
// look sets, is kept.
test.each<[UiButtonProps, object, string]>([
  [{}, { backgroundColor: Colors.primary, height: 56 }, Colors.white],
  [
    { size: 'small', backgroundColor: 'plum', textColor: 'navy' },
    { backgroundColor: 'plum', height: 46 },
    'navy',
  ],
  [
    {
      type: 'secondary',
      backgroundColor: 'plum',
      textColor: 'navy',
      buttonStyle: { backgroundColor: 'plum' },
    },
    { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.text },
    Colors.text,
  ],
  [
    { type: 'secondaryplain', buttonStyle: { borderWidth: 3, paddingHorizontal: 8 } },
    { borderWidth: 0, paddingHorizontal: 8 },
    Colors.text,
  ],
  [{ type: 'disabled' }, { backgroundColor: Colors.gray20 }, Colors.white],
])('the look of %j', (props, body, label) => {
  render(<UiButton title="Jatka" {...props} />);
  expect(styleOf(button())).toMatchObject(body);
  expect(styleOf(screen.getByText('Jatka')).color).toBe(label);
});

// Loading alone doesn't stop presses: both get through. Either way of disabling stops them.
test.each<[UiButtonProps, number]>([
  [{}, 2],
  [{ loading: true }, 2],
  [{ disabled: true }, 0],
  [{ type: 'disabled' }, 0],
])('two presses of %j call the handler %i times, on a later turn', (props, calls) => {
  const onPress = jest.fn();
  render(<UiButton title="Jatka" onPress={onPress} {...props} />);
  fireEvent.press(button());
  fireEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect(onPress).toHaveBeenCalledTimes(calls);
});

test('what shows through the strip around a pinned button can be pressed', () => {
  render(<ButtonAbsolute title="Jatka" />);
  expect(styleOf(screen.UNSAFE_getByType(LinearGradient)).pointerEvents).toBe('none');
});

// Each axis is measured by itself, and exactly 5 is still a press: 5 and -5 pass although the
// finger has moved about 7 in all, while 6 on one axis doesn't. The last row is a press without a
// position, which always counts.
test.each([
  [5, -5, 1],
  [6, 0, 0],
  [0, -6, 0],
  [undefined, undefined, 1],
])('a finger that moves by %s and %s presses a box %i times', (x, y, calls) => {
  const onPress = jest.fn();
  render(<BoxTouchable onPress={onPress} />);
  const at = (pageX?: number, pageY?: number) => ({ nativeEvent: { pageX, pageY } });
  fireEvent(button(), 'pressIn', at(100, 300));
  fireEvent(button(), 'press', x === undefined ? at() : at(100 + x, 300 + y));
  expect(onPress).toHaveBeenCalledTimes(calls);
});
