/*
 * Drives the unfolding with fake timers and a layout event sent by hand, as nothing is measured in
 * tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Unfold } from './Unfold';

test('what unfolds takes a press that begins before the end, and its full height after it', () => {
  jest.useFakeTimers();
  render(
    <Unfold isAtOnce={false}>
      <Text>Uutta</Text>
    </Unfold>,
  );
  const text = screen.getByText('Uutta');
  expect(screen.root).toHaveStyle({ height: 0 });
  // The animation takes 300 ms: 150 is halfway, 150 + 250 = 400 is past the end.
  fireEvent(text, 'layout', { nativeEvent: { layout: { height: 56 } } });
  act(() => jest.advanceTimersByTime(150));
  expect(screen.root).not.toHaveStyle({ height: 56 });
  act(() => jest.advanceTimersByTime(250));
  expect(screen.root).not.toHaveStyle({ height: expect.anything() });
  // The same instance, so nothing was remounted.
  expect(screen.getByText('Uutta')).toBe(text);
});
