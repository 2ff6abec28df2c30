/*
 * Pins the limits of the width classes and font steps, then checks that a container's measured
 * width reaches the layouts inside it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { LayoutProvider, scaledSize, useLayout, widthClass } from './layout';

// Both limits belong to 'medium': 600 and 1000 themselves are neither small nor wide.
test.each([
  [599.9, 'small'],
  [600, 'medium'],
  [1000, 'medium'],
  [1000.5, 'wide'],
])('a width of %d is %s', (width, expected) => expect(widthClass(width)).toBe(expected));

test.each([
  [767, 1, undefined, 16],
  [768, 1, undefined, 18],
  [1408, 1, undefined, 24],
  [500, 2, 20, 40],
])('in a window of %d, %d times %s gives %d', (width, factor, base, expected) =>
  expect(scaledSize(width, factor, base)).toBe(expected),
);

test('a container passes its width on, but not every small change of it', () => {
  const Width = () => <Text>{useLayout().width}</Text>;
  render(
    <LayoutProvider>
      <Width />
    </LayoutProvider>,
  );
  const resize = (width: number) =>
    fireEvent(screen.UNSAFE_getByType(View), 'layout', { nativeEvent: { layout: { width } } });

  // Changes are measured from the last accepted width. 1030 is exactly 30 from 1000 and is
  // ignored; 1031 is 31 away and is taken.
  resize(1000);
  resize(1030);
  expect(screen.getByText('1000')).toBeOnTheScreen();
  resize(1031);
  expect(screen.getByText('1031')).toBeOnTheScreen();
});
