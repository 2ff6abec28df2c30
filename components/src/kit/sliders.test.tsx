/*
 * Drives the slider by touch, screen reader action and key, and checks the values it reports. The
 * slider is rendered once per test and its `initialValue` stays 300, so each move starts from
 * there whatever was reported before.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { UiSlider } from './sliders';

const onChange = jest.fn();
const thumb = () => screen.getByTestId('thumb');
const at = (pageX: number) => ({ nativeEvent: { pageX } });

beforeEach(() => {
  onChange.mockClear();
  render(
    <UiSlider initialValue={300} min={100} max={1100} step={50} onChange={onChange} aria-valuetext="300 €" />,
  );
  // 128 less the thumb's 28 leaves 100 to travel for a span of 1000, so each unit of distance is
  // worth 10.
  fireEvent(screen.getByRole('adjustable'), 'layout', { nativeEvent: { layout: { width: 128 } } });
});

// 12 leads to 420, which rounds to 400; 500 would lead to 5300 and stops at the maximum.
test.each([
  ['to the right', 20, 500],
  ['to a place between two steps', 12, 400],
  ['past the end', 500, 1100],
  ['past the start', -500, 100],
])('the thumb moves %s', (_, distance, value) => {
  fireEvent(thumb(), 'responderGrant', at(40));
  fireEvent(thumb(), 'responderMove', at(40 + distance));
  expect(onChange).toHaveBeenLastCalledWith(value);
});

test('the scroll view around it leaves it the finger that holds the thumb', () => {
  expect(fireEvent(thumb(), 'responderGrant', at(40))).toBe(true);
});

test('a screen reader moves it by steps, and a touch alone leaves it', () => {
  fireEvent(thumb(), 'responderGrant', at(40));
  // One unit gives 310, which rounds back to 300 and so is not reported.
  fireEvent(thumb(), 'responderMove', at(41));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(onChange).toHaveBeenCalledWith(250);
  expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: '300 €' });
});

// Ten steps down from 300 would be -200, hence the minimum.
test.each([
  ['ArrowUp', [350], true],
  ['PageDown', [100], true],
  ['End', [1100], true],
  ['Tab', [], false],
])('the key %s', (key, values, staysOnSlider) => {
  const preventDefault = jest.fn();
  fireEvent(screen.getByRole('adjustable'), 'keyDown', { key, preventDefault });
  expect(onChange.mock.calls.flat()).toEqual(values);
  expect(preventDefault).toHaveBeenCalledTimes(staysOnSlider ? 1 : 0);
});
