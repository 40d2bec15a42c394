import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
export const webRoot = join(root, 'dist/web');

const OLDEST_NODE = [20, 19];

/** Ends with one sentence that a person can act on; a stack trace would only hide it. */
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
  for (const file of paths.flatMap((path) => filesIn(join(root, path))))
    hash.update(file.slice(root.length)).update(readFileSync(file));
  return hash.digest('hex');
};

/** Does the work only when what it is made from has changed since it last ended well. */
const once = (stamp, print, work) => {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === print) return;
  work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, print);
};

/** npm notes at the end of an installation what it has put there. */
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
  'package-lock.json',
  'app.config.ts',
  'build-settings.js',
  'metro.config.js',
  'tsconfig.json',
  '.env',
  '.env.local',
];

/** Builds what a browser runs into `dist/<folder>`: the app, or another page that begins with the module `entry`. */
export const buildWeb = async (folder = 'web', entry = '') => {
  const { default: settings } = await import('../build-settings.js');
  const output = join(root, 'dist', folder);
  const print = fingerprint(
    [...SOURCES, ...(entry ? [dirname(entry)] : [])],
    JSON.stringify(settings.readSettings()),
  );
  once(`${output}.built`, print, () => {
    console.log(entry ? `Building ${entry} ...` : 'Building the app ...');
    const { status, stdout, stderr } = spawnSync(
      process.execPath,
      ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', output],
      { cwd: root, encoding: 'utf8', env: { ...process.env, CI: '1', ...(entry && { APP_ENTRY: entry }) } },
    );
    if (status !== 0) giveUp(`The build failed:\n${stdout}${stderr}`);
  });
  return output;
};
