/*
 * Runs a real TransactionStore against a mocked reports service. Before each test the clock stands
 * still, a customer is in view, and a new store has loaded the same four rows, so a test begins
 * with a filled report and no filters chosen. The tests then change filters, category, period or
 * customer, and read the result from the store's computed lists or from the arguments that the
 * service was called with.
 */
import type { Customer } from '@core/backend/customer/customer';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import * as service from '@core/backend/reports/reportsService';
import type { Transaction, TransactionReport } from '@core/backend/reports/transactionReport';
import { ErrorCode } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import { TransactionStore } from './transactionStore';

jest.mock('@core/backend/reports/reportsService');
const { getTransactionReport, getTransactionToken } = jest.mocked(service);

const portfolio = (portfolioId: string, name: string) => ({
  portfolioId,
  portfolioNameForCustomer: name,
  portfolioNameForCustomerSv: `${name} (sv)`,
});
/**
 * The two languages sort and capitalise differently on purpose: 'koivu' is lower case and still
 * has to come before 'Tammi'.
 */
const oak = { securityId: 'OAK', securityNameFinnish: 'Tammi', securityNameSwedish: 'Ek' };
const birch = { securityId: 'BIRCH', securityNameFinnish: 'koivu', securityNameSwedish: 'Björk' };
const buy = { transactionTypeName: 'Osto', transactionTypeNameSwedish: 'Köp' };
const sale = { transactionTypeName: 'Myynti', transactionTypeNameSwedish: 'Försäljning' };

/**
 * Row 3 names OAK differently, yet the options show one 'Tammi', because options go by security
 * id. Row 4 has no portfolio and no Swedish type name, and is the one row with a reason.
 */
const rows = [
  { transactionId: 1, portfolio: portfolio('10', 'Varainhoito'), ...oak, ...buy },
  { transactionId: 2, portfolio: portfolio('10', 'Varainhoito'), ...birch, ...sale },
  { transactionId: 3, portfolio: portfolio('20', 'vakuutus'), ...oak, securityNameFinnish: 'T', ...sale },
  { transactionId: 4, ...birch, transactionTypeName: 'Osto', reason: 'Siirto', reasonSwedish: 'Girering' },
] as Transaction[];

/**
 * Called without rows, it gives a successful reply whose list is missing, not empty.
 */
const report = (transactions?: Transaction[]) => ({
  success: true,
  response: { transactions } as TransactionReport,
});
/**
 * No rows give an empty string.
 */
const ids = (store: TransactionStore) =>
  store.filteredTransactions.map(({ transactionId }) => transactionId).join(' ');
const labels = (options: readonly { label: string }[]) => options.map(({ label }) => label).join(' ');

const view = (customerId: number) => appStore.setCustomer({ customerId } as Customer);

let store: TransactionStore;

// The customer is set before the load, since a change of customer empties the store.
beforeEach(async () => {
  // Months count from zero, so this is 15 March 2025. The expected dates below are worked out from
  // it.
  jest.useFakeTimers({ now: new Date(2025, 2, 15, 12), doNotFake: ['setImmediate'] });
  view(1);
  appStore.currentLanguage = 'fi';
  appStore.reportingPortfolioList = [
    { id: '10', name: 'Oma', nameSv: 'Egen' },
    { id: '20', name: 'Piilossa', nameSv: 'Gömd', hideTransactions: true },
    { id: '30', name: 'Uusi', nameSv: 'Ny' },
  ] as ReportingPortfolio[];
  store = new TransactionStore();
  // The reset also drops one-time replies left over from an earlier test.
  getTransactionReport.mockReset().mockResolvedValue(report(rows));
  await store.fetchTransaction(1);
});

afterEach(() => jest.useRealTimers());

test('filters combine, and each leaves its own choice out of what it offers', () => {
  expect(ids(store)).toBe('1 2 3 4');
  // The customer's own name wins, and a hidden portfolio is offered where it has rows. Capitals come first.
  expect(labels(store.allPortfolios)).toBe('Oma Uusi vakuutus');
  expect(labels(store.allInstruments)).toBe('koivu Tammi');
  expect(store.allTransactionTypes).toEqual(['Myynti', 'Osto']);

  // The sorted options are Oma (10), Uusi (30) and vakuutus, so the second is a portfolio without
  // a single row.
  const [own, unused] = store.allPortfolios;
  store.addSelectedPortfolio(own);
  store.addSelectedInstrument(store.allInstruments[1]);
  expect(ids(store)).toBe('1');
  // Portfolio 10 and OAK leave row 1, a purchase. The instruments on the next line still list
  // both, as they ignore the instrument chosen.
  expect(store.allTransactionTypes).toEqual(['Osto']);
  expect(labels(store.allInstruments)).toBe('koivu Tammi');

  store.addSelectedTransactionType('Osto');
  expect(labels(store.allInstruments)).toBe('Tammi');
  // Removal goes by the value; the label plays no part.
  store.removeSelectedInstrument({ label: '', value: 'OAK' });
  store.removeSelectedPortfolio(own);
  // Also the row that has the type's name in one language alone.
  expect(ids(store)).toBe('1 4');
  appStore.currentLanguage = 'sv';
  expect(ids(store)).toBe('1 4');
  expect(labels(store.allPortfolios)).toBe('Egen Ny vakuutus (sv)');

  store.addSelectedPortfolio(unused);
  expect(ids(store)).toBe('');
});

