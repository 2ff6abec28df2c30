/*
 * Tests the checks at the start, on leaving and on returning, with caught requests and a clock set
 * by hand. The stores are shared between the tests, so those about sessions first set the values
 * they depend on, while the rows on updates build on each other.
 */
import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { configStore } from '@core/config/configStore';
import { catchRequests } from '@core/http/catchRequests';
import { onAppStateChange } from '@core/platform/appState';
import { removeLoggedIn, setLoggedIn } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { checkForUpdate, onBackground, onForeground, onStart } from './appChecks';
import { useAppState } from './useAppState';

jest.mock('@core/platform/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: jest.fn(),
}));
jest.mock('@core/platform/installedVersion', () => ({ installedVersion: '1.60.5' }));

const QUARTER_OF_AN_HOUR = 900_000;
const portfolio = {} as Portfolio;

// Date stands at 0 until setSystemTime moves it. The three named functions stay real: the tests
// wait with setImmediate for pending promises and would hang on a faked one.
beforeEach(() => jest.useFakeTimers({ now: 0, doNotFake: ['queueMicrotask', 'setImmediate', 'setTimeout'] }));
afterEach(() => jest.useRealTimers());

// The session survives 900,000 ms and ends at 900,001. Without a loaded portfolio or the marker,
// even twice the time ends nothing.
test.each([
  ['a quarter of an hour', QUARTER_OF_AN_HOUR, setLoggedIn, portfolio, true],
  ['a moment longer', QUARTER_OF_AN_HOUR + 1, setLoggedIn, portfolio, false],
  ['longer, with nothing loaded', 2 * QUARTER_OF_AN_HOUR, setLoggedIn, undefined, true],
  ['longer, with nobody signed in', 2 * QUARTER_OF_AN_HOUR, removeLoggedIn, portfolio, true],
])('in the background for %s', async (_, duration, mark, portfolioInternal, staysSignedIn) => {
  const requests = catchRequests();
  await mark();
  runInAction(() => Object.assign(appStore, { portfolioInternal, runInBackground: undefined }));
  userStore.setLoggedIn(true);
  renderHook(() => useAppState({ onBackground, onForeground }));
  // Plays the phone by calling the listener registered last.
  const turn = (state: string) => act(() => jest.mocked(onAppStateChange).mock.lastCall![0](state));

  turn('inactive');
  // The phone may suspend the app here, before the marker is read.
  jest.setSystemTime(duration);
  // The clock already stands at the full duration. Were the time of leaving taken here and not at
  // 'inactive', the second row would measure 0 and stay signed in.
  turn('background');
  await new Promise(setImmediate);
  turn('active');
  await new Promise(setImmediate);
  // One for maintenance and one for the version, whether or not the session ended.
  expect(requests).toHaveLength(2);
  expect(userStore.loggedIn).toBe(staysSignedIn);
});

test('the money is out of sight before any answer has come', async () => {
  // Replaced with each request, so that it answers the latest one.
  let answer = () => undefined as void;
  catchRequests(() => new Promise((resolve) => (answer = () => resolve({}))));
  await setLoggedIn();
  runInAction(() => Object.assign(appStore, { portfolioInternal: portfolio, runInBackground: new Date(0) }));
  userStore.setLoggedIn(true);
  jest.setSystemTime(2 * QUARTER_OF_AN_HOUR);
  const checks = onForeground();
  await new Promise(setImmediate);
  expect(userStore.loggedIn).toBe(false);
  // This ends the maintenance check. The wait lets the version request go out and replace answer,
  // and the second call ends that one.
  answer();
  await new Promise(setImmediate);
  answer();
  await checks;
});

const newer = { currentVersion: '1.61.0', requiredVersion: '1.60.5' };
const optional = { storeUpdate: true, storeUpdateForce: false };

// The order counts: the failure and the empty reply expect the first row's flags, which a failed
// check leaves as they were.
test.each([
  ['an optional update', { body: newer }, optional],
  ['a failure', { status: 500 }, optional],
  ['a reply without versions', { body: {} }, optional],
  [
    'a forced update',
    { body: { ...newer, requiredVersion: '1.61.0' } },
    { storeUpdate: true, storeUpdateForce: true },
  ],
  [
    'no update',
    { body: { currentVersion: '1.60.5', requiredVersion: '1.0.0' } },
    { storeUpdate: false, storeUpdateForce: false },
  ],
])('after %s', async (_, answer, expected) => {
  catchRequests(() => answer);
  await checkForUpdate();
  expect(appStore).toMatchObject(expected);
});

test('a build for testing leaves production', async () => {
  configStore.environment = 'Prod';
  // Waits for the saved configuration only, not for the two checks that it starts.
  await onStart();
  expect(configStore.environment).toBe('Test');
});
