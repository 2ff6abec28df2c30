/*
 * Asks the guard directly whether it would hold a touch, under fake timers that also drive the
 * clock. Each round of the loop checks the freshness left by the step before it: first the mount,
 * then whatever `renew` did at the end of the previous round.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@core/language/translation';
import { YesNoModal } from './modals';
import { PressGuard } from './pressGuard';
import { ErrorWithRetry } from './statusViews';

const guard = (isInView: boolean, isAsking = false) => (
  <PressGuard isInView={isInView}>
    <YesNoModal isVisible={isAsking} />
    <ErrorWithRetry onRetry={() => undefined} />
  </PressGuard>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Rises with each touch, since the guard takes an equal timestamp for the same touch asked about
 * again.
 */
let timestamp = 0;
const isHeld = (pageY = 100) =>
  screen.root.props.onStartShouldSetResponderCapture({
    nativeEvent: { pageX: 100, pageY, timestamp: (timestamp += 1) },
  });

test('on phones, what comes into view takes no second touch for half a second', () => {
  const { rerender } = render(guard(true));
  expect(isHeld()).toBe(false);
  const bringAgain = () => {
    rerender(guard(false));
    rerender(guard(true));
  };
  const closeDialog = () => {
    rerender(guard(true, true));
    rerender(guard(true));
  };
  const retry = () => {
    fireEvent.press(screen.getByRole('button'));
    jest.advanceTimersByTime(0);
  };
  // The last entry does nothing, as no round follows to check it.
  for (const renew of [bringAgain, retry, closeDialog, () => undefined]) {
    // The second touch lies 100 away from the first and passes; the third is 10 from the second
    // and is held.
    expect([isHeld(), isHeld(200), isHeld(210)]).toEqual([true, false, true]);
    // Puts the former touch back at 100, so that the next one can pass by time alone.
    isHeld();
    act(() => jest.advanceTimersByTime(500));
    expect(isHeld()).toBe(false);
    renew();
  }
  bringAgain();
  // The guard's start now lies in the future, which must not hold touches.
  jest.setSystemTime(Date.now() - 1000);
  expect(isHeld()).toBe(false);
});
