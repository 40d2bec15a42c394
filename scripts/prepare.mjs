import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
export const webRoot = join(root, 'dist/web');

const OLDEST_NODE = [20, 19];

/** Exits with one sentence that a person can act on. A stack trace would only hide it. */
export const giveUp = (sentence) => {
  console.error(`\n${sentence}\n`);
  process.exit(1);
};

export const requireNode = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1]))
    giveUp(
      `Ulvara needs Node ${OLDEST_NODE.join('.')} or later, this is ${process.versions.node}: install a newer one from https://nodejs.org.`,
    );
};

const filesIn = (path) => {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)));
};

const fingerprint = (paths, extra = '') => {
  const hash = createHash('sha1').update(extra);
  const files = paths.flatMap((path) => filesIn(join(root, path)));
  for (const file of files.filter((name) => !/\.test\.tsx?$/.test(name)))
    hash.update(file.slice(root.length)).update(readFileSync(file));
  return hash.digest('hex');
};

/** Does the work only if its inputs have changed since it last succeeded. */
const once = (stamp, hash, work) => {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, hash);
};

/** npm records what it installed in a second lock file, once the installation is complete. */
const arePackagesInstalled = () => {
  try {
    const [wanted, present] = ['package-lock.json', 'node_modules/.package-lock.json'].map(
      (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages,
    );
    return Object.entries(wanted).every(
      ([path, { version, optional, devOptional }]) =>
        !path || (present[path] ? present[path].version === version : optional || devOptional),
    );
  } catch {
    return false;
  }
};

export const installPackages = () => {
  if (arePackagesInstalled()) return;
  console.log('Installing packages (only the first time, about a minute) ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) giveUp('The packages could not be installed: see npm’s message above, then try again.');
};

const SOURCES = [
  'app',
  'public',
  'scripts/prepare.mjs',
  'package-lock.json',
  'app.config.ts',
  'build-settings.js',
  'metro.config.js',
  'tsconfig.json',
  '.env',
  '.env.local',
];

/**
 * Expo links every stylesheet from the page, even one of a lazy chunk, and the first paint waits for it. A browser
 * doesn't fetch a disabled one. The rich-text input enables its own.
 */
const deferEditorStyles = (page) =>
  writeFileSync(
    page,
    readFileSync(page, 'utf8')
      .replace(/<link rel="preload"[^>]*EnrichedText[^>]*>/, '')
      .replace(/<link (?=rel="stylesheet"[^>]*EnrichedText)/, '<link id="rich-text-styles" disabled '),
  );

/**
 * A weak network loses single responses, and without one of the scripts the launch picture would stay for good. But a
 * deployment may lack one, so the pauses grow to 8 seconds. The reloads are counted in the history's entry, which
 * survives them.
 */
const RELOAD = `
  const { reloads = 0, ...state } = history.state ?? {};
  history.replaceState({ ...state, reloads: reloads + 1 }, '');
  setTimeout(() => location.reload(), Math.min(1000 * 2 ** reloads, 8000));
`;

/**
 * The browser parses each script on a thread of its own, so two halves of the start bundle run sooner than one whole.
 * The fonts load beside them, because the first frame waits for those too. More files would wait for each other: a
 * browser opens six connections to an HTTP/1 server.
 */
const speedUpStart = (output) => {
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tags] = html.match(/(<script src="[^"]+" defer><\/script>\s*)+/);
  const urls = [...tags.matchAll(/src="([^"]+)"/g)].map(([, url]) => url);
  const code = urls.map((url) => readFileSync(join(output, url), 'utf8')).join('\n');
  for (const url of urls) rmSync(join(output, url));

  const middle = code.indexOf('\n__d(', code.length / 2);
  const halves = { modules: code.slice(0, middle), index: code.slice(middle) };
  const newTags = Object.entries(halves).map(([name, half]) => {
    const hash = createHash('sha1').update(half).digest('hex');
    const url = `${dirname(urls[0])}/${name}-${hash}.js`;
    writeFileSync(join(output, url), half);
    return `<script src="${url}" defer fetchpriority="high" onerror="${RELOAD}"></script>`;
  });
  const fonts = code.match(/\/assets\/[^"']+\.woff2/g);
  const links = fonts.map((url) => `<link rel="preload" as="font" crossorigin href="${url}" />`);
  writeFileSync(page, html.replace(tags, newTags.join('')).replace('<title>', `${links.join('')}<title>`));
};

/** Other pages share the app's `index.html` but persist nothing, and the benchmark's floor must not pay for a read. */
const removeReadAhead = (page) =>
  writeFileSync(page, readFileSync(page, 'utf8').replace(/<script id="read-ahead">.*?<\/script>/s, ''));

/** Builds the web app into `dist/<folder>`, or another page whose entry module is `entry`. */
export const buildWeb = async (folder = 'web', entry = '', { minify = true } = {}) => {
  const { default: settings } = await import('../build-settings.js');
  const output = join(root, 'dist', folder);
  const hash = fingerprint(
    [...SOURCES, ...(entry ? [dirname(entry)] : [])],
    JSON.stringify(settings.readSettings()),
  );
  const flags = minify ? [] : ['--no-minify'];
  once(`${output}.built`, hash, () => {
    console.log(entry ? `Building ${entry} ...` : 'Building the app ...');
    const { status, stdout, stderr } = spawnSync(
      process.execPath,
      ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', output, ...flags],
      { cwd: root, encoding: 'utf8', env: { ...process.env, CI: '1', ...(entry && { APP_ENTRY: entry }) } },
    );
    const page = join(output, 'index.html');
    // On a very busy computer the export can end early without an error, and then its page loads no script.
    if (status !== 0 || !readFileSync(page, 'utf8').includes('/_expo/'))
      giveUp(`The build failed:\n${stdout}${stderr}`);
    deferEditorStyles(page);
    if (entry) removeReadAhead(page);
    else speedUpStart(output);
  });
  return output;
};

/** The scripts that every visitor loads. */
const MAIN_SCRIPTS = /(index|modules|laterScreens)-\w+\.js$/;

/**
 * Writes a Brotli file beside each main script of a build, which the server then prefers. The best compression takes
 * seconds, so it is a step of its own that builds for tests skip.
 */
export const precompress = async (output) => {
  const scripts = filesIn(join(output, '_expo')).filter((file) => MAIN_SCRIPTS.test(file));
  const compress = async (script) => {
    // A running server must never read a half-written file.
    const partial = `${script}.${process.pid}`;
    await writeFile(partial, await promisify(brotliCompress)(await readFile(script)));
    await rename(partial, `${script}.br`);
  };
  await Promise.all(scripts.filter((script) => !existsSync(`${script}.br`)).map(compress));
  return output;
};
