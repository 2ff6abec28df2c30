/*
 * Tests the order, tax and transaction boxes against a mocked reports service, with the real
 * translations and stores. Each test sets the service's reply, renders a box at a given width
 * through show, and looks for the Finnish or Swedish text on the screen. The stores are shared by
 * all tests, so the language is set back after each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { WidthProvider } from '@components/kit/layout';
import type { ProfitReport } from '@core/backend/reports/profitReport';
import * as service from '@core/backend/reports/reportsService';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { Colors } from '@core/constants/Colors';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { ReportOrderBox } from './ReportOrderBox';
import { ReportTaxBox } from './ReportTaxBox';
import { ReportTransactionBox } from './ReportTransactionBox';

jest.mock('@core/backend/reports/reportsService');
const { getProfitReport, getReportOrders, getTransactionReport } = jest.mocked(service);

/**
 * The name has to begin with mock, or Jest would not let the hoisted factory below refer to it.
 * The state is worked out at each call, so a test can change stepsAbove between renders.
 */
const mockStack = { stepsAbove: 0, getState: () => ({ index: mockStack.stepsAbove }) };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The same object is returned each time. A fresh one per render would change the dependencies of
  // the effect in ReportOrderBox and run it again.
  useNavigation: () => mockStack,
}));

/**
 * The default width is a narrow one, where the buttons stand below the content.
 */
const show = async (Box: ComponentType, width = 360) => {
  render(
    <WidthProvider value={width}>
      <Box />
    </WidthProvider>,
  );
  // Lets the mocked reply arrive and the box draw again before the test looks at it.
  await act(async () => undefined);
};

const period = { startDate: '2024-01-01', endDate: '2024-03-09' };

const event = {
  transactionDate: '2024-03-05',
  transactionTypeName: 'Osto',
  transactionTypeNameSwedish: 'Köp',
  securityNameFinnish: 'Tammi',
  securityNameSwedish: 'Ek',
  reason: 'Talletus',
  reasonSwedish: 'Insättning',
  amount: 1500,
  portfolio: { portfolioNameForCustomer: 'Salkku', portfolioNameForCustomerSv: 'Portfölj' },
};
/**
 * Five events, one more than the box shows. The last repeats the second, so if it were drawn, the
 * search for its label would find two and fail. Gift stands for a source without wording of its
 * own.
 */
const events = ['Open', 'Paid', 'Cash', 'Gift', 'Paid'].map(
  (transactionSource) => ({ ...event, transactionSource }) as Transaction,
);

afterEach(() => act(() => appStore.setLanguage('fi')));

test.each([
  ['fi', ['Osto (Avoin): Tammi', 'Osto: Tammi', 'Talletus: 1\u00a0500\u00a0€', 'Salkku']],
  ['sv', ['Köp (Avoin): Ek', 'Köp: Ek', 'Insättning: 1\u00a0500\u00a0€', 'Portfölj']],
])('names the first four events in the language "%s"', async (language, labels) => {
  getTransactionReport.mockResolvedValue({ success: true, response: { ...period, transactions: events } });
  appStore.setLanguage(language);
  await show(ReportTransactionBox);
  expect(screen.getByText(/ 1.1.2024-9.3.2024$/)).toBeTruthy();
  expect(screen.getAllByText('05.03.2024')).toHaveLength(4);
  labels.forEach((label) => expect(screen.getByText(label)).toBeTruthy());
});

// The missing reason and the missing security name must leave neither a colon nor an empty part
// behind.
test('says of an event only what the back end tells', async () => {
  const transactions = [
    { ...event, transactionSource: 'Cash', reason: null },
    { ...event, transactionSource: 'Paid', securityNameFinnish: null },
  ] as unknown as Transaction[];
  getTransactionReport.mockResolvedValue({ success: true, response: { ...period, transactions } });
  await show(ReportTransactionBox);
  expect(screen.getByText('1\u00a0500\u00a0€')).toBeTruthy();
  expect(screen.getByText('Osto')).toBeTruthy();
});

test('a reply without events counts as none', async () => {
  getTransactionReport.mockResolvedValue({ success: true, response: period as never });
  await show(ReportTransactionBox);
  expect(screen.getByText('Ei tapahtumia')).toBeTruthy();
});

test('colours profits by their sign, and leaves out returns of capital where there are none', async () => {
  // One amount of each sign, and a gain too small to survive rounding to two decimals.
  const profits = { ...period, capitalGain: -1234.5, interest: 0, dividends: 0.001, capitalDistributions: 0 };
  getProfitReport.mockResolvedValue({ success: true, response: profits as ProfitReport });
  await show(ReportTaxBox);
  expect(screen.getByText('-1\u00a0234,50\u00a0€')).toHaveStyle({ color: Colors.error });
  // Both amounts read as zero, so they are told apart by their order: interest comes before
  // dividends.
  const [none, little] = screen.getAllByText('0,00 €');
  expect(none).toHaveStyle({ color: Colors.text });
  expect(little).toHaveStyle({ color: Colors.textPrimary });
  expect(screen.queryByText(/^Pääomarahastojen/)).toBeNull();
});

test('a failed load can be tried again, and wide boxes have their button in the header', async () => {
  // Fails one call only. The retry then falls back on the reply that the test above gave the mock.
  getProfitReport.mockResolvedValueOnce({ success: false });
  await show(ReportTaxBox, 1001);
  fireEvent.press(screen.getByLabelText('Yritä uudelleen'));
  // A timer of zero lets the promises of the second load settle before the box is looked at.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(screen.getByLabelText('Näytä lisää')).toBeTruthy();
  // In the header the button is found by its label but not by a visible text, which tells it from
  // the button below the content.
  expect(screen.queryByText('Näytä lisää')).toBeNull();
});

test('a reload of the dashboard leaves the package of an order under way', async () => {
  getReportOrders.mockResolvedValue({ success: true, response: [] });
  reportOrderStore.reportPackage = 'Rovevo';
  // Two steps lie above the box, so the package must stay while the orders are loaded all the
  // same.
  mockStack.stepsAbove = 2;
  await show(ReportOrderBox);
  expect(reportOrderStore).toMatchObject({ reportPackage: 'Rovevo', orders: [] });
  // With no steps above, mounting the box clears the package.
  mockStack.stepsAbove = 0;
  await show(ReportOrderBox);
  expect(reportOrderStore.reportPackage).toBeUndefined();
});
