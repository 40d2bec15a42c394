import { build } from 'esbuild';

let script: Promise<string> | undefined;

const bundle = async () => {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        import { persistor, store } from '@/frame/store';
        window.signIn = async (user) => {
          await persistor.restored;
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

/** The app's own store, which keeps a signed-in user where the app will look for them: no test knows its format. */
export const signInScript = () => (script ??= bundle());
