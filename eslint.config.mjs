import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import { readdirSync } from 'node:fs';
import tseslint from 'typescript-eslint';

const GROUND = ['assets', 'platform', 'core', 'localisation', 'ui', 'screen'];

/** Each feature may import the lower layers and the features listed beside it. */
const FEATURES = {
  catalogue: [],
  map: ['catalogue'],
  notifications: ['catalogue'],
  accounts: ['notifications'],
  fan_wall: ['catalogue'],
  pronostics: ['catalogue'],
  pairvo: ['notifications'],
  item_detail: ['catalogue', 'map', 'accounts', 'fan_wall', 'pronostics'],
  home: ['catalogue', 'map', 'item_detail'],
  profiles: ['catalogue', 'accounts', 'fan_wall', 'pairvo'],
  pro_items: ['catalogue', 'map', 'notifications', 'item_detail', 'home'],
};

/** This table lists what each folder of `app/` may import besides itself. */
const MAY_IMPORT = {
  assets: [],
  platform: ['assets'],
  core: ['assets', 'platform', 'localisation'],
  localisation: ['assets', 'platform', 'core'],
  ui: ['assets', 'platform', 'core', 'localisation'],
  screen: ['assets', 'platform', 'core', 'localisation', 'ui'],
  ...Object.fromEntries(Object.entries(FEATURES).map(([name, below]) => [name, [...GROUND, ...below]])),
  frame: [...GROUND, ...Object.keys(FEATURES)],
};

const zones = readdirSync('app', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => {
    if (!MAY_IMPORT[name])
      throw new Error(`Give app/${name} its place among the layers in eslint.config.mjs.`);
    return {
      target: `./app/${name}`,
      from: './app',
      except: [name, ...MAY_IMPORT[name]].map((folder) => `./${folder}`),
      message: `${name} may import only ${MAY_IMPORT[name].join(', ')}.`,
    };
  });

export default tseslint.config(
  { ignores: ['dist', 'android', 'ios', '.cache', 'node_modules', 'playwright-report', 'test-results'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })],
      'import-x/extensions': ['.ts', '.tsx'],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
    },
    rules: {
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'import-x/no-restricted-paths': ['error', { zones }],
      'import-x/no-duplicates': ['error', { 'prefer-inline': true }],
      'import-x/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'sort-imports': ['error', { ignoreDeclarationSort: true, ignoreCase: true }],
      'no-empty': ['error', { allowEmptyCatch: false }],
      'no-restricted-globals': ['error', { name: 'it', message: 'Write `test`, as the browser tests do.' }],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: [
      'app/ui/popups/Modal.tsx',
      'app/ui/buttons/{PressArea,Touchable}.tsx',
      'app/ui/images/RemoteImage.tsx',
      'app/core/store/use*.ts',
    ],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Modal'],
          message: "Import it from ui/popups/Modal, which also hears a browser's Back.",
        },
        {
          name: 'react-native',
          importNames: ['Pressable'],
          message: 'Use ui/buttons/Touchable or PressArea, which ignore the second half of a double press.',
        },
        {
          name: 'expo-image',
          importNames: ['Image'],
          message: 'Use ui/images/RemoteImage, which loads again when the network returns.',
        },
        {
          name: 'react-redux',
          importNames: ['useSelector', 'useStore'],
          message: 'Import it from core/store, which checks that the store has what the selector reads.',
        },
      ],
    },
  },
  {
    // A forgotten `await` compiles, and no test notices what then happens too early. The rule needs the types.
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    // Playwright's fixtures have a callback called `use`, which is not a React hook.
    files: ['e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // These tools load their configuration as CommonJS.
    files: ['*.config.js', 'build-settings.js', 'workers.js'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    // Metro bundles images and optional packages only through `require`.
    files: ['app/**/*.{ts,tsx}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
