const { getDefaultConfig } = require('expo/metro-config');
const { createHash } = require('node:crypto');

const { readSettings } = require('./build-settings.js');
const workers = require('./workers.js');

const config = getDefaultConfig(__dirname);

config.maxWorkers = workers.build;
config.resolver.assetExts.push('woff2');

// Inline requires evaluate a module on first use instead of at launch, which saves a third of the time to first frame.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...parameters) => {
  const { transform, ...options } = await getTransformOptions(...parameters);
  return { ...options, transform: { ...transform, inlineRequires: true } };
};

// Settings are inlined into the bundle. Unless they are part of the cache key, a changed one keeps its old value.
config.cacheVersion = createHash('sha1').update(JSON.stringify(readSettings())).digest('hex');

// The component gallery and the benchmark's floor page are separate entries, so they stay out of a release.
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
