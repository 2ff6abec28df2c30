/*
 * Drives the reply hook through changes of key, retries and memoised rendering. Replies are
 * settled by hand, so a test can let an old request end after a newer one and look at the state in
 * between.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { createElement, memo } from 'react';
import { useReply } from './useReply';

/** Replies that come when the test says so. */
function postponed() {
  // Loading a name again overwrites its entry, so an answer settles the latest request for that
  // name.
  const answers = new Map<string, { resolve: (reply: string) => void; reject: (reason: unknown) => void }>();
  const load = (name: string) =>
    new Promise<string>((resolve, reject) => answers.set(name, { resolve, reject }));
  return { load, answer: (name: string) => answers.get(name)! };
}

test('never shows the reply of a former key, however late it comes', async () => {
  const { load, answer } = postponed();
  const { result, rerender } = renderHook(
    ({ name }: { name?: string }) => useReply(name, () => load(name!)),
    {
      initialProps: { name: 'Aino' as string | undefined },
    },
  );
  await act(async () => answer('Aino').resolve('of Aino'));
  expect(result.current).toMatchObject({ reply: 'of Aino', loading: false, error: false });

  rerender({ name: 'Berit' });
  expect(result.current).toMatchObject({ reply: undefined, loading: true });
  rerender({ name: 'Cecilia' });
  await act(async () => answer('Cecilia').resolve('of Cecilia'));
  // Berit's effect was cleaned up when the key changed, so this late failure must not set the
  // error.
  await act(async () => answer('Berit').reject(new Error('late')));
  expect(result.current).toMatchObject({ reply: 'of Cecilia', loading: false, error: false });

  rerender({ name: undefined });
  expect(result.current).toMatchObject({ reply: undefined, loading: true });
});

test('keeps what it shows when the retry fails', async () => {
  const { load, answer } = postponed();
  const { result } = renderHook(() => useReply('Aino', () => load('Aino')));
  await act(async () => answer('Aino').reject(new Error('no network')));
  expect(result.current).toMatchObject({ reply: undefined, error: true });

  // The retry raises the attempt to 1 while the stored outcome is still of attempt 0: that reads
  // as loading without an error, yet hasFailed still sees the old failure.
  act(() => result.current.retry());
  expect(result.current).toMatchObject({ loading: true, error: false, hasFailed: true });
  await act(async () => answer('Aino').resolve('money'));
  expect(result.current.hasFailed).toBe(false);
  act(() => result.current.retry());
  await act(async () => answer('Aino').reject(new Error('no network')));
  expect(result.current).toMatchObject({ reply: 'money', loading: false, error: true });
});

test('asks for what is drawn now, in a memoised component too', () => {
  // A promise that never settles keeps state updates out of this test.
  const load = jest.fn(() => new Promise<string>(() => undefined));
  const View = memo(function View({ name }: { name: string }) {
    useReply(name, () => (load as jest.Mock)(name));
    return null;
  });
  const { rerender } = render(createElement(View, { name: 'Aino' }));
  rerender(createElement(View, { name: 'Berit' }));
  expect(load.mock.calls).toEqual([['Aino'], ['Berit']]);
});
