/*
 * Renders whole portfolio screens against a mocked reports service and the real app store, and
 * checks what a person sees when loads fail, are retried or are overtaken. The shared setup puts
 * one customer and a portfolio with one share into the store, while the reports give no positions.
 * Tests that need the store to load for itself connect their own services. The store outlives a
 * test, so the setup writes customer and portfolio anew each time.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Customer } from '@core/backend/customer/customer';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import * as service from '@core/backend/reports/reportsService';
import { setLanguage } from '@core/language/language';
import { showAlert } from '@core/platform/alert';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { AssetClassDetailScreen } from './AssetClassDetailScreen';
import { PortfolioScreen } from './PortfolioScreen';
import { PurchaseLotsScreen } from './PurchaseLotsScreen';
import type { StackScreenProps } from '@components/screens/app/stackScreen';

jest.mock('@core/backend/reports/reportsService');
// Replaces the alert by a mock, so that the refresh test can count how often it is shown.
jest.mock('@core/platform/alert');
const reports = jest.mocked(service);

/**
 * The least of a navigation object that the screens are given here; `addListener` returns a
 * function because callers expect one for unsubscribing.
 */
const navigation = {
  setOptions: jest.fn(),
  addListener: jest.fn(() => jest.fn()),
  getState: () => ({ key: 'stack' }),
  dispatch: jest.fn(),
} as unknown as StackScreenProps['navigation'];

/**
 * Names differ by language only in Swedish, Saimaa against Saimen, which lets a test see the
 * switch.
 */
const share = {
  name: 'Saimaa',
  nameFi: 'Saimaa',
  nameSv: 'Saimen',
  ticker: 'SAIMAA',
  marketValue: 250.5,
  sharePercentage: 100,
} as AssetClassItem;

/**
 * The figures agree with each other: 250.5 less the purchase value of 200 is the class's change of
 * 50.5, and its one share makes up 100 percent.
 */
const portfolio = {
  marketValue: 250.5,
  purchaseValue: 200,
  marketValueChange: { oneMonth: 0, oneYear: 0, yearToDate: 0, total: 0 },
  assetClasses: [
    {
      id: 'A',
      name: 'shares',
      marketValue: 250.5,
      purchaseValue: 200,
      marketValueChange: 50.5,
      percentageOfTotal: 100,
      items: [share],
    },
  ],
};

beforeEach(() => {
  reports.getTransactionToken.mockResolvedValue({ success: true, response: 'token' });
  reports.getFilteredCombinedIndex.mockResolvedValue({});
  // Positions fail by default, so a worth or a name on the screen has to come from the portfolio
  // in the app store.
  reports.getFilteredPositions.mockRejectedValue(new Error('offline'));
  reports.getPurchaseLotsByTicker.mockResolvedValue({ success: true, response: [] });
  runInAction(() => {
    appStore.customerMaybe = { customerId: 1, customerAuthorizations: [] } as unknown as Customer;
    appStore.activeCustomerMaybe = appStore.customerMaybe;
    appStore.setPortfolio(portfolio);
  });
});
// The language is shared state: without this the Swedish of one test would reach the next, which
// looks for Finnish texts.
afterEach(() => act(() => setLanguage('fi')));

test('the portfolio shows its worth without the reports, and its names in both languages', async () => {
  render(<PortfolioScreen navigation={navigation} />);
  await act(async () => undefined);
  // Guards against a zero shown in place of the worth when the positions have failed.
  expect(screen.queryByText('0 €')).toBeNull();
  expect(screen.getByText('Saimaa')).toBeTruthy();
  act(() => setLanguage('sv'));
  expect(screen.getByText('Saimen')).toBeTruthy();
});

// The yield history is present but has no items, and the portfolio is missing and marked as
// failed. The retry has to be offered all the same.
test('a portfolio that did not come can be asked for again, whatever history is left', async () => {
  const yieldHistory = { beginDate: '', endDate: '', twrChange: {}, timeSerieItems: [] };
  appStore.connect({
    getCustomerPortfolio: async () => portfolio,
    getYieldHistory: async () => yieldHistory,
  } as unknown as AppStoreServices);
  runInAction(() => {
    appStore.setPortfolio(undefined);
    appStore.yieldHistory = yieldHistory;
    appStore.portfolioFailed = true;
  });
  // Only the first two index requests fail. Later ones get the empty index of the setup, so the
  // key figures can appear after the retry.
  reports.getFilteredCombinedIndex.mockRejectedValueOnce('NETWORK').mockRejectedValueOnce('NETWORK');
  render(<PortfolioScreen navigation={navigation} />);
  await act(async () => undefined);
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  expect(await screen.findByText('Saimaa')).toBeTruthy();
  expect(await screen.findByText('Tunnusluvut')).toBeTruthy();
});

