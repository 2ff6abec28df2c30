import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { renderStep } from '@components/screens/app/renderStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { authentication } from '@core/backend/authentication/authenticationService';
import type { Customer } from '@core/backend/customer/customer';
import '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { TwoFactorToggleStartScreen, TwoFactorToggleVerificationScreen } from './TwoFactorToggleScreens';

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

const Verification = () => (
  <TwoFactorToggleVerificationScreen
    navigation={useScreenNavigation<StackScreenProps['navigation']>()}
    route={{}}
  />
);

test('a code that is accepted late says nothing of whoever has signed in since', async () => {
  const response = { smsConfirmationId: 'id' };
  jest.spyOn(authentication, 'setTwoFactorAuth').mockResolvedValue({ success: true, response } as never);
  jest.spyOn(authentication, 'sendVerificationSms').mockResolvedValue({ success: true });
  jest.spyOn(authentication, 'checkVerificationCode').mockImplementation(async () => {
    userStore.endSession();
    return { success: true };
  });
  appStore.setCustomer({ customerId: 1, phone: '+358000000001' } as Customer);
  renderStep(<Verification />);
  const code = await screen.findByLabelText(/varmistuskoodi/);
  await act(async () => fireEvent.changeText(code, '1234'));
  expect(appStore.twoFactorEnabled).toBe(false);
});
