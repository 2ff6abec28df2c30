/*
 * Runs the real sign-in screen in a small navigation stack, with the phone's biometrics and the
 * back end's answers replaced by mocks. Fake timers drive each test: an action is fired, then
 * settle moves the clock on so that promises, effects and navigation can finish. The helpers sign
 * in, answer questions and come back to the form, while the tests check the current route, the
 * form's contents and the stored markers. The stores are shared module state, so a test may start
 * with what an earlier one left in them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authentication } from '@core/backend/authentication/authenticationService';
import type { Customer } from '@core/backend/customer/customer';
import type { Credentials } from '@core/backend/authentication/login';
import '@core/language/translation';
import { wait } from '@core/helpers/wait';
import { navigationRef, NavigationService } from '@core/navigation/navigationService';
import * as biometrics from '@core/platform/biometrics';
import { keyValueStorage } from '@core/platform/keyValueStorage';
import { getLocalAuthentication, setLocalAuthentication } from '@core/storage/markers';
import { setCredentials } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { SignInScreen } from './SignInScreen';

jest.mock('@core/platform/biometrics');
// The web version of the storage takes the place of the native one, which setCredentials and the
// screen then share.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

const phone = jest.mocked(biometrics);
const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Moves the fake clock by one second inside act, so that state changes are rendered before the
 * next expectation.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function open() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="SignIn" component={SignInScreen} />
        <Stack.Screen name="App" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await settle();
}

/**
 * Settles twice, which makes 2000 ms in all. The tests with slow fingerprint sign-ins count on
 * that number.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
  await settle();
}

async function signIn() {
  fireEvent.changeText(screen.getByLabelText('Sähköposti'), 'aino@kovra.example');
  fireEvent.changeText(screen.getByLabelText('Salasana'), 'kovra-2026');
  await press('Kirjaudu');
}

const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * An empty password field proves that the earlier form, with what was typed in it, has been
 * replaced.
 */
async function comeBack() {
  act(() => NavigationService.navigate('SignIn'));
  await settle();
  expect(screen.getByLabelText('Salasana').props.value).toBe('');
}

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStorage.clear();
  appStore.setCustomer({ customerId: 1 } as Customer);
  phone.localAuthenticationPossible.mockResolvedValue(true);
  phone.hasFaceId.mockResolvedValue(false);
  jest.spyOn(authentication, 'sendAuthenticationHint').mockResolvedValue();
  // Sets the login flag as a successful sign-in would, because navigateToApp sends anybody who is
  // not logged in back to the form.
  jest.spyOn(authentication, 'signIn').mockImplementation(async () => {
    userStore.setLoggedIn(true);
    return { success: true };
  });
});
afterEach(() => jest.useRealTimers());

// The cancelled prompt after "Kyllä" leaves the question unanswered, so the second sign-in asks
// again. "Ei" settles it, and the third goes straight to the app.
test('asks after each password sign-in whether to set up fingerprints, until that is answered', async () => {
  phone.authenticateLocal.mockResolvedValue({ success: false, error: 'user_cancel' });
  await open();
  for (const answer of ['Kyllä', 'Ei']) {
    await signIn();
    expect(route()).toBe('SignIn');
    await press(answer);
    expect(route()).toBe('App');
    await comeBack();
  }
  await signIn();
  expect(route()).toBe('App');
});

test('a session that ends while the question is open leaves a new form', async () => {
  await open();
  await signIn();
  // Ends the session while the question waits. Declining then runs navigateToApp, which finds
  // nobody logged in and resets to the sign-in screen.
  userStore.refuseSession(userStore.session);
  await press('Ei');
  expect(screen.getByLabelText('Salasana').props).toMatchObject({ value: '', editable: true });
});

test('a sign-in that was left, slow or at its code, keeps nobody else from signing in', async () => {
  // The first sign-in never finishes; the second falls back to the implementation from beforeEach
  // and succeeds.
  jest.mocked(authentication.signIn).mockReturnValueOnce(new Promise(() => {}));
  await setLocalAuthentication();
  await open();
  await signIn();
  // Stands for a sign-in left at its code. Were the flag still set at the second sign-in,
  // signInRoute would choose the two-factor route and not the app.
  appStore.isTwoFactor = true;
  act(() => NavigationService.navigate('App'));
  await comeBack();
  await signIn();
  expect(route()).toBe('App');
});

test('does not ask where fingerprints were switched on in the settings', async () => {
  await open();
  // Switched on after the screen has opened, so a marker read only at mount would be out of date
  // and the question would appear.
  await setLocalAuthentication();
  await signIn();
  expect(route()).toBe('App');
  await comeBack();
  expect(screen.getByText('Kirjaudu sormenjäljellä')).toBeOnTheScreen();
});

test('offers the user name that holds now, after a change and a sign-out by itself', async () => {
  await setLocalAuthentication();
  await open();
  await signIn();
  await setCredentials({ email: 'uusi@kovra.example', password: 'kovra-2026' } as Credentials);
  await comeBack();
  expect(screen.getByLabelText('Sähköposti').props.value).toBe('uusi@kovra.example');
});

test('a fingerprint that leads nowhere gives way to the password', async () => {
  await setLocalAuthentication();
  phone.authenticateLocal.mockResolvedValue({ success: true });
  // Fails after 2000 ms: press covers that time, and the extra settle leaves room for the marker
  // to be removed and the form to return.
  jest.spyOn(authentication, 'doLocalAuthentication').mockImplementation(async () => {
    await wait(2000);
    return { success: false };
  });
  await open();
  await press('Kirjaudu sormenjäljellä');
  await settle();
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  expect(screen.queryByText('Kirjaudu sormenjäljellä')).toBeNull();
  expect(await getLocalAuthentication()).toBe(false);
});

test('going back from a fingerprint sign-in does not switch it off', async () => {
  userStore.endSession();
  await setLocalAuthentication();
  phone.authenticateLocal.mockResolvedValue({ success: true });
  // Takes 3000 ms while press advances 2000, so the reset to the app falls within the sign-in. The
  // two settles after it reach 4000 ms, when the failure has been handled and the marker must
  // still be there.
  jest.spyOn(authentication, 'doLocalAuthentication').mockImplementation(async () => {
    const isCurrent = userStore.watchSession();
    await wait(3000);
    return { success: isCurrent() };
  });
  await open();
  await press('Kirjaudu sormenjäljellä');
  act(() => NavigationService.reset(0, 'App'));
  await settle();
  await settle();
  expect(await getLocalAuthentication()).toBe(true);
});
