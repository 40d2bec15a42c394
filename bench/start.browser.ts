import { type BrowserContext, chromium } from '@playwright/test';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { startAsAdult } from '../e2e/guide';
import { installBrowser } from '../scripts/browser.mjs';
import { buildWeb, precompress } from '../scripts/prepare.mjs';
import { startServer } from '../server/index';
import { PHONE } from './harness/browser';
import { compareTimings } from './harness/compare';

/** The age question, the landing screen and the tab bar all have one of these. */
const CONTROL = '[role=button], [role=tab]';

/** Resolves to the milliseconds from the start of the navigation to the first frame with something to press. */
const timeLaunch = async (context: BrowserContext, url: string) => {
  const page = await context.newPage();
  await page.addInitScript(`
    window.launchTime = new Promise((resolve) => requestAnimationFrame(function poll() {
      if (document.querySelector('${CONTROL}')) resolve(performance.now());
      else requestAnimationFrame(poll);
    }));
  `);
  await page.goto(url);
  const time = await page.evaluate<number>('window.launchTime');
  await page.close();
  return time;
};

const serve = async (build: string) =>
  startServer({ port: 0, webRoot: await precompress(build), fresh: true });

/** Compares the app's launch with that of a page that has only the navigators and a store. */
export const measure = async () => {
  const floor = await serve(await buildWeb('floor', 'bench/floor/index'));
  const app = await serve(await buildWeb());
  const executablePath = await installBrowser();

  const browser = await chromium.launch({ executablePath });
  const launchCold = async (url: string) => {
    const context = await browser.newContext(PHONE);
    return timeLaunch(context, url).finally(() => context.close());
  };
  await compareTimings([
    { label: 'A cold launch of the floor page', run: () => launchCold(floor.url) },
    { label: 'of the app', run: () => launchCold(app.url), atMost: 1.5 },
  ]);
  await browser.close();

  // An incognito context has no code cache. A profile on disk has one from the third visit on.
  const folder = await mkdtemp(join(tmpdir(), 'bench-profile-'));
  const profile = await chromium.launchPersistentContext(folder, {
    ...PHONE,
    executablePath,
    baseURL: app.url,
  });
  await startAsAdult(await profile.newPage());
  await compareTimings([
    { label: 'A warm launch of the floor page', run: () => timeLaunch(profile, floor.url) },
    { label: 'of the app', run: () => timeLaunch(profile, app.url), atMost: 2.5 },
  ]);
  await profile.close();
  await Promise.all([floor.close(), app.close(), rm(folder, { recursive: true })]);
};
