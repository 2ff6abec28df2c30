/*
 * Checks that the native settings generated for iOS and Android say what the app needs: names,
 * versions, links, updates, permissions and orientation. Expo's command line generates them, the
 * production settings supply the expected values, and the rest is a run of assertions. The first
 * one that fails throws and ends the script with an error, so the closing message appears only if
 * all hold. It must be run from the project's root, as the settings file is found by a relative
 * path.
 */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { EXPO_CLI } from './expoCli';

/** What the phones will be told about the app, generated as for a store build. */
function generateManifests() {
  // 'introspect' evaluates the config plugins and prints the result, without writing native
  // projects.
  const command = [EXPO_CLI, 'config', '--type', 'introspect', '--json'];
  const output = execFileSync(process.execPath, command, { encoding: 'utf8' });
  // Skips anything printed before the JSON by starting at the first brace. If there is none,
  // `indexOf` gives -1, only the last character is left, and parsing fails.
  const { ios, android } = JSON.parse(output.slice(output.indexOf('{')))._internal.modResults;
  return {
    info: ios.infoPlist,
    updates: ios.expoPlist,
    splash: JSON.stringify(ios.splashScreenStoryboard),
    manifest: android.manifest.manifest,
    gradle: android.gradleProperties,
  };
}

const settings = parseEnv(readFileSync('.env.production.local', 'utf8'));
/**
 * The fallback applies only when the setting is absent; `??` keeps an empty one.
 */
const identifier = settings.APP_BUNDLE_IDENTIFIER ?? 'example.kovra.rovevo';
/**
 * The header that both platforms must send when asking for updates, compared with each below.
 */
const channel = { 'expo-channel-name': settings.APP_UPDATE_CHANNEL };
const { info, updates, splash, manifest, gradle } = generateManifests();
/**
 * An entry marked 'remove' tells the manifest merger to take a permission out, so it does not
 * count as requested. The others are cut to their last part: 'android.permission.CAMERA' becomes
 * 'CAMERA'.
 */
const permissions: string[] = manifest['uses-permission']
  .filter((entry: { $: Record<string, string> }) => entry.$['tools:node'] !== 'remove')
  .map((entry: { $: Record<string, string> }) => entry.$['android:name'].split('.').pop());
/**
 * Turns the list of name and value pairs into an object, without the common prefix:
 * 'expo.modules.updates.ENABLED' is read as `ENABLED`. Names without the prefix stay whole.
 */
const updateSettings = Object.fromEntries(
  manifest.application[0]['meta-data'].map(({ $ }: { $: Record<string, string> }) => [
    $['android:name'].replace('expo.modules.updates.', ''),
    $['android:value'],
  ]),
);
const activity = manifest.application[0].activity[0];
/**
 * Intent filters without `data`, such as the one for the launcher, add nothing to the list.
 */
const schemes = activity['intent-filter'].flatMap((filter: { data?: { $: Record<string, string> }[] }) =>
  (filter.data ?? []).map((data) => data.$['android:scheme']),
);

assert.equal(info.CFBundleDisplayName, 'Kovra Rovevo');
assert.equal(info.CFBundleShortVersionString, '1.60.5');
assert.equal(info.CFBundleVersion, '1.60.5');
assert.equal(info.ITSAppUsesNonExemptEncryption, false);
// The order counts here, as `deepEqual` compares the lists item by item.
assert.deepEqual(info.CFBundleURLTypes[0].CFBundleURLSchemes, ['vantrel', identifier]);
assert.equal(updates.EXUpdatesEnabled, true);
assert.equal(updates.EXUpdatesURL, settings.APP_UPDATE_URL);
assert.deepEqual(updates.EXUpdatesRequestHeaders, channel);
for (const use of [
  'NSFaceIDUsageDescription',
  'NSCameraUsageDescription',
  'NSPhotoLibraryUsageDescription',
]) {
  // Each reason must be there and begin in Finnish with "The app uses"; a missing one fails too,
  // since `match` accepts only strings.
  assert.match(info[use], /^Sovellus käyttää /);
}
// The app must not ask for the microphone; the check for 'RECORD_AUDIO' below is its counterpart
// on Android.
assert.equal(info.NSMicrophoneUsageDescription, undefined);
assert.equal(info.CFBundleDevelopmentRegion, 'fi');
assert.deepEqual(info.CFBundleLocalizations, ['fi', 'sv']);
assert.equal(info.UIRequiresFullScreen, true);
// The picture that covers the screen, not the small one in its middle.
assert.match(splash, /SplashScreenLegacy/);
// Phone and iPad have separate lists, so both are gone through. 'Portrait' also matches the
// upside-down variant.
for (const orientation of [
  ...info.UISupportedInterfaceOrientations,
  ...info['UISupportedInterfaceOrientations~ipad'],
]) {
  assert.match(orientation, /Portrait/);
}

assert.equal(manifest.$.package, identifier);
// Manifest values are text, hence 'true' in quotes, while the iOS list above holds a real boolean.
assert.equal(updateSettings.ENABLED, 'true');
assert.equal(updateSettings.EXPO_UPDATE_URL, settings.APP_UPDATE_URL);
// Android keeps the headers as JSON in a single string, so they are parsed before comparing; this
// way spacing does not matter.
assert.deepEqual(JSON.parse(updateSettings.UPDATES_CONFIGURATION_REQUEST_HEADERS_KEY), channel);
assert.ok(schemes.includes('vantrel'));
assert.equal(activity.$['android:screenOrientation'], 'portrait');
for (const permission of ['USE_BIOMETRIC', 'USE_FINGERPRINT', 'CAMERA', 'READ_EXTERNAL_STORAGE']) {
  assert.ok(permissions.includes(permission), `${permission} is missing`);
}
assert.ok(!permissions.includes('RECORD_AUDIO'));
/**
 * The Gradle properties are a list whose entries need not have a key, so the right one is searched
 * for. If it is absent, reading `value` throws, which also stops the script.
 */
const barcodes = gradle.find(({ key }: { key?: string }) => key === 'expo.camera.barcode-scanner-enabled');
assert.equal(barcodes.value, 'false');

console.log('The generated manifests are as they should be.');
