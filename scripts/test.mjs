import { spawn } from 'node:child_process';
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';

import workers from '../workers.js';
import { installBrowser } from './browser.mjs';
import { buildWeb, installPackages, requireNode, root } from './prepare.mjs';

requireNode();
installPackages();
const browser = await installBrowser();

const cache = join(root, '.cache');
mkdirSync(cache, { recursive: true });
const jestReport = join(cache, 'jest.json');
const playwrightReport = join(cache, 'playwright.json');

const bin = (path, ...options) => [process.execPath, [join(root, 'node_modules', path), ...options]];

/** Prebuild runs in a copy, so that it leaves a developer's own `android/` and `ios/` untouched. */
const nativeProject = () => {
  const folder = join(cache, 'native');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const path of ['package.json', 'app.config.ts', 'build-settings.js', 'tsconfig.json', 'app'])
    cpSync(join(root, path), join(folder, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  return folder;
};

const one = (ok) => ({ passed: ok ? 1 : 0, failed: ok ? 0 : 1 });
const jestCount = () => {
  const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(
    readFileSync(jestReport, 'utf8'),
  );
  return { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) };
};
const playwrightCount = () => {
  const { stats } = JSON.parse(readFileSync(playwrightReport, 'utf8'));
  return { passed: stats.expected + stats.flaky, failed: stats.unexpected, repeated: stats.flaky };
};

const results = [];

/** Checks run concurrently, so the output of each is buffered. It shows only if something in it has failed. */
const check = (name, [command, options], { cwd = root, env, count = one } = {}) =>
  new Promise((done) => {
    const began = Date.now();
    const output = [];
    const child = spawn(command, options, {
      cwd,
      env: { ...process.env, CI: '1', FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => output.push(text));
    child.on('close', (code) => {
      const ok = code === 0;
      let { passed, failed, repeated } = one(ok);
      try {
        ({ passed, failed, repeated } = count(ok));
      } catch {
        // A missing report means that the check crashed before its tests began, which counts as one failure.
      }
      if (!ok) failed = Math.max(failed, 1);
      results.push({ passed, failed });
      const seconds = Math.round((Date.now() - began) / 1000);
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${passed + failed}, ${seconds} s)`);
      if (!ok || repeated > 0) console.log(Buffer.concat(output).toString());
      done(ok);
    });
  });

const browserTests = async () => {
  await buildWeb();
  await buildWeb('gallery', 'app/ui/gallery/index');
  await check('start bundle', [process.execPath, ['scripts/startBundle.mjs']]);
  // One slow moment of the machine must not fail the whole run. The output names the journeys that were repeated.
  await check('browser tests', bin('@playwright/test/cli.js', 'test', '--retries=1'), {
    env: { BROWSER_PATH: browser, PLAYWRIGHT_JSON_OUTPUT_NAME: playwrightReport },
    count: playwrightCount,
  });
};

const unitTests = () => {
  const options = ['--json', `--outputFile=${jestReport}`, `--maxWorkers=${workers.unitTests}`];
  return check('unit tests', bin('jest/bin/jest.js', ...options), { count: jestCount });
};

const staticChecks = async () => {
  await check('types', bin('typescript/bin/tsc', '--noEmit'));
  await check('format', bin('prettier/bin/prettier.cjs', '--check', '.'));
  const cycles = ['--no-tree', '--no-warning', '--no-progress', '--exit-code', 'circular:1'];
  await check('import cycles', bin('dpdm/lib/bin/dpdm.js', ...cycles, 'app/**/*.{ts,tsx}', 'server/**/*.ts'));
};

/** It takes as long as all other static checks together, because one of its rules needs the types. */
const lint = () => check('lint', bin('eslint/bin/eslint.js', '.', '--max-warnings=0'));

const phoneBuilds = async () => {
  const androidBundle = ['export', '--platform', 'android', '--output-dir', join(cache, 'android')];
  await check('Android bundle', bin('expo/bin/cli', ...androidBundle, `--max-workers=${workers.phoneBuild}`));
  await check('native projects', bin('expo/bin/cli', 'prebuild', '--no-install'), { cwd: nativeProject() });
};

rmSync(jestReport, { force: true });
rmSync(playwrightReport, { force: true });
await Promise.all([browserTests(), unitTests(), lint(), staticChecks().then(phoneBuilds)]);

const total = (key) => results.reduce((sum, result) => sum + result[key], 0);
console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
process.exit(total('failed') > 0 ? 1 : 0);
