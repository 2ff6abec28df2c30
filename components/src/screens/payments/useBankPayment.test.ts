/*
 * Plays the bank and the back end around the hook, on fake timers. Each test opens a bank, calls
 * the captured return handler and moves the clock, then looks at the hook's flags and at the calls
 * made. The step callbacks and mocks are shared by the tests and cleared before each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getPaymentStatus } from '@core/backend/payments/paymentsService';
import { type BankReturn, endBankVisit, visitBank } from '@core/bank/bankVisit';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { useBankPayment } from './useBankPayment';

jest.mock('@core/backend/payments/paymentsService');
jest.mock('@core/bank/bankVisit', () => ({ visitBank: jest.fn(), endBankVisit: jest.fn() }));

const steps = { onPaid: jest.fn(), onSuccess: jest.fn() };
const fetchOrders = jest.fn();
const status = jest.mocked(getPaymentStatus);
let returnToApp: (values: BankReturn) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps queued answers; without this reset, an unused answer
  // would reach the next test.
  status.mockReset();
  // The orders fail to load in these tests, so a paid outcome also shows that such a failure does
  // no harm to it.
  fetchOrders.mockRejectedValue(new Error('offline'));
  appStore.fetchOrders = fetchOrders;
  // Keeps the hook's return handler, by which a test can come back from the bank when and as often
  // as it likes.
  jest.mocked(visitBank).mockImplementation(async (_flow, _address, onReturn) => {
    returnToApp = (values) => onReturn(values);
  });
});
afterEach(() => jest.useRealTimers());

async function atTheBank() {
  const hook = renderHook(() => useBankPayment(steps));
  await act(() => hook.result.current.openBank('nordea'));
  return hook;
}
/**
 * The async form lets promises settle between timers, which a loop of questions and pauses needs
 * to move on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const NO = false;
// Each refusal is followed by a pause of 2000 ms: a yes to the third question comes after 4000 ms,
// and five refusals end after 10,000.
test.each<[query: BankReturn, answers: boolean[], waitedMs: number, outcome: 'paid' | 'interrupted']>([
  [{ paymentResult: 'true', requestId: '7' }, [], 0, 'paid'],
  [{ paymentResult: 'false', requestId: '7' }, [true], 0, 'paid'],
  [{ requestId: '7' }, [NO, NO, true], 4000, 'paid'],
  [{ requestId: '7' }, [NO, NO, NO, NO, NO], 10_000, 'interrupted'],
  [{ paymentResult: 'false' }, [], 0, 'interrupted'],
  [{}, [], 0, 'interrupted'],
])('a return with %j, answered %j, ends after %d ms as %s', async (query, answers, waitedMs, outcome) => {
  answers.forEach((answer) => status.mockResolvedValueOnce(answer));
  const { result } = await atTheBank();
  act(() => returnToApp(query));
  if (waitedMs > 0) {
    await pass(waitedMs - 1);
    expect(result.current.isWaiting).toBe(true);
  }
  await pass(1);
  const isPaid = outcome === 'paid';
  expect(result.current).toMatchObject({ isWaiting: false, wasInterrupted: !isPaid });
  // No answers in a row means that no question may be asked: the bank has already said 'true', or
  // there is no request id to ask about.
  expect(status).toHaveBeenCalledTimes(answers.length);
  expect(steps.onSuccess).toHaveBeenCalledTimes(isPaid ? 1 : 0);
  expect(fetchOrders).toHaveBeenCalledTimes(isPaid ? 1 : 0);
});

test('a payment counts once, however often the bank returns', async () => {
  status.mockResolvedValue(true);
  await atTheBank();
  // The second return finishes the payment at once, while the first still waits for its answer and
  // then finds it paid.
  act(() => {
    returnToApp({ requestId: '7' });
    returnToApp({ paymentResult: 'true' });
  });
  await pass(0);
  expect(steps.onPaid).toHaveBeenCalledTimes(1);
});

test('whoever has left the step is told all the same', async () => {
  status.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const { unmount } = await atTheBank();
  act(() => returnToApp({ requestId: '7' }));
  unmount();
  // Unmounting ends the visit once by itself; that call is cleared so that only later ones count.
  jest.mocked(endBankVisit).mockClear();
  await pass(2000);
  expect(steps.onPaid).toHaveBeenCalledTimes(1);
  // By then the customer may be at the bank for another payment.
  expect(endBankVisit).not.toHaveBeenCalled();
});

test('a sign-out ends the questions about a payment', async () => {
  status.mockResolvedValue(false);
  await atTheBank();
  act(() => returnToApp({ requestId: '7' }));
  await pass(0);
  // The first question has been answered by now and the loop is in its pause, so the remaining
  // four are dropped.
  userStore.endSession();
  await pass(10_000);
  expect(status).toHaveBeenCalledTimes(1);
  expect(steps.onPaid).not.toHaveBeenCalled();
});
