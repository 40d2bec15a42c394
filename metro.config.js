const { getDefaultConfig } = require('expo/metro-config');
const { createHash } = require('node:crypto');

const { readSettings } = require('./build-settings.js');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// Inline requires evaluate a module on first use instead of at launch, which saves a third of the time to the first frame.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...parameters) => {
  const { transform, ...options } = await getTransformOptions(...parameters);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

// Settings are inlined into the bundle but are not part of Metro's cache key, so a changed one would keep its old value.
config.cacheVersion = createHash('sha1').update(JSON.stringify(readSettings())).digest('hex');

// The component gallery is a separate entry point, so that none of it ends up in a release.
const { APP_ENTRY } = process.env;

const redirected = (name, importer, platform) => {
  if (APP_ENTRY && /^\.\/app\/index(\.ts)?$/.test(name)) return `./${APP_ENTRY}`;
  // This `require` would put every component of React Native into the start bundle, used or not.
  if (platform === 'web' && /^react-native/.test(name) && /stack.*views.InteractionManager/.test(importer))
    return require.resolve('./app/platform/interactionManagerOnly.web.ts');
  return name;
};
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, redirected(name, context.originModulePath, platform), platform);

module.exports = config;
