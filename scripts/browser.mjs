/*
 * Gets the tests a Chromium-based browser, preferring one that is already installed.
 * installBrowser searches first, installs only when nothing is found, then searches again, so the
 * path it returns is one that existed at that moment. If the second search finds nothing either,
 * giveUp ends the process.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { giveUp } from './prepare.mjs';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
  'msedge.exe',
];

const INSTALL_LOCATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** Finds an installed browser. BROWSER_PATH wins over the PATH, and that over the usual install locations. */
const findBrowser = async () => {
  // Imported here and not at the top, because scripts/test.mjs loads this module before it has
  // installed the packages.
  const { chromium } = await import('@playwright/test');
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return [process.env.BROWSER_PATH, ...onPath, ...INSTALL_LOCATIONS, chromium.executablePath()].find(
    (path) => path && existsSync(path),
  );
};

/**
 * A command that can't be started has the status null, so it counts as failed instead of throwing.
 */
const run = (command, ...options) => spawnSync(command, options, { stdio: 'ignore' }).status === 0;
/**
 * Windows has no getuid, which makes this false there.
 */
const isRoot = process.getuid?.() === 0;

export const installBrowser = async () => {
  const found = await findBrowser();
  if (found) return found;
  console.log('Installing a browser for the tests (only the first time) ...');
  const playwright = [process.execPath, 'node_modules/@playwright/test/cli.js', 'install', 'chromium'];
  // Only root can install the system libraries that Chromium needs.
  const installed =
    run(...playwright, ...(isRoot ? ['--with-deps'] : [])) ||
    (isRoot && run('apt-get', 'update') && run('apt-get', 'install', '-y', 'chromium'));
  return (
    (installed && (await findBrowser())) ||
    giveUp('The tests need Chromium or Chrome: install one, or set BROWSER_PATH to yours, then try again.')
  );
};
