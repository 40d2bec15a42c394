/*
 * Builds, in memory, a browser script that defines `window.signIn`. When called in a page, that
 * function restores the store, accepts the minimum age, sets the user, and flushes, so the state
 * is persisted when its promise resolves.
 */
import { build } from 'esbuild';

/**
 * The promise is kept, not its result, so callers that arrive during the build share it. A failed
 * build is shared in the same way.
 */
let script: Promise<string> | undefined;

const bundle = async () => {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        import { persistor, store } from '@/frame/store';
        window.signIn = async (user) => {
          await persistor.restoreAll();
          store.dispatch({ type: 'ACCEPT_MINIMUM_AGE_VERIFICATION' });
          store.dispatch({ type: 'SET_CURRENT_USER', payload: user });
          await persistor.flush();
        };
      `,
      resolveDir: '.',
    },
    bundle: true,
    write: false,
    format: 'iife',
    banner: { js: 'var process = { env: {} };' },
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
    define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false' },
    loader: { '.js': 'jsx', '.png': 'empty', '.woff2': 'empty', '.ttf': 'empty' },
    logLevel: 'error',
  });
  return outputFiles[0]?.text ?? '';
};

/** Bundles the app's own store to persist a signed-in user, so that no test depends on the storage format. */
export const signInScript = () => (script ??= bundle());
