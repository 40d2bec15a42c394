import type { Page } from '@playwright/test';

import { shiftDate } from './shiftDate';

/**
 * Lets the browser's clock run on from `time`, also after a reload. Playwright's own clock would replace animation
 * frames with timers. A screen that slides in then seems to stand still between two real frames, and a click misses.
 */
export const setBrowserTime = async (page: Page, time: Date) => {
  const script = shiftDate(time.getTime() - Date.now());
  await page.context().addInitScript(script);
  await page.evaluate(script);
};
