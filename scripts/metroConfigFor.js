const { getDefaultConfig } = require('expo/metro-config');
const { main } = require('../package.json');

/** Starts another module in the place of the app. */
module.exports = (entry) => {
  const config = getDefaultConfig(process.cwd());
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === `./${main}` ? entry : name, platform);
  return config;
};
