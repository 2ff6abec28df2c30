const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');
const { AndroidConfig, IOSConfig } = require('expo/config-plugins');

function checkSettings(root) {
  const needed = Object.keys(parseEnv(readFileSync(join(root, '.env.example'), 'utf8')));
  const missing = needed.filter((name) => !process.env[name]);
  if (missing.length) throw new Error(`These settings are missing, see .env.example: ${missing.join(', ')}`);
}

/** The app reads its update channel from the native project, which may have been written for development. */
async function checkNativeProject(root, platform) {
  if (!existsSync(join(root, platform))) return;
  const file =
    platform === 'android'
      ? await AndroidConfig.Paths.getAndroidManifestAsync(root)
      : IOSConfig.Paths.getExpoPlistPath(root);
  // Skips the quotes and tags between name and value: Android has JSON inside XML there, iPhones a list.
  const channel = /expo-channel-name(?:&#?\w+;|<[^>]*>|\W)*([^<&"']+)/;
  const wanted = process.env.APP_UPDATE_CHANNEL;
  if (channel.exec(readFileSync(file, 'utf8'))?.[1] === wanted) return;
  throw new Error(`${platform}/ is not for the channel "${wanted}". Write it anew, as .env.example says.`);
}

/** Stops the build of an app that would not start, or would show customers the tools for testers. */
async function checkPhoneBuild(root, platform) {
  checkSettings(root);
  await checkNativeProject(root, platform);
}

module.exports = { checkPhoneBuild };
