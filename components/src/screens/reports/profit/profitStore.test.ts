/*
 * Runs ProfitStore against a mocked service: which period it asks for, how it orders and filters
 * the rows, and what an empty or failed reply leaves behind. Before each test a fresh store loads
 * three lots and two income rows, so a test starts from a finished load. The customer lives in the
 * shared appStore and is set before the store is built.
 */
import type { Customer } from '@core/backend/customer/customer';
import type { CapitalGainItem, ProfitItem, ProfitReport } from '@core/backend/reports/profitReport';
import * as service from '@core/backend/reports/reportsService';
import { appStore } from '@core/stores/appStore';
import { ProfitStore } from './profitStore';

jest.mock('@core/backend/reports/reportsService');
const { getProfitReport } = jest.mocked(service);

const lot = (id: number, transactionDate: string, purchaseDate: string, securityId = 'OAK') =>
  ({
    id,
    transactionDate,
    purchaseDate,
    securityId,
    securityNameFinnish: securityId,
    securityNameSwedish: securityId,
    transactionTypeName: id === 3 ? 'Lunastus' : 'Myynti',
  }) as CapitalGainItem;
const income = (id: number, paymentDate: string) =>
  ({ id, transactionDate: '2024-05-01', paymentDate, transactionTypeName: 'Osinko' }) as ProfitItem;

/**
 * Queues a reply for one call, so a further load needs an answer of its own.
 */
const answer = (response: Partial<ProfitReport>) =>
  getProfitReport.mockResolvedValueOnce({ success: true, response: response as ProfitReport });
const ids = (store: ProfitStore) => store.filteredProfitItems.map(({ id }) => id);

let store: ProfitStore;

beforeEach(async () => {
  // Months count from 0, so today is 15 March 2025 and the previous calendar year is 2024.
  jest.useFakeTimers({ now: new Date(2025, 2, 15), doNotFake: ['setImmediate'] });
  appStore.setCustomer({ customerId: 1 } as Customer);
  store = new ProfitStore();
  // The load reads the range when it is called, so the range must be set by then.
  store.initializeDateRange();
  answer({
    capitalGainItems: [
      lot(1, '2024-03-01', '2020-01-01'),
      lot(2, '2024-03-01', '2021-01-01', 'BIRCH'),
      lot(3, '2024-08-01T00:00:00', '2019-01-01'),
    ],
    profitItems: [income(4, '2024-05-03'), income(5, '2024-05-04')],
  });
  await store.fetchProfitReport(1);
});

afterEach(() => jest.useRealTimers());

test('asks for the previous calendar year and lists the newest first', () => {
  expect(getProfitReport).toHaveBeenLastCalledWith(1, '2024-01-01', '2024-12-31');
  // Lots 1 and 2 were sold on the same day; 2 was bought later and so comes first.
  expect(ids(store)).toEqual([3, 2, 1]);
  store.profitCategory = 'Profit';
  expect(ids(store)).toEqual([5, 4]);
});

test('selections outlive a change of list, but not a load', async () => {
  expect(store.allTransactionTypes).toEqual(['Lunastus', 'Myynti']);
  store.addSelectedInstrument(store.allInstruments[0]);
  // Choosing BIRCH leaves lot 2 and its type, yet both instruments stay on offer, as a choice does
  // not narrow its own options.
  expect([ids(store), store.allTransactionTypes, store.allInstruments.length]).toEqual([[2], ['Myynti'], 2]);
  store.profitCategory = 'Profit';
  // The income rows have no securityId, so none matches the chosen instrument.
  expect(ids(store)).toEqual([]);

  answer({});
  await store.fetchProfitReport(1);
  expect(store).toMatchObject({ selectedInstruments: [], profitItems: [], fetchingError: false });
});

test('a failure is told until the next load starts, and goes with its customer', async () => {
  // Without "Once" the failure holds for both loads of this test.
  getProfitReport.mockResolvedValue({ success: false, error: new Error('down') });
  await store.fetchProfitReport(1);
  expect([store.fetchingError, store.loadingProfitReport, ids(store)]).toEqual([true, false, []]);

  const late = store.fetchProfitReport(1);
  // Checked before the await, since the flag is cleared as the load starts.
  expect(store.fetchingError).toBe(false);
  // The customer changes while the load is under way, so its failure must not show for the next
  // one.
  appStore.setCustomer({ customerId: 2 } as Customer);
  await late;
  expect([store.fetchingError, store.loadingProfitReport]).toEqual([false, false]);
});
