/*
 * Checks useConfirmedOperation with requests that the test answers by hand, so that replies can
 * come late or out of order. What counts is appStore.smsConfirmationId, the one slot that the
 * operations share: a newer operation keeps it against late replies, until the older one's takeUp
 * claims it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { StrictMode } from 'react';
import type { ServiceResult } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import { useConfirmedOperation } from './confirmedOperation';

type Result = ServiceResult<{ smsConfirmationId: string }>;

const prepared = (smsConfirmationId: string): Result => ({ success: true, response: { smsConfirmationId } });

/** A request whose answers come when the test says so. */
function postponed() {
  const answers: ((result: Result) => void)[] = [];
  const request = jest.fn(() => new Promise<Result>((resolve) => answers.push(resolve)));
  // The index counts the calls of this request from 0, so index 1 answers the retry.
  const answer = (index: number, result: Result) => act(async () => answers[index](result));
  return { request, answer };
}

test('prepares one operation, and offers no earlier one to the code', async () => {
  appStore.smsConfirmationId = 'abandoned purchase';
  const { request, answer } = postponed();
  // StrictMode runs effects twice on mount in development, and the request must still go out only
  // once.
  const { result } = renderHook(() => useConfirmedOperation(request), { wrapper: StrictMode });
  expect(request).toHaveBeenCalledTimes(1);
  expect(appStore.smsConfirmationId).toBeUndefined();

  await answer(0, { success: false });
  expect(result.current).toMatchObject({ error: true, loading: false });
  // Both retries come before a re-render, so the second cannot learn from rendered state that the
  // first is under way; still only one request may follow.
  act(() => {
    result.current.retry();
    result.current.retry();
  });
  expect(request).toHaveBeenCalledTimes(2);
  await answer(1, prepared('order'));
  expect(result.current).toMatchObject({ error: false, loading: false });
  expect(appStore.smsConfirmationId).toBe('order');
});

test('a late reply leaves the code of a newer operation alone, until its own step goes on', async () => {
  const [older, newer] = [postponed(), postponed()];
  const first = renderHook(() => useConfirmedOperation(older.request));
  renderHook(() => useConfirmedOperation(newer.request));
  await newer.answer(0, prepared('newer'));
  // The older request is answered last, yet its id is held back until takeUp puts it in the store.
  await older.answer(0, prepared('older'));
  expect(appStore.smsConfirmationId).toBe('newer');
  first.result.current.takeUp();
  expect(appStore.smsConfirmationId).toBe('older');
});
