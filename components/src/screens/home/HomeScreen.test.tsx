/*
 * Checks the home screen while its portfolio is loading and after the load has failed, and the
 * notice about a first investment. The store is connected to fake services, so a test decides
 * which loads fail. The notice is rendered alone, with its navigate function replaced by a mock.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Customer } from '@core/backend/customer/customer';
import '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { HomeScreen } from './HomeScreen';
import { NotificationBox } from './NotificationBox';

beforeEach(() => appStore.setCustomer({ customerId: 1, customerAuthorizations: [] } as unknown as Customer));

test('waits for the portfolio, and offers to load it again once that has failed', async () => {
  const load = jest.fn().mockRejectedValue(new Error('no connection'));
  appStore.connect({
    getCustomerPortfolio: load,
    getYieldHistory: load,
    getReportingPortfolioList: async () => [],
  } as unknown as AppStoreServices);
  render(<HomeScreen />);
  expect(screen.queryByText('Yritä uudelleen')).toBeNull();

  // The service rejects, yet loadPortfolio itself must not, or the test would end here.
  await act(() => appStore.loadPortfolio());
  // Another load that succeeds is no reason to take the retry away.
  await act(() => appStore.loadReportingPortfolios());
  // Forgets the calls so far but keeps the rejection, so the call expected below can only come
  // from the press. Its argument 1 is the customer id set before the test.
  load.mockClear();
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  await waitFor(() => expect(load).toHaveBeenCalledWith(1));
});

// The notice counts up to 1000 euros: at 600 it names the missing 400 and a press leads on once.
// At 1000 nothing is missing and a press leads nowhere.
test.each([
  [600, /Sinulta puuttuu vielä 400 €/, 1],
  [1000, /Sijoituksesi on vastaanotettu/, 0],
])('a first investment of %i euros', (investment, text, timesLedOn) => {
  const navigate = jest.fn();
  render(<NotificationBox investment={investment} isWide={false} navigate={navigate} />);
  fireEvent.press(screen.getByText(text), { nativeEvent: {} });
  expect(navigate).toHaveBeenCalledTimes(timesLedOn);
});
