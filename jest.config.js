const android = require('jest-expo/android/jest-preset');
const ios = require('jest-expo/ios/jest-preset');
const node = require('jest-expo/node/jest-preset');
const web = require('jest-expo/web/jest-preset');

const presets = [require.resolve('expo/internal/babel-preset')];
/** Jest can't run a dynamic `import()`, so this plugin turns it into a `require`. */
const plugins = [require.resolve('@babel/plugin-transform-dynamic-import')];

/** Tests run the React Compiler's output, because some of them count renders. */
const withReactCompiler = ({ transform, transformIgnorePatterns, watchPlugins, ...preset }) => ({
  ...preset,
  // Under the native presets these packages resolve to ES modules, which Jest has to transform.
  transformIgnorePatterns: transformIgnorePatterns?.map((pattern) =>
    pattern.replace('(?!(', '(?!(@maplibre|@mapbox|pbf|kdbush|react-redux|htmlparser2|entities|dom[a-z-]+/|'),
  ),
  transform: Object.fromEntries(
    Object.entries(transform).map(([pattern, value]) =>
      Array.isArray(value) && value[0] === 'babel-jest'
        ? [
            // The tile packages ship .mjs files.
            '\\.m?[jt]sx?$',
            ['babel-jest', { presets, plugins, caller: { ...value[1].caller, supportsReactCompiler: true } }],
          ]
        : [pattern, value],
    ),
  ),
});

const project = (displayName, preset, { setup = [], ...options }) => ({
  ...withReactCompiler(preset),
  displayName,
  setupFilesAfterEnv: [...(preset.setupFilesAfterEnv ?? []), '<rootDir>/types/jest.setup.ts', ...setup],
  modulePathIgnorePatterns: ['<rootDir>/(dist|android|ios|.cache)/'],
  ...options,
});

const wholeApp = {
  testMatch: ['<rootDir>/e2e/**/*.phone.test.tsx'],
  setup: ['<rootDir>/types/jest.phone.setup.ts'],
};

process.env.TZ = 'Europe/Paris';

/**
 * The app's tests run under the Android preset, except those named *.web.test, which run in jsdom. Those named
 * e2e/*.phone.test mount the whole app and run twice, as on Android and as on iOS.
 */
module.exports = {
  // All checks run at the same time, so the default of five seconds would fail sound tests on a busy machine.
  testTimeout: 240_000,
  projects: [
    project('phone', android, {
      testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.web\\.test\\.'],
    }),
    project('android', android, wholeApp),
    project('ios', ios, wholeApp),
    project('browser', web, { testMatch: ['<rootDir>/app/**/*.web.test.{ts,tsx}'] }),
    project('server', node, {
      testMatch: ['<rootDir>/{server,scripts}/**/*.test.ts'],
      setupFilesAfterEnv: [],
    }),
  ],
};
