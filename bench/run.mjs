/**
 * Prints what the app costs. `npm run bench` runs every topic, `npm run bench -- dispatch` one of them.
 *
 * The topics are bundled as for a browser, since the packages of React Native don't load in Node as they are.
 */
import { build } from 'esbuild';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

const ENDING = '.bench.ts';
/** These drive a real browser, and need no bundle. */
const BROWSER_ENDING = '.browser.ts';
const OUTPUT = join('.cache', 'bench');

const wanted = process.argv.slice(2);
const topicsWith = (ending) =>
  readdirSync('bench')
    .filter((file) => file.endsWith(ending))
    .map((file) => file.slice(0, -ending.length))
    .filter((topic) => wanted.length === 0 || wanted.includes(topic));
const topics = topicsWith(ENDING);

await build({
  entryPoints: topics.map((topic) => join('bench', topic + ENDING)),
  outdir: OUTPUT,
  outExtension: { '.js': '.mjs' },
  bundle: true,
  platform: 'node',
  format: 'esm',
  // Packages in the older module format ask for Node's own modules through `require`.
  banner: {
    js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);",
  },
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
  define: {
    'process.env.NODE_ENV': '"production"',
    __DEV__: 'false',
    'window.location': '{"origin": "http://localhost"}',
  },
  loader: { '.js': 'jsx', '.png': 'empty', '.woff2': 'empty' },
  logLevel: 'error',
});

for (const topic of topics) {
  console.log(`\n${topic}`);
  await import(pathToFileURL(join(OUTPUT, `${topic}.bench.mjs`)).href);
}
for (const topic of topicsWith(BROWSER_ENDING)) {
  console.log(`\n${topic}`);
  const { measure } = await import(`./${topic}${BROWSER_ENDING}`);
  await measure();
}
// A store keeps its timers.
process.exit();
