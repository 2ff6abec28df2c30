/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { checkPhoneBuild } from './checkPhoneBuild';

/**
 * Each test gets a folder of its own here, and the helpers below write into it.
 */
let root: string;

/**
 * Makes the parent folders first, as a new root is empty and the paths go several levels deep.
 */
function write(file: string, text: string) {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
}

/** As `expo prebuild` writes them. */
const writeProject = {
  android(setting: string) {
    write('android/app/src/main/AndroidManifest.xml', `<meta-data android:value="{${setting}}"/>`);
  },
  ios(setting: string) {
    write('ios/KovraRovevo/AppDelegate.swift', '');
    write('ios/KovraRovevo/Supporting/Expo.plist', `<dict>${setting}</dict>`);
  },
};

beforeEach(() => {
  root = mkdtempSync(join(tmpdir(), 'phone-build-'));
  // The example file and the environment name the same channel, so a test starts from settings
  // that agree.
  write('.env.example', 'APP_UPDATE_CHANNEL=production');
  process.env.APP_UPDATE_CHANNEL = 'production';
});

afterEach(() => rmSync(root, { recursive: true }));

test.each([
  ['android', (channel: string) => `&quot;expo-channel-name&quot;:&quot;${channel}&quot;`],
  ['android', (channel: string) => `"expo-channel-name": "${channel}"`],
  ['ios', (channel: string) => `<key>expo-channel-name</key>\n      <string>${channel}</string>`],
] as const)('a release for %s takes a native project for its channel, or none', async (platform, setting) => {
  // No native project exists at this call; the second call meets one with the right channel.
  await checkPhoneBuild(root, platform);
  writeProject[platform](setting('production'));
  await checkPhoneBuild(root, platform);

  // The empty setting gives a project without a channel, staging one with another channel. Each
  // write replaces the file of the round before.
  for (const other of ['', setting('staging')]) {
    writeProject[platform](other);
    await expect(checkPhoneBuild(root, platform)).rejects.toThrow(`${platform}/ is not for the channel`);
  }
});

test('a release names the settings that it lacks', async () => {
  // The setup before each test puts it back for the next one.
  delete process.env.APP_UPDATE_CHANNEL;
  await expect(checkPhoneBuild(root, 'ios')).rejects.toThrow('APP_UPDATE_CHANNEL');
});
