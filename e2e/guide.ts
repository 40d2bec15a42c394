import { test as base, type Page } from '@playwright/test';

import { DEMO_PASSWORD } from '../server/demo/accounts';
import { startServer } from '../server/index';
import { signInScript } from './signInScript';

/** What a test can have the server do, beside what the app asks of it. */
class Guide {
  constructor(readonly url: string) {}

  private async send(path: string, body: object) {
    const response = await fetch(`${this.url}${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    const answer = await response.json();
    if (!response.ok) throw new Error(`${path}: ${JSON.stringify(answer)}`);
    return answer;
  }

  reset = () => this.send('/stand-in/reset', {});

  /** What the next requests get whose address holds `path`: a status, a delay in milliseconds, or no answer. */
  fail = (fault: {
    path: string;
    status?: number;
    body?: string;
    delay?: number;
    drop?: boolean;
    times?: number;
  }) => this.send('/stand-in/faults', fault);

  expireTokens = () => this.send('/stand-in/expire-tokens', {});

  async getToken(email: string, password = DEMO_PASSWORD) {
    return (await this.send('/api/oauth/login', { email, password })).data;
  }

  async requestResetLink(email: string): Promise<string> {
    await this.send('/api/account/password/send_reset_email', { email, request_source: 'mobile' });
    const { data } = await (await fetch(`${this.url}/stand-in/mails`)).json();
    const { pathname, search } = new URL(data.at(-1).link);
    return pathname + search;
  }

  /** Leaves the browser as the app leaves it when somebody has signed in. */
  async signIn(page: Page, email: string) {
    const authentication = await this.getToken(email);
    const headers = { Authorization: `Bearer ${authentication.access_token}` };
    const { data: user } = await (await fetch(`${this.url}/api/account/user`, { headers })).json();
    await page.goto(`${this.url}/pages/about`);
    await page.addScriptTag({ content: await signInScript() });
    await page.evaluate((record) => window.signIn(record), { ...user, authentication });
  }
}

declare global {
  interface Window {
    signIn(user: object): Promise<void>;
  }
}

/** All that the app has put on the device so far, as one text. */
export const keptTexts = (page: Page) =>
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

/** Every worker has a server of its own, and every test finds the demo city as it was at the start. */
export const test = base.extend<{ guide: Guide }, { server: Guide }>({
  server: [
    // The library reads the names of the fixtures that are needed from this pattern.
    async ({}, use) => {
      const { url, close } = await startServer({ port: 0, webRoot: 'dist/web', fresh: true });
      await use(new Guide(url));
      await close();
    },
    { scope: 'worker' },
  ],
  guide: [
    async ({ server }, use) => {
      await server.reset();
      await use(server);
    },
    { auto: true },
  ],
  baseURL: async ({ server }, use) => use(server.url),
});

export { expect } from '@playwright/test';
