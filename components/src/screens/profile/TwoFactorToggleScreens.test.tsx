/*
 * Checks the start and the confirmation screen of the second-factor switch, with the
 * authentication calls and, for the start screen, navigation replaced by spies. Each case puts the
 * phone number and the flag into appStore before it renders, because the screens take both from
 * there.
 */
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

// Only an empty number with the factor off leads to the phone form; the last row proves that
// switching off needs no number. The test title uses the first three values, so the expected route
// does not show in it.
test.each([
  ['+358000000001', false, 'Jatka', 'TwoFactorToggle'],
  ['', false, 'Vaihda puhelinnumero', 'ProfileChangePhone'],
  ['', true, 'Jatka', 'TwoFactorToggle'],
])('with the phone number %j and the second factor on (%p) the button reads %s', async (...row) => {
  const [phone, isOn, title, route] = row;
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  appStore.setCustomer({ customerId: 1, phone } as Customer);
  appStore.twoFactorEnabled = isOn;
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

describe('the confirmation', () => {
  const request = jest.spyOn(authentication, 'setTwoFactorAuth');
  const check = jest.spyOn(authentication, 'checkVerificationCode');

  // The id in this answer is what the screen hands on as its confirmation id, which lets the flow
  // get as far as asking for the code.
  beforeEach(() => {
    request.mockResolvedValue({ success: true, response: { smsConfirmationId: 'id' } } as never);
    jest.spyOn(authentication, 'sendVerificationSms').mockResolvedValue({ success: true });
    check.mockResolvedValue({ success: true });
  });

  // The flag has to be set before rendering, as the screen settles on its target value in the
  // first render. Typing the code is the last step, with no button to press, and the async act
  // lets the pending promises settle before the caller's expectations run.
  async function confirm(phone: string, isOn: boolean) {
    appStore.setCustomer({ customerId: 1, phone } as Customer);
    appStore.twoFactorEnabled = isOn;
    renderStep(<Verification />, 'TwoFactorToggleDone');
    const code = await screen.findByLabelText(/varmistuskoodi/);
    expect(screen.getByText(phone ? /numeroon \+358000000001\./ : /numeroosi\. Vahvista/)).toBeOnTheScreen();
    await act(async () => fireEvent.changeText(code, '1234'));
  }

  // Starting from true, the screen has to ask for false and store false.
  test('switches off without a number in the record, and names none', async () => {
    await confirm('', true);
    expect(request).toHaveBeenCalledWith(false);
    expect(appStore.twoFactorEnabled).toBe(false);
  });

  // The session ends while the code is being checked, before success is reported. The target here
  // is true, so a flag that is still false shows that the late success was not written.
  test('accepted late, it says nothing of whoever has signed in since', async () => {
    check.mockImplementation(async () => {
      userStore.endSession();
      return { success: true };
    });
    await confirm('+358000000001', false);
    expect(appStore.twoFactorEnabled).toBe(false);
  });
});
