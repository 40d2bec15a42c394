import { chromium } from '@playwright/test';

import { installBrowser } from '../scripts/browser.mjs';
import { isLate, openLongLists, watchFrames } from './harness/frames';
import { printLine } from './harness/report';

/** In points: a page of 100 rows. */
const FLICK = 8500;
/** In points a second. */
const SPEED = 8000;
const FLICKS = 8;

/** Compares the kit's paged list of cells with a plain React Native list that has one text per row. */
export const measure = async () => {
  const browser = await chromium.launch({ executablePath: await installBrowser() });
  const page = await openLongLists(browser);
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
    const late = frames.filter(isLate);
    printLine(`Scrolling ${name}: frames over 16 ms`, `${late.length}`, `of ${frames.length}`);
  }
};
