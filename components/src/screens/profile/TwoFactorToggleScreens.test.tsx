import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import type { Customer } from '@core/backend/customer/customer';
import '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { TwoFactorToggleStartScreen } from './TwoFactorToggleScreens';

test.each([
  ['+358000000001', 'Jatka', 'TwoFactorToggle'],
  ['', 'Vaihda puhelinnumero', 'ProfileChangePhone'],
])('with the phone number %j the button reads %s', async (phone, title, route) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  appStore.setCustomer({ customerId: 1, phone } as Customer);
  render(<TwoFactorToggleStartScreen navigation={{} as StackScreenProps['navigation']} route={{}} />);
  fireEvent.press(screen.getByText(title));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(route));
});
