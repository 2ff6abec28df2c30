/*
 * Checks which configuration follows from a release channel together with a saved environment, and
 * that a missing setting is named in the error. Channel and settings are taken in when modules
 * load, so each case resets the module registry and requires the modules afresh.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

const requiredSettings = [
  'API_URL',
  'APP_URL',
  'APP_STATUS_URL',
  'APP_STATUS_KEY',
  'APP_STORE_PAGE',
  'PLAY_STORE_PAGE',
  'SITE_URL',
  'CUSTOMER_SERVICE_PHONE',
  'CUSTOMER_SERVICE_EMAIL',
  'CUSTOMER_SERVICE_MESSAGE_URL',
];

async function configOf(releaseChannel: string | null, environment: string) {
  await AsyncStorage.setItem('configStore', JSON.stringify({ environment }));
  jest.resetModules();
  jest.doMock('@core/platform/releaseChannel', () => ({ releaseChannel }));
  const { configStoreLoaded } = jest.requireActual<typeof import('./configStore')>('./configStore');
  // Before this the store may still hold its default, 'Test', whatever was saved.
  await configStoreLoaded;
  return jest.requireActual<typeof import('./config')>('./config').getConfig();
}

// Also puts back the setting that an earlier test has deleted.
beforeEach(() => requiredSettings.forEach((name) => (process.env[`EXPO_PUBLIC_${name}`] = 'set')));

// 'preprod' contains 'prod', so it counts as production and the saved 'Test' is ignored. On
// 'staging' the saved value decides: 'Prod' gives the production settings, 'Mock' the mock API.
test.each([
  ['prod-2', 'Mock', { environment: 'production', testMode: false, useMockAPI: false, useDevTupas: false }],
  ['preprod', 'Test', { environment: 'production', testMode: false, useMockAPI: false, adminGroup: '' }],
  [
    'staging',
    'Prod',
    { environment: 'staging', testMode: false, useMockAPI: false, adminGroup: 'pm-user-dev' },
  ],
  ['staging', 'Mock', { environment: 'staging', testMode: true, useMockAPI: true, useDevTupas: true }],
  [null, 'Other', { environment: 'development', testMode: true, useMockAPI: false, useDevTupas: false }],
])('channel %p with %p saved', async (channel, saved, expected) => {
  expect(await configOf(channel, saved)).toMatchObject(expected);
});

test('a build for customers names the setting that it lacks', async () => {
  delete process.env.EXPO_PUBLIC_APP_STATUS_KEY;
  await expect(configOf('prod', 'Test')).rejects.toThrow('EXPO_PUBLIC_APP_STATUS_KEY');
});

test("a phone's release build without updates is no local run, and names a missing setting", () => {
  const globals = globalThis as { __DEV__?: boolean };
  globals.__DEV__ = false;
  jest.resetModules();
  // A mock set by configOf survives resetModules, and would hide the real channel logic that is
  // tested here.
  jest.unmock('@core/platform/releaseChannel');
  jest.doMock('expo-updates', () => ({ channel: null }));
  const load = () => jest.requireActual<typeof import('../settings')>('../settings').settings;

  expect(load().apiUrl).toBe('set');
  expect(jest.requireActual<typeof import('./buildFlags')>('./buildFlags')).toMatchObject({
    isLocal: false,
    isProd: false,
  });
  // Without a second reset the settings module would come from the cache and not miss the deleted
  // variable.
  jest.resetModules();
  delete process.env.EXPO_PUBLIC_API_URL;
  expect(load).toThrow('EXPO_PUBLIC_API_URL');
  globals.__DEV__ = true;
});
