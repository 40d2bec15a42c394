import { AxeBuilder } from '@axe-core/playwright';
import { test as base, type BrowserContext, expect, type Locator, type Page } from '@playwright/test';

import { startServer } from '../server/index';
import { ServerControl } from '../server/ServerControl';
import { findProp } from './findProp';
import { NOW } from './NOW';
import { setBrowserTime } from './setBrowserTime';
import { signInScript } from './signInScript';

export { expect };

declare global {
  interface Window {
    signIn(user: object): Promise<void>;
  }
}

/** The server of a journey, with the operations that involve a browser too. */
export class Guide extends ServerControl {
  /** Persists a session and the confirmed age, so that the next `page.goto` launches the app signed in. */
  async signIn(page: Page, email: string) {
    const user = await this.getSignedInUser(email);
    await page.goto(`${this.url}/pages/about`);
    await page.addScriptTag({ content: await signInScript() });
    await page.evaluate((record) => window.signIn(record), user);
  }

  /** Launches the app signed in as a demo account, and waits for the requests of the launch. */
  async startAs(page: Page, email: string, path = '/') {
    await this.signIn(page, email);
    await page.goto(path);
    await untilLaunched(page);
  }

  /** Moves the server and the browser to another day than `NOW`. It resets the demo data, so it has to come first. */
  async resetAt(page: Page, now: Date) {
    await this.reset(now);
    await setBrowserTime(page, now);
  }
}

/** Journeys run in French on a phone-sized touch screen, unless a file or group passes these to `test.use`. */
export const inEnglish = { locale: 'en-GB' };
export const onDesktop = { viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false };

export const ageQuestion = (page: Page) => page.getByRole('dialog', { name: /\b18\b/ });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export const goToTab = async (page: Page, name: string) => {
  await tab(page, name).click();
  await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
};

/** Waits for the home tab. Every launch as a guest may show the landing screen first. */
export const skipLanding = async (page: Page) => {
  const skip = page.getByRole('button', { name: /^(Passer|Skip)$/ });
  await expect(skip.or(tab(page, 'Ulvara'))).toBeVisible();
  if (await skip.isVisible()) await skip.click();
  await expect(tab(page, 'Ulvara')).toBeVisible();
};

const LIST_OPEN_REQUESTS = `Object.entries(${findProp('store')}.getState())
  .filter(([name, request]) =>
    ['fetchAppDataRequest', 'fetchCategoriesItemsRequest'].includes(name)
      ? !request.success && !request.error
      : request?.sending)
  .map(([name]) => name)`;

/**
 * The launch sends its requests one after the other, long after the first screen shows. A late one would raise the
 * loader under a key press, use up a fault that was meant for another request, or end up in a recording.
 */
export const untilLaunched = (page: Page) =>
  expect(async () => expect(await page.evaluate(LIST_OPEN_REQUESTS)).toEqual([])).toPass({
    timeout: 60_000,
    intervals: [100],
  });

/** Launches the app for the first time, and waits for nothing beyond the age question. */
export const confirmAge = async (page: Page, path = '/') => {
  await page.goto(path);
  await ageQuestion(page)
    .getByRole('button', { name: /^(Oui|Yes)$/ })
    .click();
};

/** Launches the app for the first time, as a guest. It ends on the home tab, or wherever the link `path` leads. */
export const startAsAdult = async (page: Page, path = '/') => {
  await confirmAge(page, path);
  if (path !== '/') return;
  await skipLanding(page);
  await untilLaunched(page);
};

/** The history follows the app a moment later, which a person never notices but a test does. */
export const expectDepth = (page: Page, depth: number) =>
  expect.poll(() => page.evaluate(() => history.state?.depth ?? 0)).toBe(depth);

/** Presses the browser's Back, once the history has an entry for each of the `depth` things that it can close. */
export const goBack = async (page: Page, depth = 1) => {
  await expectDepth(page, depth);
  await page.goBack();
};

/** Unlike a click, `focus` and `press` don't wait, and have no effect on a control that is covered or still hidden. */
export const focusOn = (control: Locator) =>
  expect(async () => {
    await control.focus();
    await expect(control).toBeFocused({ timeout: 250 });
  }).toPass({ timeout: 30_000 });

export const pressOn = async (control: Locator, key: string) => {
  await focusOn(control);
  await control.press(key);
};

/** Grants the location permission and moves the device. Without this call the permission is denied. */
export const setPosition = async (page: Page, position: { latitude: number; longitude: number }) => {
  const { latitude, longitude } = position;
  await page.context().setGeolocation({ latitude, longitude });
  await page.context().grantPermissions(['geolocation']);
};

const setOnline = async (page: Page, isOnline: boolean) => {
  await page.context().setOffline(!isOnline);
  await page.waitForFunction((expected) => navigator.onLine === expected, isOnline);
};

export const goOffline = (page: Page) => setOnline(page, false);
export const goOnline = (page: Page) => setOnline(page, true);

/** A browser page that nobody sees is an app in the background. */
export const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Leaves the app in the background until `time`. */
export const returnAt = async (page: Page, time: Date) => {
  await setVisibility(page, 'hidden');
  await setBrowserTime(page, time);
  await setVisibility(page, 'visible');
};

