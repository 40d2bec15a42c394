import { defineConfig } from '@playwright/test';

import workers from './workers.js';

// The workers run the server, whose demo data must be in the browser's time zone.
process.env.TZ = 'Europe/Paris';

/** Journeys run on a phone-sized screen. The timeouts are generous because all other checks run at the same time. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  // Every test starts from fresh demo data, so one long file can be spread over all workers.
  fullyParallel: true,
  workers: workers.browsers,
  retries: 0,
  forbidOnly: Boolean(process.env.CI),
  timeout: 240_000,
  expect: { timeout: 20_000 },
  // The dot reporter prints failures last, where they survive a log that is cut in the middle.
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['dot'], ['json']] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 30_000,
    hasTouch: true,
    isMobile: true,
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.BROWSER_PATH,
      args: ['--disable-background-networking', '--disable-component-update'],
    },
  },
});
