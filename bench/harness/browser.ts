import { type Browser, chromium, type Page } from '@playwright/test';

import { findProp } from '../../e2e/findProp';
import { Guide } from '../../e2e/guide';
import { installBrowser } from '../../scripts/browser.mjs';
import { buildWeb } from '../../scripts/prepare.mjs';
import { startServer } from '../../server/index';

export const PHONE = { viewport: { width: 390, height: 844 }, locale: 'fr-FR' };

/**
 * Gives `run` a browser and a server with fresh demo data, on which the helpers of the journeys work. The app is a
 * production build that is not minified, because `countCalls` needs the names of its functions.
 */
export const withBrowser = async (
  run: (browser: Browser, guide: Guide) => Promise<void>,
  args: string[] = [],
) => {
  const webRoot = await buildWeb('unminified', '', { minify: false });
  const server = await startServer({ port: 0, webRoot, fresh: true });
  const browser = await chromium.launch({ executablePath: await installBrowser(), args });
  try {
    await run(browser, new Guide(server.url));
  } finally {
    await browser.close();
    await server.close();
  }
};

export const withApp = (run: (page: Page, guide: Guide) => Promise<void>) =>
  withBrowser(async (browser, guide) => run(await browser.newPage({ ...PHONE, baseURL: guide.url }), guide));

// Scripts for the page are strings, because tsx wraps named functions in a helper that the page doesn't have.

/** These return scripts for `page.evaluate` and `timeUntil`. */
export const inPage = {
  store: findProp('store'),
  firstCard: `document.querySelector('[role=group] [role=button]')`,
  /** These are the listeners of all mounted `useSelector` hooks. */
  selectors: `${findProp('value?.subscription')}.getListeners().get()`,
  dispatch: (action: object) => `void ${findProp('store')}.dispatch(${JSON.stringify(action)})`,
  /** Calls a bound action creator, and waits for its request if it sends one. */
  call: (creator: string, ...args: unknown[]) =>
    `Promise.resolve(${findProp(`value?.${creator}`)}(...${JSON.stringify(args)})).then((result) => {
      if (result?.error) throw new Error('The request of ${creator} failed.');
    })`,
  navigate: (route: string, params?: object) =>
    `${findProp('navigation')}.navigate('${route}', ${JSON.stringify(params)})`,
  click: (selector: string) => `document.querySelector(${JSON.stringify(selector)}).click()`,
  hasHeading: (text: string) =>
    `[...document.querySelectorAll('[role=heading]')].some((h) => h.textContent === ${JSON.stringify(text)})`,
  shows: (text: string) => `document.body.textContent.includes(${JSON.stringify(text)})`,
};

/** Runs the script `act` and resolves to the milliseconds until a DOM change makes `condition` true. */
export const timeUntil = (page: Page, act: string, condition: string) =>
  page.evaluate<number>(`new Promise((resolve, reject) => {
    if (${condition}) throw new Error('The condition was true before the action.');
    setTimeout(() => reject(new Error('The condition never became true.')), 30000);
    const start = performance.now();
    new MutationObserver((_, observer) => {
      if (!(${condition})) return;
      observer.disconnect();
      resolve(performance.now() - start);
    }).observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
    ${act};
  })`);
