const android = require('jest-expo/android/jest-preset');
const node = require('jest-expo/node/jest-preset');
const web = require('jest-expo/web/jest-preset');

const presets = [require.resolve('expo/internal/babel-preset')];
/** Jest can't load what an `import()` names; a `require` it can. */
const plugins = [require.resolve('@babel/plugin-transform-dynamic-import')];

/** Tests run the code as the React Compiler leaves it: what is drawn again is part of what they check. */
const compiled = ({ transform, transformIgnorePatterns, watchPlugins, ...preset }) => ({
  ...preset,
  // For phones these packages come as ES modules, which Jest can't load as they are.
  transformIgnorePatterns: transformIgnorePatterns?.map((pattern) =>
    pattern.replace('(?!(', '(?!(react-redux|htmlparser2|entities|dom[a-z-]+/|'),
  ),
  transform: Object.fromEntries(
    Object.entries(transform).map(([pattern, value]) =>
      Array.isArray(value) && value[0] === 'babel-jest'
        ? [
            pattern,
            ['babel-jest', { presets, plugins, caller: { ...value[1].caller, supportsReactCompiler: true } }],
          ]
        : [pattern, value],
    ),
  ),
});

const project = (displayName, preset, options) => ({
  ...compiled(preset),
  displayName,
  setupFilesAfterEnv: [...(preset.setupFilesAfterEnv ?? []), '<rootDir>/types/jest.setup.ts'],
  modulePathIgnorePatterns: ['<rootDir>/(dist|android|ios|.cache)/'],
  ...options,
});

process.env.TZ = 'Europe/Paris';

/** What is named *.web.test is about the browser's own way of doing a thing; all else runs as on a phone. */
module.exports = {
  projects: [
    project('phone', android, {
      testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.web\\.test\\.'],
    }),
    project('browser', web, { testMatch: ['<rootDir>/app/**/*.web.test.{ts,tsx}'] }),
    project('server', node, {
      testMatch: ['<rootDir>/{server,scripts}/**/*.test.ts'],
      setupFilesAfterEnv: [],
    }),
  ],
};
