import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

import { webRoot } from './prepare.mjs';

/** What a person on a slow line waits for before seeing anything. More belongs behind an `import()`. */
const LIMIT_IN_KB = 400;

const page = readFileSync(join(webRoot, 'index.html'), 'utf8');
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address]) => address);
const size = scripts
  .map((address) =>
    brotliCompressSync(readFileSync(join(webRoot, address)), {
      params: { [constants.BROTLI_PARAM_QUALITY]: 5 },
    }),
  )
  .reduce((sum, { length }) => sum + length / 1000, 0);

console.log(
  `The start loads ${Math.round(size)} KB of JavaScript, compressed; at most ${LIMIT_IN_KB} KB are allowed.`,
);
process.exitCode = scripts.length > 0 && size <= LIMIT_IN_KB ? 0 : 1;
