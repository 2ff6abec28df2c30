/*
 * Checks that an order takes its fund, sum and customer from the store.
 */
import { appStore } from '@core/stores/appStore';
import { buyOrder } from './buyOrder';

const customerId = 125849;
const common = { securityId: 'KOVEUR', orderType: 'BUY', amount: 12.5, customerId };

test.each([
  ['one-time', false, { ...common, isRecurring: false }],
  ['monthly', true, { ...common, isRecurring: true, recurringTransactionDay: 22 }],
])('a %s purchase sends what was chosen, and nothing else', (_, isRecurring, body) => {
  Object.assign(appStore, { fundId: 'KOVEUR', newInvestment: 12.5, paymentDay: 22 });
  appStore.activeCustomerMaybe = { customerId } as never;
  // Strict equality also fails on a key that is present but undefined, so a one-time order must
  // lack `recurringTransactionDay` altogether.
  expect(buyOrder(isRecurring)).toStrictEqual(body);
});
