const path = require('path');
const { getDefaultConfig } = require('expo/metro-config');
const { main } = require('../package.json');

const config = getDefaultConfig(path.dirname(__dirname));

/** Starts the gallery in the place of the app. */
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === `./${main}` ? './gallery/index' : name, platform);

module.exports = config;
