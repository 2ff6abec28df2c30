const { loadProjectEnv } = require('@expo/env');
const { getDefaultConfig } = require('expo/metro-config');
const { checkPhoneBuild } = require('./scripts/checkPhoneBuild');

// Expo's commands come here with the settings, but not the step of a phone's build that lists pictures for updates.
loadProjectEnv(__dirname, { mode: process.env.NODE_ENV ?? 'production', silent: true });
// React Native's `fetch`: Expo's takes a reply that breaks off for an empty one, or waits for the rest for ever.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is built, so code built with other settings must not be reused.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  if (!dev && platform !== 'web') await checkPhoneBuild(__dirname, platform);
  // Modules run when they are first used, not all of them before the first screen.
  return { transform: { inlineRequires: true } };
};

module.exports = config;
