const { getDefaultConfig } = require('expo/metro-config');
const { createHash } = require('node:crypto');

const { readSettings } = require('./build-settings.js');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// A module runs when it is first used, not when the app starts: that is a third of the time to the first frame.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...parameters) => {
  const { transform, ...options } = await getTransformOptions(...parameters);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

// Settings are written into the bundle, but Metro's cache doesn't know it: a changed one would keep its old value.
config.cacheVersion = createHash('sha1').update(JSON.stringify(readSettings())).digest('hex');

// The component gallery is another entry of the same app, so that none of it gets into a release.
const { APP_ENTRY } = process.env;
if (APP_ENTRY)
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, /^\.\/app\/index(\.ts)?$/.test(name) ? `./${APP_ENTRY}` : name, platform);

module.exports = config;
