/*
 * Runs the whole app in Jest, drawn without a phone, against one demo backend that beforeAll
 * connects and afterAll stops. Each test renders AppWithError, signs in through the Finnish labels
 * and judges what is then on screen. The tests share the backend, so its accounts, its rules for
 * misbehaving and its last SMS code carry over from one test to the next. Native modules are
 * replaced at the top, and the helpers wait patiently since replies arrive at their own pace.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { BackHandler, DeviceEventEmitter, Platform } from 'react-native';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { setLocalAuthentication } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';
import { checkForUpdate, onForeground } from '../src/appChecks';
import { AppWithError } from '../src/AppWithError';
// Compiled only once a screen opens, they would outlast the patience below.
import '../src/laterScreens';
import { wire } from '../src/wiring';
import { PASSWORD } from './accounts';
import { connectApp } from './connectApp';

// Jest lifts these calls above the imports, so the factories cannot use imported names and fetch
// what they need with requireActual.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Equal to the requiredVersion in offerUpdate and below its currentVersion, so the update there is
// offered but can be declined.
jest.mock('@core/platform/installedVersion', () => ({ installedVersion: '1.60.5' }));
// A plain string makes an empty native element of that name, and no page is loaded.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('./phoneModal'));
// The phone knows its owner's finger.
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  // Approves at once without a prompt, so a test that presses the finger sign-in goes straight on.
  authenticateAsync: async () => ({ success: true }),
  cancelAuthenticate: async () => undefined,
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  // The 1 is FINGERPRINT from above, and it goes with the finger wording that the tests look for
  // at sign-in.
  supportedAuthenticationTypesAsync: async () => [1],
}));

// The first screens of the signed-in part bring all their modules with them.
const PATIENCE = { timeout: 60_000 };

/**
 * Set in beforeAll; the tests reach the backend's rules and SMS codes through it.
 */
let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  // Replies come at any moment, also between the steps of a test.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  wire();
  demo = await connectApp();
});
afterAll(async () => {
  await demo.stop();
  // What was drawn but never shown would hold up the end of the run.
  clearTimers();
});

/**
 * Fails when two buttons share the name, which is why some tests take the last of getAllByRole
 * instead.
 */
const button = (name: string) => screen.findByRole('button', { name }, PATIENCE);
const press = async (name: string) => fireEvent.press(await button(name));
/**
 * With exact off, a part of the label is enough: 'Sinulle on lähetetty' finds a field whose label
 * goes on after those words.
 */
const enter = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label, { exact: false }, PATIENCE), text);

/**
 * Ends with the press and does not wait for the reply, so the caller has to wait for whatever it
 * expects next.
 */
async function signIn(email = 'aino@kovra.example') {
  await enter('Sähköposti', email);
  await enter('Salasana', PASSWORD);
  await press('Kirjaudu');
}

/**
 * Leaves the account with another password than the one signIn types. Tests that follow on the
 * same backend should sign in with another account, as the last one does.
 */
async function changePassword() {
  fireEvent.press(await screen.findByLabelText('Omat tiedot', {}, PATIENCE));
  await press('Vaihda salasana');
  await enter('Nykyinen salasana', PASSWORD);
  await enter('Uusi salasana', 'new-password');
  // The button that opened the form has the same name, so the last one in the tree is pressed. It
  // needs no wait, as the fields above were found already.
  fireEvent.press(screen.getAllByRole('button', { name: 'Vaihda salasana' }).at(-1)!);
}

/** A newer version comes out while a dialog is open. iOS then drops the offer at first. */
async function offerUpdate() {
  const body = { currentVersion: '1.61.0', requiredVersion: '1.60.5' };
  // Replaces the rules that stood before, and is meant for a single version check.
  demo.backend.misbehaviour.rules = [{ match: '/Version', body, times: 1 }];
  await act(checkForUpdate);
}

test('an hour away from the question after sign-in leaves neither it nor the password', async () => {
  render(<AppWithError />);
  await signIn();
  await button('Ei');
  // Moves the moment of leaving back by 3,600,000 ms, one hour, so that onForeground sees a long
  // absence without the test waiting for it.
  appStore.setRunInBackground(new Date(Date.now() - 3_600_000));
  await act(onForeground);
  await waitFor(() => expect(screen.getByLabelText('Salasana').props.value).toBe(''), PATIENCE);
  // Looks just once, which is enough because the wait above has already seen the empty password
  // field.
  expect(screen.queryByRole('button', { name: 'Ei' })).toBeNull();
}, 120_000);

// The browser tests see the browser's half of each platform module; these see the phone's.
test('leads from the start to sign-in, to the home tab and to the portfolio', async () => {
  render(<AppWithError />);
  await signIn();
  await button('Ei');
  await offerUpdate();
  await press('Ei');
  // The question from before the offer has been answered by now, so the store button shows that
  // the offer outlived that dialog.
  await button(Platform.OS === 'android' ? 'Play Store' : 'App Store');
  await press('Sulje');
  await screen.findByText('Vuosi päättyy vakaasti', {}, PATIENCE);

  // Android's back button closes the app here, and does not lead to the sign-in again.
  const close = jest.spyOn(BackHandler, 'exitApp').mockReturnValue();
  // This is the event React Native's BackHandler listens to on Android. On iOS it has no effect,
  // hence the count of 0 there.
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(close).toHaveBeenCalledTimes(Platform.OS === 'android' ? 1 : 0);

  fireEvent.press(screen.getByLabelText('Omistukset'));
  expect(await screen.findByText('Norrsken Industri Ab', {}, PATIENCE)).toBeOnTheScreen();
}, 120_000);

