/*
 * Exercises the customer-creation hook with fake timers and a mocked `pollCustomer`, so that
 * polls, late answers and the sign-in happen at chosen seconds. The hook runs its real `welcome`,
 * which is why the two stores are set up by hand before each test. The tests cover answers that
 * overlap, starting again after a failure, and leaving in the middle of a poll.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Customer } from '@core/backend/customer/customer';
import { customers } from '@core/backend/customer/customerService';
import { ErrorCode } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { useCustomerCreation } from './useCustomerCreation';

const customer = { customerId: 7, customerAuthorizations: [] } as unknown as Customer;
const found = { success: true, response: customer };
const notYet = { success: false, error: ErrorCode.CONFLICT };

const poll = jest.spyOn(customers, 'pollCustomer');
const signIn = jest.fn<Promise<void>, [Customer]>();
const onDone = jest.fn();
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  [poll, signIn, onDone].forEach((mock) => mock.mockReset());
  // `welcome` sets `preventRestart` to true, so it goes back to false here; otherwise the first
  // test's last check could pass on a leftover value.
  Object.assign(questionStore, { customerMaybe: customer, preventRestart: false });
  appStore.signInCustomer = signIn;
});
afterEach(() => jest.useRealTimers());

// The polls start at 1, 2, 3 and 4 s. The first gets a conflict, and the second answers at 4.5 s
// and stops the timer, so there is no fifth. The answers due at 5.5 and 6.5 s find the round over
// and are dropped.
test('signs the customer in once, however many answers come at last', async () => {
  poll.mockResolvedValueOnce(notYet);
  poll.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(found), 2500)));
  const { result } = renderHook(() => useCustomerCreation(onDone));
  await pass(10);
  expect(result.current.hasFailed).toBe(false);
  expect([signIn, onDone].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(poll).toHaveBeenCalledTimes(4);
  expect(questionStore.preventRestart).toBe(true);
});

// Round one fails on the network error and round two on the rejected sign-in. Each waits 5 s yet
// adds one poll, which shows that a failure stops the timer. The third round succeeds.
test('begins again after a poll or the sign-in itself has failed', async () => {
  poll.mockResolvedValueOnce({ success: false, error: ErrorCode.NETWORK }).mockResolvedValue(found);
  signIn.mockRejectedValueOnce(new Error('The phone cannot write.'));
  const { result } = renderHook(() => useCustomerCreation(onDone));
  for (const asked of [1, 2]) {
    await pass(5);
    expect(result.current.hasFailed).toBe(true);
    expect(poll).toHaveBeenCalledTimes(asked);
    act(() => result.current.retry());
    expect(result.current.hasFailed).toBe(false);
  }
  await pass(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

// The poll starts at 1 s and would answer at 1.5 s, but the unmount comes in between, so the
// customer found is ignored.
test('does nothing for somebody who has left', async () => {
  poll.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(found), 500)));
  const { unmount } = renderHook(() => useCustomerCreation(onDone));
  await pass(1);
  unmount();
  await pass(5);
  expect(signIn).not.toHaveBeenCalled();
});
