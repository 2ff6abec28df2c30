/*
 * Checks which prompts, toasts and callbacks follow one another when a face or fingerprint is
 * asked for. The component's callbacks and the mocked toast write to one shared log, so a single
 * comparison covers both what happened and in which order. The table runs each series of prompt
 * results twice, first through the set-up question and then through the sign-in button. The
 * remaining tests cover a refusal, a failing back end and the wording for faces and fingers.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authentication } from '@core/backend/authentication/authenticationService';
import '@core/language/translation';
import * as biometrics from '@core/platform/biometrics';
import { keyValueStorage } from '@core/platform/keyValueStorage';
import * as platformFlags from '@core/platform/platformFlags';
import * as toast from '@core/platform/toast';
import { getFirstSignInDone, getLocalAuthentication, setLocalAuthentication } from '@core/storage/markers';
import { UiLocalAuthentication } from './UiLocalAuthentication';

jest.mock('@core/platform/biometrics');
jest.mock('@core/platform/toast');

const phone = jest.mocked(biometrics);
const Stack = createNativeStackNavigator();

let log: string[];
/**
 * Looks up log when called, not when made, so entries land in the current array even after it has
 * been replaced.
 */
const note = (entry: string) => () => void log.push(entry);

async function show(isAsked = false) {
  // Made anew for each call of show, so that isAsked can differ between the two renders of one
  // test.
  const Screen = () => (
    <UiLocalAuthentication
      askForLocalAuthenticationSetUp={isAsked}
      navigateNext={note('next')}
      onAuthenticate={note('recognised')}
      setLoading={note('done')}
      onError={note('failed')}
    />
  );
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SignIn" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await settle();
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

// Clearing the storage removes the markers for set-up and refusal, which would otherwise carry
// over and silence the question.
beforeEach(async () => {
  jest.useFakeTimers();
  log = [];
  await keyValueStorage.clear();
  phone.localAuthenticationPossible.mockResolvedValue(true);
  phone.hasFaceId.mockResolvedValue(false);
  phone.cancelLocal.mockResolvedValue();
  jest.mocked(toast.showToast).mockImplementation((_, length) => void log.push(`${length} toast`));
  jest.spyOn(authentication, 'doLocalAuthentication').mockResolvedValue({ success: true });
});
// Restoring also undoes the replaced isAndroid property, so a test does not inherit the platform
// of the one before.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const signedIn = ['recognised', 'next', 'done'];
const movesOn = ['next', 'done'];
/**
 * At set-up on Android a failed prompt already moves on, yet another prompt may follow. With
 * timeout and then success the log reads short toast, next, done, recognised, next, done; at
 * sign-in the first next and done are missing. Three unavailable prompts give nine entries at
 * set-up there, but five on iOS, which moves on once after the last.
 */
const failsOnce = ['short toast', ...movesOn];

/** How the prompts end one after the other, and what the app does at sign-in and at set-up. */
test.each<[platform: string, prompts: string[], atSignIn: string[], atSetUp: string[]]>([
  ['ios', ['success'], signedIn, signedIn],
  ['ios', ['user_cancel'], [], movesOn],
  ['ios', ['lockout'], ['long toast'], ['long toast', ...movesOn]],
  ['ios', ['system_cancel', 'success'], ['short toast', ...signedIn], ['short toast', ...signedIn]],
  [
    'ios',
    ['unavailable', 'unavailable', 'unavailable'],
    ['short toast', 'short toast', 'short toast'],
    ['short toast', 'short toast', 'short toast', ...movesOn],
  ],
  ['android', ['success'], signedIn, signedIn],
  ['android', ['user_cancel'], [], movesOn],
  ['android', ['lockout'], ['long toast'], ['long toast', ...movesOn]],
  ['android', ['timeout', 'success'], ['short toast', ...signedIn], [...failsOnce, ...signedIn]],
  [
    'android',
    ['unavailable', 'unavailable', 'unavailable'],
    ['short toast', 'short toast', 'short toast'],
    [...failsOnce, ...failsOnce, ...failsOnce],
  ],
])('on %s, prompts that end with %p', async (platform, prompts, atSignIn, atSetUp) => {
  jest.replaceProperty(platformFlags, 'isAndroid', platform === 'android');
  const answerPrompts = () => {
    // The queued results are used up first; a prompt beyond them rejects and so shows up as a
    // failure. The reset also sets the call count to zero, so each half of the test counts its own
    // prompts.
    phone.authenticateLocal.mockReset().mockRejectedValue(new Error('One prompt too many'));
    prompts.forEach((error) =>
      phone.authenticateLocal.mockResolvedValueOnce({ success: error === 'success', error }),
    );
  };

  answerPrompts();
  await show(true);
  await press('Kyllä');
  expect(log).toEqual(atSetUp);
  expect(phone.authenticateLocal).toHaveBeenCalledTimes(prompts.length);
  // The first render has to go before the second, or the queries could find both.
  screen.unmount();

  log = [];
  answerPrompts();
  // Set by hand, because a set-up that was cancelled or failed leaves no marker, and the button
  // appears only with one.
  await setLocalAuthentication();
  await show();
  await press('Kirjaudu sormenjäljellä');
  expect(log).toEqual(atSignIn);
  expect(phone.authenticateLocal).toHaveBeenCalledTimes(prompts.length);
});

test('a refusal is remembered, and the sign-in goes on', async () => {
  await show(true);
  await press('Ei');
  expect(log).toEqual(movesOn);
  expect(await getFirstSignInDone()).toBe(true);
  expect(await getLocalAuthentication()).toBe(false);
  // Gives the question time to come back, so that its absence afterwards means something.
  await settle();
  expect(screen.queryByText(/Haluatko jatkossa/)).toBeNull();
});

test('a sign-in that fails after a passed check is reported', async () => {
  jest.mocked(authentication.doLocalAuthentication).mockResolvedValue({ success: false });
  phone.authenticateLocal.mockResolvedValue({ success: true });
  await setLocalAuthentication();
  await show();
  await press('Kirjaudu sormenjäljellä');
  // Neither next nor done follows: after a failure it is for onError to end the loading state, as
  // SignInScreen does.
  expect(log).toEqual(['recognised', 'failed']);
});

test('speaks of faces where the phone knows them, and is silent where it knows nobody', async () => {
  phone.hasFaceId.mockResolvedValue(true);
  await show(true);
  expect(screen.getByText('Haluatko jatkossa kirjautua kasvotunnistuksella?')).toBeOnTheScreen();
  screen.unmount();

  await setLocalAuthentication();
  await show();
  expect(screen.getByText('Kirjaudu kasvotunnistuksella')).toBeOnTheScreen();
  screen.unmount();

  // The marker is still set and the question is asked for, so this shows that a phone without the
  // ability hides both.
  phone.localAuthenticationPossible.mockResolvedValue(false);
  await show(true);
  expect(screen.queryByText(/tunnistuksella/)).toBeNull();
});