/** What the phone's own views of a kind are given. */
const givenTo = (view: string) => screen.UNSAFE_getAllByType(view as never).map(({ props }) => props);

// On Android no screen has a swipe of its own.
const testOnIos = Platform.OS === 'ios' ? test : test.skip;

testOnIos(
  'a swipe goes back within a tab, never out to the sign-in, and headers lie on no glass',
  async () => {
    // Set before the app is drawn. The test then waits for the tabs right after signIn, with no
    // 'Ei' to press in between.
    await setLocalAuthentication();
    render(<AppWithError />);
    await signIn();
    await screen.findByLabelText('Omistukset', {}, PATIENCE);
    act(() => NavigationService.navigate(ROUTE_CALCULATOR));

    // Keeps the part of screenId before the first hyphen, so 'Home-abc' counts as Home. The value
    // is false where the swipe is off, and otherwise the area in which it may start.
    const swipes = givenTo('RNSScreen')
      .filter(({ screenId }) => screenId)
      .map(({ screenId, gestureEnabled, gestureResponseDistance }) => [
        screenId.split('-')[0],
        gestureEnabled && gestureResponseDistance,
      ]);
    const fromEdge = { start: -1, end: 50, top: -1, bottom: -1 };
    // Compares the whole set, so a listed screen that is not drawn fails the test too.
    expect(Object.fromEntries(swipes)).toEqual({
      SignIn: false,
      App: false,
      Home: fromEdge,
      Calculator: fromEdge,
      Portfolio: fromEdge,
      Report: fromEdge,
      Profile: fromEdge,
    });

    // True for a header part that is not in the centre and keeps the shared background. A single
    // true fails the test.
    const onGlass = givenTo('RNSScreenStackHeaderSubview').map(
      ({ type, hidesSharedBackground }) => type !== 'center' && !hidesSharedBackground,
    );
    expect(onGlass).not.toContain(true);
  },
  120_000,
);

test('a finger still signs in after a change of password and of user name', async () => {
  await setLocalAuthentication();
  render(<AppWithError />);
  await signIn();
  await changePassword();
  await screen.findByText('Salasana vaihdettu', { exact: false }, PATIENCE);
  fireEvent.press(screen.getAllByRole('button', { name: 'Sulje' }).at(-1)!);

  await press('aino@kovra.example');
  await enter('Sähköposti', 'saarivirta@kovra.example');
  await press('Jatka');
  // lastCode is empty until the backend sends its first code. If an earlier test had one sent,
  // this wait would end at once with the old code.
  await waitFor(() => expect(demo.backend.smsCodes.lastCode).not.toBe(''), PATIENCE);
  await enter('Sinulle on lähetetty', demo.backend.smsCodes.lastCode);
  await screen.findByText('Kiitos, tunnus päivitetty!', {}, PATIENCE);
  fireEvent.press(screen.getAllByRole('button', { name: 'Sulje' }).at(-1)!);

  await press('Kirjaudu ulos');
  // No password is typed here, so getting in depends on what was stored for the finger after both
  // changes.
  fireEvent.press(await screen.findByText('Kirjaudu sormenjäljellä', { exact: false }, PATIENCE));
  expect(await screen.findByLabelText('Omistukset', {}, PATIENCE)).toBeOnTheScreen();
}, 120_000);

test('a password that is changed late leaves the finger to whoever has signed in since', async () => {
  await setLocalAuthentication();
  // The spy still calls the real method, and keeps the promise it returned for use further down.
  const change = jest.spyOn(authentication, 'changePasswordSimple');
  // Holds back the reply to the password change until letGo, so that another customer can sign in
  // meanwhile.
  demo.backend.misbehaviour.rules = [{ match: '/User/password/', held: true }];
  render(<AppWithError />);
  await signIn('kerttu@kovra.example');
  await changePassword();
  // Leaving the form before the call has begun would test nothing, as no change would be under
  // way.
  await waitFor(() => expect(change).toHaveBeenCalled(), PATIENCE);
  act(NavigationService.goBack);
  await press('Kirjaudu ulos');
  await signIn('uuno@kovra.example');
  await screen.findByLabelText('Omat tiedot', {}, PATIENCE);
  demo.backend.misbehaviour.letGo();
  // Waits for the first customer's change to finish in full, with the second one already signed
  // in.
  expect(await act(() => change.mock.results[0].value)).toMatchObject({ success: true });

  fireEvent.press(screen.getByLabelText('Omat tiedot'));
  await press('Kirjaudu ulos');
  expect(await screen.findByDisplayValue('uuno@kovra.example', {}, PATIENCE)).toBeOnTheScreen();
  fireEvent.press(await screen.findByText('Kirjaudu sormenjäljellä', { exact: false }, PATIENCE));
  await screen.findByLabelText('Omistukset', {}, PATIENCE);
  // Both customers would reach the same tabs, so only the name tells whose sign-in the finger
  // gave.
  expect(appStore.customer.fullName).toBe('Uuno Alkula');
}, 120_000);
