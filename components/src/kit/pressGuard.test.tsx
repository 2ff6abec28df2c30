import { fireEvent, render, screen } from '@testing-library/react-native';
import { PressGuard } from './pressGuard';
import { ErrorWithRetry } from './statusViews';

const guard = (isInView: boolean) => (
  <PressGuard isInView={isInView}>
    <ErrorWithRetry onRetry={() => undefined} />
  </PressGuard>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('on phones, what has come into view or was loaded anew takes no touch for half a second', () => {
  const isHeld = () => screen.root.props.onStartShouldSetResponderCapture();
  const { rerender } = render(guard(true));
  const bringAgain = () => {
    rerender(guard(false));
    rerender(guard(true));
  };
  const retry = () => {
    fireEvent.press(screen.getByRole('button'));
    jest.advanceTimersByTime(0);
  };
  for (const renew of [bringAgain, retry, () => undefined]) {
    expect(isHeld()).toBe(true);
    jest.advanceTimersByTime(500);
    expect(isHeld()).toBe(false);
    renew();
  }
});
