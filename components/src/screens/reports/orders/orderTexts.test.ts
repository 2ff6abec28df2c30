/*
 * Checks how describeOrder words an order, against real Finnish texts instead of keys.
 */
import '@core/language/translation';
import { describeOrder } from './orderTexts';
import { reportOrderNew } from './reportOrderNew';

// The two ids are what reportOrderNew reads from the store.
jest.mock('@core/stores/appStore', () => ({ appStore: { customer: { customerId: 1 }, customerId: 2 } }));

test('an order is titled with its only report, or lists its reports in the order of the table', () => {
  const order = reportOrderNew();
  expect(describeOrder({ ...order, selectedReports: ['Transactions'] })).toMatchObject({
    title: 'Tapahtumaraportti',
    reports: '',
    frequency: '3 kk välein',
  });
  // Transactions is chosen first but listed second, because the REPORTS table sets the order.
  expect(
    describeOrder({ ...order, selectedReports: ['Transactions', 'ProfitSummary'], delivery: 'Never' }),
  ).toMatchObject({
    title: 'Raporttipaketti',
    reports: 'Tuottoraportti, Tapahtumaraportti',
    frequency: '',
  });
});
