import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import { readdirSync } from 'node:fs';
import tseslint from 'typescript-eslint';

/** Each floor of the house may import from the floors below it, never from one above. */
const FLOORS = [['platform'], ['core', 'localisation'], ['ui'], ['screen'], 'features', ['frame']];

const rooms = readdirSync('app', { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && entry.name !== 'assets')
  .map(({ name }) => name);
const placed = new Set(FLOORS.flat());
const floors = FLOORS.map((floor) =>
  floor === 'features' ? rooms.filter((room) => !placed.has(room)) : floor,
);

const foldersOf = (floor) => floor.map((room) => `./app/${room}`);
const zones = floors
  .map((floor, level) => ({
    target: foldersOf(floor),
    from: foldersOf(floors.slice(level + 1).flat()),
    message: 'A floor imports only from the floors below it.',
  }))
  .filter(({ target, from }) => target.length > 0 && from.length > 0);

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
    // Playwright's fixtures have a callback called `use`, which is no hook.
    files: ['e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // Tools that read their own configuration with `require`.
    files: ['*.config.js', 'build-settings.js'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    // Pictures and optional packages are loaded with `require`: Metro knows no other way.
    files: ['app/**/*.{ts,tsx}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
