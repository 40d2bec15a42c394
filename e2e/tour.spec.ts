import type { Page } from '@playwright/test';

import { expect, expectAccessible, goOffline, goOnline, test } from './guide';
import { legs } from './tour/legs';
import type { Stop, Target } from './tour/Stop';
import { Tour } from './tour/Tour';

type Outage = {
  begin: (page: Page) => Promise<unknown>;
  end: (page: Page) => Promise<unknown>;
  /** The stops of these names don't open, and the banner says why. */
  refused: RegExp;
};

const outages: Record<string, Outage> = {
  'without network': {
    begin: goOffline,
    end: goOnline,
    refused:
      /^(itemDirections|web-browser|newPlace|newEvent|userProfile.*|(item|tournament|myPlaces)-.*|event-place)$/,
  },
  'while the server fails': {
    begin: (page) => page.route('**/api/**', (route) => route.fulfill({ status: 500, json: {} })),
    end: (page) => page.unrouteAll({ behavior: 'wait' }),
    refused: /^userProfile$/,
  },
};

const banner = (page: Page) => page.getByRole('alert').filter({ has: page.getByRole('button') });

/** Whether there is a banner doesn't matter. */
const closeBanner = (page: Page) =>
  expect
    .poll(
      () =>
        banner(page)
          .getByRole('button')
          .evaluateAll((buttons: HTMLElement[]) => buttons.map((button) => button.click())),
      { intervals: [400] },
    )
    .toEqual([]);

/** The body of the screen or tab page on top has a text, a picture or a field. Its header doesn't count. */
const expectContent = (page: Page) =>
  page.waitForFunction(() => {
    const body = [...document.querySelectorAll<HTMLElement>('[data-takes-focus], [role=tabpanel]')].findLast(
      (element) => !element.closest('[inert], [aria-hidden=true]'),
    );
    return body?.innerText.trim() || body?.querySelector('img, canvas, iframe, input, textarea');
  });

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // The API client waits 1, 2 and 4 seconds between its tries, which would add up to minutes.
    const { setTimeout } = window;
    const isRetry = (delay = 0) => !navigator.onLine && [1000, 2000, 4000].includes(delay);
    Object.assign(window, {
      setTimeout: (run: TimerHandler, delay?: number, ...parameters: unknown[]) =>
        setTimeout(run, isRetry(delay) ? 0 : delay, ...parameters),
    });
    // A banner can come at any moment of an outage, and lies over the header's buttons until it is closed.
    const sheet = new CSSStyleSheet();
    sheet.replaceSync('[role=alert], [role=alert] * { pointer-events: none !important }');
    document.adoptedStyleSheets.push(sheet);
  }),
);

for (const leg of legs) {
  test(`each screen of the leg "${leg.name}" survives outages and an expired token, and is accessible`, async ({
    page,
    guide,
  }) => {
    // A leg opens up to 30 screens three times each.
    test.setTimeout(900_000);
    const tour = new Tour(page);

    const openDuring = async ({ begin, end, refused }: Outage, stop: Stop, from: Target) => {
      // A request that is still on its way when the outage begins may never be reported as ended.
      await tour.expectLoaded();
      await begin(page);
      if (refused.test(stop.name)) {
        await tour.take(stop.open.slice(0, 1));
        await expect(banner(page)).toBeVisible();
        await tour.expectOn(from);
      } else {
        await tour.take(stop.open);
        await tour.expectOn(stop.shows);
        await tour.expectLoaded();
        await expectContent(page);
        await tour.close(stop, from);
      }
      await tour.expectLoaded();
      await end(page);
      await closeBanner(page);
    };

    const visit = () => expectAccessible(page);
    const laterScreens = page.waitForEvent('requestfinished', {
      predicate: (request) => request.url().includes('laterScreens'),
      timeout: 0,
    });
    await (leg.as ? guide.startAs(page, leg.as) : tour.launch({ visit }));
    await laterScreens;
    await tour.expectLoaded();

    await tour.walk(leg.stops, {
      // The outages come first, so that they meet a screen whose data have never been loaded.
      async before(stop, from) {
        if (stop.isGate || stop.shows.role === 'dialog') return;
        for (const [label, outage] of Object.entries(outages))
          await test.step(`${stop.name} ${label}`, () => openDuring(outage, stop, from));
        await tour.expectLoaded();
        await guide.expireTokens();
      },
      visit,
    });
  });
}
