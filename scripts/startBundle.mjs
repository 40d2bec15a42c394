import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { precompress, root, webRoot } from './prepare.mjs';

/** A person on a slow connection waits for this much before seeing anything. More belongs in the later chunk. */
const LIMIT_IN_KB = 400;

await precompress(webRoot);

const page = readFileSync(join(webRoot, 'index.html'), 'utf8');
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, url]) => join(webRoot, url));
const total = scripts.reduce((sum, script) => sum + statSync(`${script}.br`).size / 1000, 0);

console.log(`The start bundle is ${Math.round(total)} KB as served; the limit is ${LIMIT_IN_KB} KB.`);

/** A text of the later screens would be blank in the start bundle until they have loaded. */
const laterTexts = join(root, 'app/localisation/catalogues/later');
const laterKeys = readdirSync(laterTexts)
  .filter((name) => name.endsWith('.fr.ts'))
  .flatMap((name) => [...readFileSync(join(laterTexts, name), 'utf8').matchAll(/^ {2}(\w+):/gm)])
  .map(([, key]) => key);
const code = scripts.map((script) => readFileSync(script, 'utf8')).join('\n');
const misplaced = laterKeys.filter((key) => new RegExp(`["'\`]${key}["'\`]`).test(code));
if (misplaced.length > 0)
  console.log(`It names texts that come later. Move them to catalogues/start: ${misplaced.join(', ')}`);

process.exitCode = scripts.length > 0 && total <= LIMIT_IN_KB && misplaced.length === 0 ? 0 : 1;
