import { type BrowserContext, chromium } from '@playwright/test';

import { installBrowser } from '../scripts/browser.mjs';
import { buildWeb } from '../scripts/prepare.mjs';
import { startServer } from '../server/index';
import { printLine } from './compare';

const ROUNDS = 9;

/** When the first element came that matches, in milliseconds since the page was opened. */
const timeUntil = async (context: BrowserContext, url: string, selector: string) => {
  const page = await context.newPage();
  await page.addInitScript(`
    requestAnimationFrame(function look() {
      if (document.querySelector('${selector}')) performance.mark('useful');
      else requestAnimationFrame(look);
    });
  `);
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName('useful').length > 0);
  const time = await page.evaluate(() => performance.getEntriesByName('useful')[0]?.startTime ?? NaN);
  await page.close();
  return time;
};

const median = (times: number[]) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? NaN;

/** From opening the page to something to read or to press. Cold: a new browser. Warm: one that has been here before. */
export const measure = async () => {
  const browser = await chromium.launch({ executablePath: await installBrowser() });
  const [bare, app] = await Promise.all([
    startServer({ port: 0, webRoot: await buildWeb('bare', 'bench/bare/index'), fresh: true }),
    startServer({ port: 0, webRoot: await buildWeb(), fresh: true }),
  ]);
  const times = {
    bareCold: [] as number[],
    appCold: [] as number[],
    bareWarm: [] as number[],
    appWarm: [] as number[],
  };

  for (let round = 0; round < ROUNDS; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'fr-FR' });
    times.bareCold.push(await timeUntil(context, bare.url, 'h1'));
    times.appCold.push(await timeUntil(context, app.url, '[role=dialog]'));

    const page = await context.newPage();
    await page.goto(app.url);
    await page.getByRole('button', { name: 'Oui' }).click();
    await page.getByRole('tab').first().waitFor();
    await page.waitForTimeout(500);
    await page.close();
    times.bareWarm.push(await timeUntil(context, bare.url, 'h1'));
    times.appWarm.push(await timeUntil(context, app.url, '[role=tab]'));
    await context.close();
  }

  for (const [label, floor, own] of [
    ['cold', times.bareCold, times.appCold],
    ['warm', times.bareWarm, times.appWarm],
  ] as const) {
    printLine(`A bare page of the same toolkit, ${label}`, `${Math.round(median(floor))} ms`, '1.0 x');
    printLine(
      `The first useful frame of the app, ${label}`,
      `${Math.round(median(own))} ms`,
      `${(median(own) / median(floor)).toFixed(1)} x`,
    );
  }
  await Promise.all([browser.close(), bare.close(), app.close()]);
};
