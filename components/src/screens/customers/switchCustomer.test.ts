/*
 * Counts the alerts that switchCustomer raises while the app store is connected to a fake
 * getCustomer.
 */
import type { AppStoreServices } from '@core/backend/appStoreServices';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import { showAlert } from '@core/platform/alert';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { switchCustomer } from './switchCustomer';

jest.mock('@core/platform/alert');

// The counts are per test and would otherwise add up over the rows of the table.
beforeEach(() => jest.mocked(showAlert).mockClear());

const [company, child] = ['2', '3'].map((id) => ({ id, name: `Customer ${id}` }));

test.each([
  ['cannot be read', undefined, true, 1],
  ['is in view already', TestCustomer, true, 0],
  ['goes with the session', undefined, false, 0],
])('a customer who %s', async (_, customer, staysSignedIn, alerts) => {
  appStore.setCustomer(TestCustomer);
  userStore.setLoggedIn(true);
  // The session ends during the fetch, not before it: in the third row the fake signs out and then
  // returns no customer, which must pass without an alert.
  appStore.connect({
    async getCustomer() {
      userStore.setLoggedIn(staysSignedIn);
      return customer;
    },
  } as unknown as AppStoreServices);
  await switchCustomer(company);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test('only the last choice is told of', async () => {
  userStore.setLoggedIn(true);
  appStore.connect({ getCustomer: async () => undefined } as unknown as AppStoreServices);
  // Both fetches come back empty, but the second choice has overtaken the first, so one alert is
  // due instead of two.
  await Promise.all([switchCustomer(company), switchCustomer(child)]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
