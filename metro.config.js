const { createHash } = require('node:crypto');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser bundle has the settings compiled in, which Metro's cache cannot see by itself.
const settings = JSON.stringify(getConfig(__dirname, { skipPlugins: true }).exp.extra);
config.cacheVersion = createHash('sha256').update(settings).digest('hex');

// A module is evaluated when it is first used, not when the app starts.
config.transformer.getTransformOptions = () =>
  Promise.resolve({ transform: { experimentalImportSupport: true, inlineRequires: true } });

module.exports = config;
