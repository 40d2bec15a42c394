import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { precompress, webRoot } from './prepare.mjs';

/** A person on a slow connection waits for this much before seeing anything. More belongs in the later chunk. */
const LIMIT_IN_KB = 400;

await precompress(webRoot);

const page = readFileSync(join(webRoot, 'index.html'), 'utf8');
const sizes = [...page.matchAll(/<script src="([^"]+)"/g)].map(
  ([, url]) => statSync(join(webRoot, `${url}.br`)).size / 1000,
);
const total = sizes.reduce((sum, size) => sum + size, 0);

console.log(`The start bundle is ${Math.round(total)} KB as served; the limit is ${LIMIT_IN_KB} KB.`);
process.exitCode = sizes.length > 0 && total <= LIMIT_IN_KB ? 0 : 1;