// Overlaps two refreshes: the first hangs, the second fails and gives the one alert expected. When
// the first ends afterwards, the count must stay at one. A third that succeeds must not raise it
// either.
test('a refresh that fails says so, since the figures of before stay', async () => {
  userStore.setLoggedIn(true);
  // Fails by default; the `Once` reply below goes before it and serves the first refresh alone.
  const getCustomerPortfolio = jest.fn().mockRejectedValue(new Error('offline'));
  appStore.connect({
    getCustomerPortfolio,
    getYieldHistory: async () => ({ timeSerieItems: [] }),
    getReportingPortfolioList: async () => [],
  } as unknown as AppStoreServices);
  render(<PortfolioScreen navigation={navigation} />);
  const refresh = () => act(async () => void fireEvent.press(screen.getByText('Päivitä')));
  // Starts as an empty function so that it has a value before the promise's executor stores the
  // real resolver in it.
  let endFirst = () => {};
  getCustomerPortfolio.mockReturnValueOnce(new Promise<void>((resolve) => (endFirst = resolve)));
  await refresh();
  await act(() => appStore.refreshPortfolio());
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Saimaa')).toBeTruthy();
  // What nobody waits for any more says nothing.
  await act(async () => endFirst());
  expect(showAlert).toHaveBeenCalledTimes(1);

  getCustomerPortfolio.mockResolvedValue(portfolio);
  await refresh();
  // The three calls are the hanging, the failed and the successful one, so rendering the screen
  // has asked for no portfolio itself.
  await waitFor(() => expect(getCustomerPortfolio).toHaveBeenCalledTimes(3));
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a retry on the security screen repeats the load that failed, and no other', async () => {
  // Only the first token is empty, which counts as a failure; the retry gets 'token' from the
  // setup. The purchase lots succeed at once with an empty list.
  reports.getTransactionToken.mockResolvedValueOnce({ success: true, response: '' });
  render(<PurchaseLotsScreen navigation={navigation} route={{ params: { assetClassItem: share } }} />);
  await act(async () => undefined);
  // Forgets the calls of the first render but keeps the mocked reply, so the last line counts only
  // what the retry caused.
  reports.getPurchaseLotsByTicker.mockClear();
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  expect(await screen.findByText('Ostoerät')).toBeTruthy();
  expect(reports.getPurchaseLotsByTicker).not.toHaveBeenCalled();
});

test('a class screen gone back to with another class shows that one alone', () => {
  // Gets its own Finnish name and ticker, so that the two classes can be told apart on the screen.
  const bond = { ...share, nameFi: 'Valtio', ticker: 'VALTIO' };
  const [shares] = portfolio.assetClasses;
  runInAction(() =>
    appStore.setPortfolio({
      ...portfolio,
      assetClasses: [shares, { ...shares, id: 'B', name: 'interest', items: [bond] }],
    }),
  );
  const pageOf = (assetClass: string) => (
    <AssetClassDetailScreen navigation={navigation} route={{ params: { assetClass } }} />
  );
  const { rerender } = render(pageOf('shares'));
  expect(screen.getByText('Saimaa')).toBeTruthy();
  // Rendering again at the same place keeps the component mounted with its state, so what it
  // remembers of the first class must not show under the second.
  rerender(pageOf('interest'));
  expect(screen.getByText('Valtio')).toBeTruthy();
  expect(screen.queryByText('Saimaa')).toBeNull();
});

// Two refreshes in a row: one raises the class to 300, the next no longer has it. The second check
// proves that the last figures known stay, not those from when the screen opened.
test('a class screen follows a refresh, and keeps a class that has been sold meanwhile', () => {
  const [shares] = portfolio.assetClasses;
  const refresh = (assetClasses: typeof portfolio.assetClasses) =>
    act(() => appStore.setPortfolio({ ...portfolio, assetClasses }));
  render(<AssetClassDetailScreen navigation={navigation} route={{ params: { assetClass: 'shares' } }} />);
  refresh([{ ...shares, marketValue: 300 }]);
  // The amount is joined to the euro sign by a non-breaking space; an ordinary space would not
  // match.
  expect(screen.getByText('300\u00a0€')).toBeTruthy();
  refresh([]);
  expect(screen.getByText('300\u00a0€')).toBeTruthy();
});

// With no portfolio and a failed load the screen must still let the customer be changed.
test('a person who may act for others gets from figures that fail to another customer', async () => {
  const getCustomer = jest.fn().mockResolvedValue(undefined);
  appStore.connect({ getCustomer } as unknown as AppStoreServices);
  runInAction(() => {
    const customerAuthorizations = [
      { id: '1', name: 'Aino' },
      { id: '2', name: 'Veikko' },
    ];
    appStore.customerMaybe = { customerId: 1, customerName: 'Aino', customerAuthorizations } as never;
    appStore.activeCustomerMaybe = appStore.customerMaybe;
    appStore.setPortfolio(undefined);
    appStore.portfolioFailed = true;
  });
  render(<PortfolioScreen navigation={navigation} />);
  // Pressing the name of the current customer opens the choice of the others.
  fireEvent.press(screen.getByText('Aino'));
  await act(async () => void fireEvent.press(screen.getByText('Veikko')));
  // The authorization holds the id as the text '2', while the customer is asked for by the number
  // 2.
  expect(getCustomer).toHaveBeenCalledWith(2);
  // The other name leaves the screen once the choice has closed.
  await waitFor(() => expect(screen.queryByText('Veikko')).not.toBeOnTheScreen());
});
