import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';

/** What the phones will be told about the app, generated as for a store build. */
function generateManifests() {
  const output = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
  });
  const { ios, android } = JSON.parse(output.slice(output.indexOf('{')))._internal.modResults;
  return {
    info: ios.infoPlist,
    splash: JSON.stringify(ios.splashScreenStoryboard),
    manifest: android.manifest.manifest,
    gradle: android.gradleProperties,
  };
}

const { info, splash, manifest, gradle } = generateManifests();
const permissions: string[] = manifest['uses-permission']
  .filter((entry: { $: Record<string, string> }) => entry.$['tools:node'] !== 'remove')
  .map((entry: { $: Record<string, string> }) => entry.$['android:name'].split('.').pop());
const activity = manifest.application[0].activity[0];
const schemes = activity['intent-filter'].flatMap((filter: { data?: { $: Record<string, string> }[] }) =>
  (filter.data ?? []).map((data) => data.$['android:scheme']),
);

assert.equal(info.CFBundleDisplayName, 'Kovra Rovevo');
assert.equal(info.CFBundleShortVersionString, '1.60.5');
assert.equal(info.CFBundleVersion, '1.60.5');
assert.equal(info.ITSAppUsesNonExemptEncryption, false);
assert.ok(info.CFBundleURLTypes[0].CFBundleURLSchemes.includes('vantrel'));
for (const use of [
  'NSFaceIDUsageDescription',
  'NSCameraUsageDescription',
  'NSPhotoLibraryUsageDescription',
]) {
  assert.match(info[use], /^Sovellus käyttää /);
}
assert.equal(info.NSMicrophoneUsageDescription, undefined);
assert.equal(info.CFBundleDevelopmentRegion, 'fi');
assert.deepEqual(info.CFBundleLocalizations, ['fi', 'sv']);
assert.equal(info.UIRequiresFullScreen, true);
// The picture that covers the screen, not the small one in its middle.
assert.match(splash, /SplashScreenLegacy/);
for (const orientation of [
  ...info.UISupportedInterfaceOrientations,
  ...info['UISupportedInterfaceOrientations~ipad'],
]) {
  assert.match(orientation, /Portrait/);
}

assert.ok(schemes.includes('vantrel'));
assert.equal(activity.$['android:screenOrientation'], 'portrait');
for (const permission of ['USE_BIOMETRIC', 'USE_FINGERPRINT', 'CAMERA', 'READ_EXTERNAL_STORAGE']) {
  assert.ok(permissions.includes(permission), `${permission} is missing`);
}
assert.ok(!permissions.includes('RECORD_AUDIO'));
const barcodes = gradle.find(({ key }: { key?: string }) => key === 'expo.camera.barcode-scanner-enabled');
assert.equal(barcodes.value, 'false');

console.log('The generated manifests are as they should be.');
