const { readFileSync } = require('node:fs');
const { parseEnv } = require('node:util');
const { getDefaultConfig } = require('expo/metro-config');

// React Native's `fetch`: Expo's takes a reply that breaks off for an empty one, or waits for the rest for ever.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is built, so code built with other settings must not be reused.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/** A phone's app that lacks one would not start, or show customers the tools for testers. */
function checkSettings() {
  const needed = Object.keys(parseEnv(readFileSync(`${__dirname}/.env.example`, 'utf8')));
  const missing = needed.filter((name) => !process.env[name]);
  if (missing.length) throw new Error(`These settings are missing, see .env.example: ${missing.join(', ')}`);
}

config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  if (!dev && platform !== 'web') checkSettings();
  // Modules run when they are first used, not all of them before the first screen.
  return { transform: { inlineRequires: true } };
};

module.exports = config;
