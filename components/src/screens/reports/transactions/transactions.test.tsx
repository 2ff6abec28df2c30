/*
 * Renders the list and detail screens with the shared transactionStore and a mocked reports
 * service. A test sets the reply first, then draws the list at a given width and waits for the
 * load, and after that presses texts or changes the store as a customer would. The expected texts
 * are the Finnish ones, which is why the real translations are imported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WidthProvider } from '@components/kit/layout';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import type { Customer } from '@core/backend/customer/customer';
import * as service from '@core/backend/reports/reportsService';
import type { Transaction } from '@core/backend/reports/transactionReport';
import '@core/language/translation';
import { openInAppBrowser } from '@core/platform/inAppBrowser';
import { appStore } from '@core/stores/appStore';
import { TransactionDetailScreen } from './TransactionDetailScreen';
import { TransactionsScreen } from './TransactionsScreen';
import { transactionStore } from './transactionStore';

jest.mock('@core/backend/reports/reportsService');
jest.mock('@core/platform/inAppBrowser');
const { getTransactionReport, getTransactionToken } = jest.mocked(service);

/**
 * A purchase without fees and with a document, so that both the missing fee line and the PDF link
 * can be tested.
 */
const paid = {
  transactionSource: 'Paid',
  transactionTypeName: 'Osto',
  transactionTypeNameSwedish: 'Köp',
  securityId: 'OAK',
  securityNameFinnish: 'Tammi',
  securityNameSwedish: 'Ek',
  transactionDate: '2026-03-05',
  paymentDate: '2026-03-07',
  amount: 100,
  price: { reportCurrency: { value: 12.5 } },
  value: 1250,
  fees: 0,
  totalValue: 1250,
  isDocumentAvailable: true,
} as Transaction;

/**
 * Holds for every later load too, until another reply is set.
 */
const answer = (transactions: Transaction[]) =>
  getTransactionReport.mockResolvedValue({
    success: true,
    response: { startDate: '', endDate: '', transactions },
  });

/**
 * The empty act lets the mocked replies settle, so the rows are drawn when it returns.
 */
const show = async (width: number) => {
  render(
    <WidthProvider value={width}>
      <TransactionsScreen />
    </WidthProvider>,
  );
  await act(async () => undefined);
};
beforeEach(() => {
  appStore.setCustomer({ customerId: 1 } as Customer);
  // The store is shared between tests and its category survives a change of customer, so it is set
  // back here.
  transactionStore.setCategory('Paid');
  getTransactionToken.mockResolvedValue({ success: true, response: 'token' });
});

test('shows twenty rows, twenty more on demand, and twenty again after a choice', async () => {
  const other = { ...paid, securityId: 'FIR', securityNameFinnish: 'Kuusi', securityNameSwedish: 'Gran' };
  // 43 rows of OAK and one of FIR make 44.
  answer([...Array(43).fill(paid), other]);
  await show(360);
  expect(screen.getByText('Näytetään 20/44')).toBeTruthy();

  fireEvent.press(screen.getByText('Lataa lisää'));
  expect(await screen.findByText('Näytetään 40/44')).toBeTruthy();
  // Choosing OAK leaves 43 rows, and the list goes back from 40 to its first twenty. The type
  // 'Myynti' then matches none, as the rows are all 'Osto'.
  act(() => transactionStore.addSelectedInstrument({ label: 'Tammi', value: 'OAK' }));
  expect(screen.getByText('Näytetään 20/43')).toBeTruthy();
  act(() => transactionStore.addSelectedTransactionType('Myynti'));
  expect(screen.getByText('Näytetään 0/0')).toBeTruthy();
  expect(screen.getByText('Ei tapahtumia')).toBeTruthy();
});

// The layout changes between 1000 and 1001. The narrow one joins payment date and type in one
// text; the wide one has a column for each value and shows zero fees as 0,00 €.
test.each([
  // Without fees there is no line of them on a phone, but a box in a wide window.
  [1000, ['07.03.2026 | Osto', 'Tammi', 'Netto'], 'Kulut'],
  [1001, ['A-hinta', '5.3.2026', '12,50 €', '0,00 €', 'PDF'], '07.03.2026 | Osto'],
])('a window %i wide shows %j and no %s', async (width, shown, missing) => {
  answer([paid]);
  await show(width);
  shown.forEach((text) => expect(screen.getAllByText(text).length).toBeGreaterThan(0));
  expect(screen.queryByText(missing)).toBeNull();
});

test('a pressed row opens its detail, which leaves with its customer', async () => {
  answer([paid]);
  await show(360);
  fireEvent.press(screen.getByText('Tammi'));

  // The list may have been open for longer than its token holds.
  getTransactionToken.mockResolvedValue({ success: true, response: 'newer' });
  jest.mocked(openInAppBrowser).mockResolvedValue('opened');
  const dispatch = jest.fn();
  // The key of this state is what the screen must name as the target when it leaves.
  const navigation = {
    dispatch,
    getState: () => ({ key: 'reports' }),
  } as unknown as StackScreenProps['navigation'];
  render(<TransactionDetailScreen navigation={navigation} route={{}} />);
  await act(async () => undefined);
  // Twice, since the value and the total are equal when there are no fees.
  expect(screen.getAllByText('1 250 €')).toHaveLength(2);
  expect(screen.getByText('0 €')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('PDF-RAPORTTI'));
  // Proves that the detail screen fetched a token of its own instead of using the one from the
  // list.
  expect(openInAppBrowser).toHaveBeenCalledWith(expect.stringContaining('token=newer&'), expect.anything());

  // The store drops the selected row together with the report, so the name disappears from both
  // rendered screens.
  await act(async () => appStore.setCustomer({ customerId: 2 } as Customer));
  expect(screen.queryByText('Tammi')).toBeNull();
  expect(dispatch).toHaveBeenCalledWith({ type: 'POP_TO_TOP', target: 'reports' });
});

// In the second case the request succeeds, but the null row makes drawing throw. Both must end in
// the same message with a retry.
test.each([
  ['a failed load', { success: false, error: 'NETWORK' }],
  ['a reply that cannot be drawn', { success: true, response: { transactions: [null] } }],
])('%s is told as a failure, and can be tried again', async (_name, reply) => {
  // Keeps the expected errors out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  getTransactionReport.mockResolvedValue(reply as Awaited<ReturnType<typeof getTransactionReport>>);
  await show(360);
  // Set before the press, because the retry loads at once.
  answer([paid]);
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  expect(await screen.findByText('Tammi')).toBeTruthy();
});
