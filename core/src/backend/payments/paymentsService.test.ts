/*
 * Checks the address at which a bank payment starts, and how the payments service turns failed or
 * incomplete replies into results. The address depends on the store and a build flag, which the
 * table sets for each row. The other test goes through the real API code, with the answers to its
 * requests supplied by catchRequests.
 */
import * as buildFlags from '@core/config/buildFlags';
import { catchRequests } from '@core/http/catchRequests';
import { appStore } from '@core/stores/appStore';
import { getPaymentMeta, getPaymentStatus, paymentUrl, setWithdrawal } from './paymentsService';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

// Also puts back the build flag changed with replaceProperty. The fields assigned to appStore are
// not restored by this.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['digi', false, ''],
  ['digi', true, '&isDebug=true'],
  ['fund', false, '&smsConfirmationId=order-7'],
  ['fund', true, '&isDebug=true&smsConfirmationId=order-7'],
])('the payment of a %s flow starts at the back end', (investmentMode, isLocal, ending) => {
  // The confirmation id is set in the "digi" rows too, which shows that only a fund payment adds
  // it to the address.
  Object.assign(appStore, { investmentMode, newInvestment: 12.5, smsConfirmationId: 'order-7' });
  jest.replaceProperty(buildFlags, 'isLocal', isLocal);
  const address = paymentUrl('op_new', 125849);
  // Cutting at "/Payments" keeps the check independent of the back end's host.
  expect(address.slice(address.indexOf('/Payments'))).toBe(
    `/Payments/125849/InitPayment/op_new?amount=12.5&clientType=Mobile${ending}`,
  );
});

test('a failed request is no payment, no transfer data and no withdrawal', async () => {
  // Each call of catchRequests sets the answer for the requests that follow it.
  catchRequests(() => ({ status: 500 }));
  expect(await getPaymentStatus(1, 'r1')).toBe(false);
  await expect(getPaymentMeta(100, false)).rejects.toThrow('UNEXPECTED');
  // This request succeeds, but without an account number the data can't be used, so the service
  // still rejects.
  catchRequests(() => ({ body: { reference: '12 58491', accountNumber: null } }));
  await expect(getPaymentMeta(100, false)).rejects.toThrow();
  catchRequests(() => ({ status: 500 }));
  const withdrawal = { amount: 50, sellEverything: false, whytoRedeem: '' };
  expect(await setWithdrawal(withdrawal)).toEqual({ success: false, error: 'UNEXPECTED' });
  catchRequests(() => ({ body: { smsConfirmationId: '' } }));
  expect(await setWithdrawal(withdrawal)).toEqual({ success: false, error: 'CONFLICT' });
  catchRequests(() => ({ body: { smsConfirmationId: 'w1' } }));
  expect(await setWithdrawal(withdrawal)).toEqual({ success: true, response: { smsConfirmationId: 'w1' } });
});
