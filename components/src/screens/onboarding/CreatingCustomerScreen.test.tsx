/*
 * Checks that the back arrow leaves the waiting screen as long as polling has brought no customer
 * record, and does nothing once it has.
 */
import { act } from '@testing-library/react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import type { Customer } from '@core/backend/customer/customer';
import { customers } from '@core/backend/customer/customerService';
import '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { CreatingCustomerScreen } from './CreatingCustomerScreen';

const customer = { customerId: 7, customerAuthorizations: [] } as unknown as Customer;

// Signing in never settles here, which holds the screen in the state under test: the customer
// exists, but the next route has not been opened.
beforeEach(() => {
  jest.useFakeTimers();
  questionStore.customerMaybe = customer;
  appStore.signInCustomer = () => new Promise(() => {});
});
afterEach(() => jest.useRealTimers());

// Both answers count as successful; only the record differs. Without one, going back removes
// 'Step' and leaves 'First'.
test.each([
  ['leads back', undefined, ['First']],
  ['leads back no more', customer, ['First', 'Step']],
])('the arrow %s (record: %j)', async (_, response, expected) => {
  jest.spyOn(customers, 'pollCustomer').mockResolvedValue({ success: true, response });
  renderStep(<CreatingCustomerScreen navigation={{} as StackScreenProps['navigation']} route={{}} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(expected);
});
