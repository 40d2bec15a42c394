import type { Browser, Page } from '@playwright/test';
import { join } from 'node:path';

import { buildWeb } from '../../scripts/prepare.mjs';

/** In milliseconds. At 60 frames a second, with some tolerance, a longer frame is visible as jank. */
const LONGEST_FRAME = 17.5;

/** Resolves after `duration` to the length of each frame. */
export const watchFrames = (page: Page, duration: number) =>
  // The script is a string, because tsx wraps named functions in a helper that the page doesn't have.
  page.evaluate<number[]>(`new Promise((resolve) => {
    const times = [];
    requestAnimationFrame(function note(now) {
      times.push(now);
      if (now - times[0] < ${duration}) requestAnimationFrame(note);
      else resolve(times.slice(1).map((time, index) => time - times[index]));
    });
  })`);

export const isLate = (frame: number) => frame > LONGEST_FRAME;

/** Opens the gallery's long lists. The one of plain texts is the baseline for all scrolling. */
export const openLongLists = async (browser: Browser) => {
  const root = await buildWeb('gallery', 'app/ui/gallery/index');
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.route('http://gallery/**', (route) => {
    const { pathname } = new URL(route.request().url());
    return route.fulfill({ path: join(root, pathname === '/' ? 'index.html' : pathname) });
  });
  await page.goto('http://gallery/?page=Long+lists');
  return page;
};
