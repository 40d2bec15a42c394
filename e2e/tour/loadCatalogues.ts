import { buildSync } from 'esbuild';
import { runInNewContext } from 'node:vm';

import type * as Catalogues from '@/localisation/catalogues/builtInCatalogues';

/** The catalogues read the app's settings, which expect a browser and Expo, so Node can't import them as they are. */
export const loadCatalogues = (): typeof Catalogues.builtInCatalogues => {
  const { outputFiles } = buildSync({
    entryPoints: ['app/localisation/catalogues/builtInCatalogues.ts'],
    bundle: true,
    write: false,
    globalName: 'bundle',
    external: ['expo-constants', '*.png'],
    resolveExtensions: ['.web.ts', '.ts'],
    define: { __DEV__: 'false' },
  });
  const globals = { URL, window: { location: new URL('http://localhost') }, require: () => ({}) };
  return runInNewContext(`${outputFiles[0]?.text}; bundle.builtInCatalogues`, globals);
};
