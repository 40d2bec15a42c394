/**
 * Prints what the app costs. `npm run bench` runs every topic, `npm run bench -- dispatch` one of them.
 *
 * A topic is one file in this folder. `NAME.bench.ts` imports the app's code and runs in Node, bundled as for a browser
 * because React Native's packages don't load in Node. `NAME.browser.ts` exports `measure`, which drives the built app.
 */
import { build } from 'esbuild';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { giveUp } from '../scripts/prepare.mjs';

const ENDING = '.bench.ts';
const BROWSER_ENDING = '.browser.ts';
const OUTPUT = join('.cache', 'bench');

const wanted = process.argv.slice(2);
const topicsWith = (ending) =>
  readdirSync('bench')
    .filter((file) => file.endsWith(ending))
    .map((file) => file.slice(0, -ending.length))
    .filter((topic) => wanted.length === 0 || wanted.includes(topic));
const topics = topicsWith(ENDING);
const browserTopics = topicsWith(BROWSER_ENDING);

const unknown = wanted.filter((topic) => !topics.includes(topic) && !browserTopics.includes(topic));
if (unknown.length > 0) giveUp(`The folder bench has no topic named ${unknown.join(' or ')}.`);

await build({
  entryPoints: topics.map((topic) => join('bench', topic + ENDING)),
  outdir: OUTPUT,
  outExtension: { '.js': '.mjs' },
  bundle: true,
  platform: 'node',
  format: 'esm',
  // CommonJS packages load Node's built-in modules through `require`.
  banner: {
    js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);",
  },
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
  define: {
    'process.env.NODE_ENV': '"production"',
    __DEV__: 'false',
    'window.location': '{"origin": "http://localhost"}',
    'window.innerWidth': '390',
    'navigator.locks': 'undefined',
    'document.body': '{"clientWidth": 0}',
  },
  loader: { '.js': 'jsx', '.png': 'empty', '.woff2': 'empty' },
  logLevel: 'error',
});

for (const topic of topics) {
  console.log(`\n${topic}`);
  await import(pathToFileURL(join(OUTPUT, `${topic}.bench.mjs`)).href);
}
for (const topic of browserTopics) {
  console.log(`\n${topic}`);
  const { measure } = await import(`./${topic}${BROWSER_ENDING}`);
  await measure();
}
// The stores' timers would keep the process alive.
process.exit();