test('cash events are narrowed by portfolio and reason alone', () => {
  store.addSelectedInstrument({ label: 'Tammi', value: 'OAK' });
  store.addSelectedReason('Girering');
  // The reason is ignored outside the cash category, so OAK alone decides. In the cash category it
  // is the other way round, and the Swedish reason finds row 4 while the language is Finnish.
  expect(ids(store)).toBe('1 3');
  store.setCategory('Cash');
  expect(store.allReasons).toEqual(['Siirto']);
  expect(ids(store)).toBe('4');
});

// Periods end yesterday, 14 March, except for the last calendar year. CUSTOM without dates of its
// own keeps the past year that the store started with.
test.each([
  ['PAST_MONTH', '2025-02-15', '2025-03-14', 'filter.month'],
  ['PAST_YEAR', '2024-03-15', '2025-03-14', 'filter.year'],
  ['LAST_YEAR', '2024-01-01', '2024-12-31', 'app.calculator.year:2024'],
  ['YEAR_TO_DATE', '2025-01-01', '2025-03-14', 'filter.start-of-year'],
  ['FROM_BEGINNING', '2007-01-01', '2025-03-14', 'filter.from-start'],
  ['SIX_MONTHS', '2024-09-15', '2025-03-14', '15.09.2024 - 14.03.2025'],
  ['CUSTOM', '2024-03-15', '2025-03-14', 'filter.year'],
])('%s asks for %s to %s', async (range, start, end, title) => {
  store.setDateRange(range);
  expect(store.dateRangeTitle).toBe(title);
  await store.fetchTransaction(1);
  expect(getTransactionReport).toHaveBeenLastCalledWith(1, 'Paid', start, end);
});

test('a period of free dates is called by them', () => {
  store.setCustomDateRange(new Date(2024, 1, 1), new Date(2025, 0, 31));
  expect(store.dateRangeTitle).toBe('01.02.2024 - 31.01.2025');
});

test('open orders reach up to today', async () => {
  store.setCategory('Open');
  await store.fetchTransaction(1);
  // The empty end date stands for no upper limit, while the start still follows the period.
  expect(getTransactionReport).toHaveBeenLastCalledWith(1, 'Open', '2024-03-15', '');
});

test('only the newest load writes, and a failed one leaves no rows', async () => {
  let failFirst: (result: object) => void = () => undefined;
  // This promise stays open until failFirst is called, which lets the second load overtake the
  // first.
  getTransactionReport.mockReturnValueOnce(new Promise((resolve) => (failFirst = resolve as never)));
  const first = store.fetchTransaction(1);
  // The rows loaded before the test are gone as soon as a load begins, not when it ends.
  expect([store.loadingTransactions, ids(store)]).toEqual([true, '']);

  await store.fetchTransaction(1);
  // The failure arrives after the newer load has written its rows. It must neither clear them nor
  // be reported, so the first call still resolves to true.
  failFirst({ success: false, error: ErrorCode.UNEXPECTED });
  expect(await first).toBe(true);
  expect([store.loadingTransactions, ids(store)]).toEqual([false, '1 2 3 4']);

  getTransactionReport.mockResolvedValueOnce({ success: false, error: ErrorCode.NETWORK });
  expect(await store.fetchTransaction(1)).toBe(false);
  expect([store.loadingTransactions, store.transactionReport]).toEqual([false, undefined]);

  getTransactionReport.mockResolvedValueOnce(report());
  expect(await store.fetchTransaction(1)).toBe(true);
  expect(ids(store)).toBe('');
});

test('everything but the category goes with the customer, replies on their way too', async () => {
  getTransactionToken.mockResolvedValue({ success: true, response: 'token' });
  await store.fetchToken(1);
  expect(store.token).toBe('token');
  store.setCategory('Open');
  store.addSelectedPortfolio({ label: 'Oma', value: '10' });
  store.selectedTransaction = rows[0];
  // Both requests are under way when the customer changes, so their replies belong to customer 1
  // and must not be written for customer 2.
  const late = [store.fetchTransaction(1), store.fetchToken(1)];
  view(2);
  await Promise.all(late);

  expect(store).toMatchObject({
    transactionCategory: 'Open',
    transactionReport: undefined,
    selectedTransaction: undefined,
    selectedPortfolios: [],
    token: '',
    loadingTransactions: false,
    loadingToken: false,
  });
});
