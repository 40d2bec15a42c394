import { chromium, type Page } from '@playwright/test';
import { join } from 'node:path';

import { installBrowser } from '../scripts/browser.mjs';
import { buildWeb } from '../scripts/prepare.mjs';
import { printLine } from './harness/report';

/** In points: a page of 100 rows. */
const FLICK = 8500;
/** In points a second. */
const SPEED = 8000;
const FLICKS = 20;
/** In milliseconds. At 60 frames a second, with some tolerance, a longer frame is visible as jank. */
const LONGEST_FRAME = 17.5;

/** Resolves after `duration` to the length of each frame. */
const watchFrames = (page: Page, duration: number) =>
  // The script is a string, because tsx wraps named functions in a helper that the page doesn't have.
  page.evaluate<number[]>(`new Promise((resolve) => {
    const times = [];
    requestAnimationFrame(function note(now) {
      times.push(now);
      if (now - times[0] < ${duration}) requestAnimationFrame(note);
      else resolve(times.slice(1).map((time, index) => time - times[index]));
    });
  })`);

/** Compares the kit's paged list of cells with a plain React Native list that has one text per row. */
export const measure = async () => {
  const root = await buildWeb('gallery', 'app/ui/gallery/index');
  const browser = await chromium.launch({ executablePath: await installBrowser() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.route('http://gallery/**', (route) => {
    const { pathname } = new URL(route.request().url());
    return route.fulfill({ path: join(root, pathname === '/' ? 'index.html' : pathname) });
  });
  await page.goto('http://gallery/?page=Long+lists');
  const devTools = await page.context().newCDPSession(page);

  const lists = ['2,000 plain texts', '2,000 cells, page by page'].map((name) => ({
    name,
    frames: [] as number[],
  }));
  // The lists take turns, so that other load on the machine affects both.
  for (let turn = 0; turn < FLICKS; turn++) {
    for (const { name, frames } of lists) {
      const list = page.getByTestId(name);
      await list.evaluate((element) => element.scrollIntoView());
      const { x = 0, y = 0 } = (await list.boundingBox()) ?? {};
      const watching = watchFrames(page, (1000 * FLICK) / SPEED);
      await devTools.send('Input.synthesizeScrollGesture', {
        x: x + 100,
        y: y + 300,
        yDistance: -FLICK,
        speed: SPEED,
        gestureSourceType: 'mouse',
      });
      frames.push(...(await watching));
    }
  }
  await browser.close();

  for (const { name, frames } of lists) {
    const late = frames.filter((duration) => duration > LONGEST_FRAME);
    printLine(`Scrolling ${name}: frames over 16 ms`, `${late.length}`, `of ${frames.length}`);
  }
};
