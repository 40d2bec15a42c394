import type { Page } from '@playwright/test';

// The script is a string, because the walk runs under tsx, which wraps functions in a helper that the page doesn't have.
const shiftDate = (offset: number) => `{
  const RealDate = (window.RealDate ??= Date);
  const now = () => RealDate.now() + ${offset};
  window.Date = new Proxy(RealDate, {
    construct: (_, parts, target) => Reflect.construct(RealDate, parts.length > 0 ? parts : [now()], target),
    get: (_, key) => (key === 'now' ? now : RealDate[key]),
  });
}`;

/**
 * Lets the browser's clock run on from `time`, also after a reload. Playwright's own clock would replace animation
 * frames with timers. A screen that slides in then seems to stand still between two real frames, and a click misses.
 */
export const setBrowserTime = async (page: Page, time: Date) => {
  const script = shiftDate(time.getTime() - Date.now());
  await page.context().addInitScript(script);
  await page.evaluate(script);
};
