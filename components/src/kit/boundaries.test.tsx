/*
 * Draws a record without a name inside the boundaries and checks what stays on the screen, what a
 * retry calls and what brings the content back. One test recovers through new data, the other
 * through a retry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import '@core/language/translation';
import { RowBoundary, ScreenBoundary, SectionBoundary } from './boundaries';

interface Reply {
  name?: string;
}

/**
 * The `!` has no effect at run time: for `{}` this throws while rendering, which is what the
 * boundaries have to catch.
 */
const Name = ({ reply }: { reply: Reply }) => <Text>{reply.name!.toUpperCase()}</Text>;

const onRetry = jest.fn();
const page = (customer: number, reply: Reply) => (
  <ScreenBoundary data={[customer]}>
    <Text>Header</Text>
    <SectionBoundary onRetry={onRetry}>
      <Name reply={reply} />
    </SectionBoundary>
    <RowBoundary data={[reply]}>
      <Name reply={reply} />
    </RowBoundary>
  </ScreenBoundary>
);

/** A button's handler runs on the next turn. */
const retry = () =>
  act(async () => {
    fireEvent.press(screen.getByText('Yritä uudelleen'));
    // This timer is queued after the one the press has set, so the handler has run by the time it
    // ends.
    await new Promise((resolve) => setTimeout(resolve));
  });

// React reports caught render errors through console.error, which would flood the output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test('an odd record costs its section, which says so until the customer changes, and leaves out its row', async () => {
  const { rerender } = render(page(1, {}));
  expect(screen.getByText('Header')).toBeTruthy();
  await retry();
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(screen.getAllByText('Yritä uudelleen')).toHaveLength(1);

  // The section has no data of its own, so the customer's change from 1 to 2, which reaches it by
  // context, clears its failure. The row recovers because the reply is another object.
  rerender(page(2, { name: 'Aino' }));
  expect(screen.getAllByText('AINO')).toHaveLength(2);
  expect(screen.queryByText('Yritä uudelleen')).toBeNull();
});

test('a screen that fails outside its sections can be tried again', async () => {
  const reply: Reply = {};
  render(
    <ScreenBoundary>
      <Name reply={reply} />
    </ScreenBoundary>,
  );
  // The element drawn still holds this object, so changing it in place is enough for the retry to
  // succeed without a rerender.
  reply.name = 'Aino';
  await retry();
  expect(screen.getByText('AINO')).toBeTruthy();
});
