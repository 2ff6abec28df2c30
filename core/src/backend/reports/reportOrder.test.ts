/*
 * Checks the way of a report package through the two conversions: `toEditModel` makes the edit
 * model of what was received, and `toReportOrder` makes the body that is saved. The orders are
 * built from shared members, and a test states only what differs. Ready-made packages are chosen
 * through `reportOrderStore` and not through the order, so the store is cleared after each test; a
 * name left there would replace the selected reports in the next one.
 */
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { type ReportOrder, type ReportPackage, reportSubscriptionsDefault, toEditModel } from './reportOrder';
import type { ReportType } from './reportOrderOptions';
import { toReportOrder } from './reportOrderRequest';

/**
 * The delivery is quarterly here. A case that changes only `deliveryDay` to 0 therefore stays
 * quarterly and does not become "LastDayOfMonth".
 */
const members = {
  customerId: '1',
  targetCustomerId: '1',
  delivery: 'EveryThreeMonths',
  deliveryDay: 1,
  deliveryMonth: null,
  message: '',
  addDelay: false,
  format: 'Pdf',
  level: 'Aggregated',
};
const receivers = [
  { email: 'a@kovra.example', token: 'x' },
  { email: 'b@kovra.example', token: '' },
];

/**
 * `changes` are spread last and win. Without them only the purchase lots are selected, so a single
 * subscription goes out.
 */
const edited = (changes: Partial<ReportOrder>): ReportOrder => ({
  ...members,
  receivers,
  selectedReports: ['Purchaselot'],
  subscriptions: reportSubscriptionsDefault(),
  ...changes,
});

const withLotPeriod = (timePeriod: string) =>
  reportSubscriptionsDefault().map((row) =>
    row.reportType === 'Purchaselot' ? { ...row, timePeriod } : row,
  );

afterEach(() => (reportOrderStore.reportPackage = undefined));

test('what is received goes back as it came, and the model stays whole', () => {
  // Two of the seven reports, in the order of the default rows: index 1 is the purchase lots,
  // index 2 the transactions.
  const received: ReportPackage = {
    ...members,
    id: 7,
    delivery: 'LastDayOfMonth',
    deliveryDay: null,
    receivers,
    subscriptions: [
      { ...reportSubscriptionsDefault()[1], timePeriod: 'SpecificDay', timePeriodDay: '15' },
      { ...reportSubscriptionsDefault()[2], level: 'ByPortfolio' },
    ],
  };
  const model = toEditModel(received);
  expect(model).toMatchObject({
    delivery: 'Monthly',
    deliveryDay: 0,
    selectedReports: ['Purchaselot', 'Transactions'],
  });
  // The five reports that were not received are filled in from the default rows.
  expect(model.subscriptions).toHaveLength(7);
  expect(model.subscriptions[1].timePeriod).toBe('15');

  // Copied before the conversion, so that a write into the model would show in the last
  // comparison.
  const before = structuredClone(model);
  expect(toReportOrder(model)).toEqual({
    ...received,
    selectedReports: model.selectedReports,
    receivers: ['a@kovra.example', 'b@kovra.example'],
  });
  expect(model).toEqual(before);
});

test('a package without reports and recipients keeps its place in the list', () => {
  // The types allow no null for these lists, hence the cast.
  const received = { ...members, receivers: null, subscriptions: null } as never;
  expect(toEditModel(received)).toMatchObject({ receivers: [], selectedReports: [] });
});

test.each([
  ['a day', withLotPeriod('3'), true, { timePeriod: 'SpecificDay', timePeriodDay: '3' }],
  ['the latest', withLotPeriod('Latest'), false, { timePeriod: 'Latest' }],
  ['the latest, with a delay', withLotPeriod('Latest'), true, { timePeriod: 'LastDayOfMonth' }],
])('purchase lots of %s', (_, subscriptions, addDelay, expected) => {
  const [row] = toReportOrder(edited({ subscriptions, addDelay })).subscriptions;
  expect(row).toMatchObject(expected);
  // The default row of the purchase lots has no `timePeriodDay`. `toMatchObject` accepts extra
  // members, so their absence needs a check of its own.
  expect('timePeriodDay' in row).toBe('timePeriodDay' in expected);
});

test('a day chosen before does not go out with another period', () => {
  const model = toEditModel({
    ...members,
    receivers,
    subscriptions: [{ ...reportSubscriptionsDefault()[1], timePeriod: 'SpecificDay', timePeriodDay: '15' }],
  });
  // Only the period changes, as in a form; the row still carries the day "15" from before.
  model.subscriptions[1].timePeriod = 'Latest';
  expect(toReportOrder(model).subscriptions[0]).toMatchObject({ timePeriod: 'Latest', timePeriodDay: null });
});

type Periods = [summary: string, lots: string, events: string];

test.each<[string, Partial<ReportOrder>, Periods]>([
  ['weekly', { delivery: 'Weekly' }, ['BeginningOfTheYear', 'Latest', 'FromPreviousToNext']],
  ['monthly', { delivery: 'Monthly' }, ['PreviousMonth', 'LastDayOfMonth', 'PreviousMonth']],
  [
    'at month ends',
    { delivery: 'Monthly', deliveryDay: 0 },
    ['PreviousMonth', 'LastDayOfMonth', 'PreviousMonth'],
  ],
  ['quarterly', { deliveryDay: 0 }, ['BeginningOfTheYear', 'Latest', 'BeginningOfTheYear']],
  [
    'half-yearly with a delay',
    { delivery: 'EverySixMonths', addDelay: true },
    ['BeginningOfTheYearToLastMonthEnd', 'LastDayOfMonth', 'BeginningOfTheYearToLastMonthEnd'],
  ],
  ['yearly', { delivery: 'YearlySpecificDay' }, ['PreviousYear', 'Latest', 'PreviousYear']],
])('the ready-made packages, delivered %s', (_, changes, [summary, lots, events]) => {
  const periodsOf = (order: ReportOrder) =>
    toReportOrder(order).subscriptions.map(({ reportType, timePeriod }): [ReportType, string] => [
      reportType,
      timePeriod,
    ]);

  // The order selects the purchase lots alone, yet two rows come out: the name in the store
  // outranks the selection.
  reportOrderStore.reportPackage = 'Rovevo';
  expect(periodsOf(edited(changes))).toEqual([
    ['ProfitSummary', summary],
    ['Purchaselot', lots],
  ]);

  reportOrderStore.reportPackage = 'Bookkeeper';
  expect(periodsOf(edited(changes))).toEqual([
    ['Purchaselot', lots],
    ['Transactions', events],
    ['OpenTransactions', 'PreviousTwoMonths'],
    ['CashAccountStatements', events],
  ]);
  // The chosen format reaches the first two rows only; the other two stay "Pdf".
  expect(
    toReportOrder(edited({ ...changes, format: 'Csv' })).subscriptions.map(({ format }) => format),
  ).toEqual(['Csv', 'Csv', 'Pdf', 'Pdf']);
});