const WCAG_A_AND_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Checks what is on screen against WCAG levels A and AA. It retries, since text that is fading in lacks contrast. */
export const expectAccessible = (page: Page) =>
  expect(async () => {
    // Describing the elements that pass would take most of the time.
    const axe = new AxeBuilder({ page }).options({ resultTypes: ['violations'] }).withTags(WCAG_A_AND_AA);
    // The default mode opens a second page for every check, which only frames of other origins need.
    const { violations } = await axe.setLegacyMode().analyze();
    const faults = violations.flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)}\n${failureSummary}`),
    );
    expect(faults).toEqual([]);
  }).toPass({ timeout: 60_000 });

/** Resolves to everything that the app has persisted so far, joined into one string. */
export const persistedText = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve, reject) => {
        const opening = indexedDB.open('keyValueStore');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const reading = opening.result.transaction('texts').objectStore('texts').getAll();
          reading.onerror = () => reject(reading.error);
          reading.onsuccess = () => {
            opening.result.close();
            resolve(reading.result.join('\n'));
          };
        };
      }),
  );

/** Returns a list that grows by the URL of each later request that contains `part`. */
export const recordRequests = (page: Page, part: string) => {
  const urls: string[] = [];
  page.on('request', (request) => request.url().includes(part) && urls.push(request.url()));
  return urls;
};

/** Holds back the requests to `url`, so that a state lasts until the journey calls the returned function. */
export const holdRequests = async (page: Page, url: string | RegExp) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(url, (route) => released.then(() => route.continue()));
  return release;
};

/** Lets the server handle the next request to `url`, but loses its response. */
export const loseResponse = (page: Page, url: string | RegExp) =>
  page.route(
    url,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Like `loseResponse`, but a gateway says so, and the client doesn't repeat the request. */
export const loseResponseForGood = (page: Page, url: string | RegExp) =>
  page.route(
    url,
    async (route) => {
      await route.fetch();
      await route.fulfill({ status: 502 });
    },
    { times: 1 },
  );

/**
 * A modal screen waits for two frames, transparent and near the bottom edge, before it slides in. Playwright takes that
 * for visible and at rest, and the button that it presses has moved on by the release. Nobody can aim at a screen that
 * is still fading in, so this rule makes a click wait for it.
 */
const ignoreWhatSlidesIn = (context: BrowserContext) =>
  context.addInitScript(() => {
    const sheet = new CSSStyleSheet();
    const sliding = '[style*="opacity: 0"][style*="translateY"]:not([style*="translateY(0px)"])';
    sheet.replaceSync(`${sliding}, ${sliding} * { pointer-events: none !important }`);
    document.adoptedStyleSheets.push(sheet);
  });

/**
 * Playwright presses faster than any person, and the app ignores a press on what nobody can have seen yet. So for the
 * page each click or key comes a second after the one before. Only the second half of a double click follows at once,
 * however busy the machine is.
 */
const pressCalmly = (context: BrowserContext) =>
  context.addInitScript(() => {
    const readTime = Object.getOwnPropertyDescriptor(Event.prototype, 'timeStamp')?.get;
    let pauses = 0;
    let clickTime = 0;
    const setClickTime = (click: MouseEvent) => {
      if (click.detail > 1) clickTime += 100;
      else clickTime = readTime?.call(click) + (pauses += 1000);
    };
    addEventListener('click', setClickTime, { capture: true });
    const setKeyTime = (press: KeyboardEvent) =>
      Object.defineProperty(press, 'timeStamp', { value: press.timeStamp + (pauses += 1000) });
    addEventListener('keydown', setKeyTime, { capture: true });
    Object.defineProperty(MouseEvent.prototype, 'timeStamp', {
      get(this: MouseEvent) {
        return this.type === 'click' ? clickTime : readTime?.call(this);
      },
    });
  });

const collectErrors = (context: BrowserContext, errors: Error[]) =>
  context.on('weberror', (event) => errors.push(event.error()));

type TestFixtures = {
  /** Tells the time of the server and the browsers, which runs on from `NOW`. */
  now: () => Date;
  guide: Guide;
  /** Uncaught errors of all pages, which fail the journey. A journey that provokes one removes it from this list. */
  pageErrors: Error[];
  /** A second person's page, in a browser context of its own against the same server. */
  otherPage: Page;
};

type WorkerFixtures = { webRoot: string; server: Guide };

/** Every worker has its own server, and every test starts from fresh demo data at the same time of the same day. */
export const test = base.extend<TestFixtures, WorkerFixtures>({
  webRoot: ['dist/web', { scope: 'worker', option: true }],
  server: [
    async ({ webRoot }, use) => {
      const { url, close } = await startServer({ port: 0, webRoot, fresh: true });
      await use(new Guide(url));
      await close();
    },
    { scope: 'worker' },
  ],
  context: async ({ context }, use) => {
    await ignoreWhatSlidesIn(context);
    await pressCalmly(context);
    await use(context);
  },
  baseURL: async ({ server }, use) => use(server.url),
  now: async ({}, use) => {
    const offset = NOW.getTime() - Date.now();
    await use(() => new Date(Date.now() + offset));
  },
  guide: [
    async ({ server, page, now }, use) => {
      await server.reset(now());
      await setBrowserTime(page, now());
      await use(server);
      // A route handler that is still running when its page closes would fail the journey.
      if (!page.isClosed()) await page.unrouteAll({ behavior: 'ignoreErrors' });
    },
    { auto: true },
  ],
  pageErrors: [
    async ({ context }, use) => {
      const errors: Error[] = [];
      collectErrors(context, errors);
      await use(errors);
      expect(errors, 'uncaught errors in the page').toEqual([]);
    },
    { auto: true },
  ],
  otherPage: async ({ browser, pageErrors, now }, use) => {
    const context = await browser.newContext();
    await ignoreWhatSlidesIn(context);
    await pressCalmly(context);
    collectErrors(context, pageErrors);
    const page = await context.newPage();
    await setBrowserTime(page, now());
    await use(page);
    await context.close();
  },
});
