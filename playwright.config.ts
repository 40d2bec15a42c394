import { defineConfig } from '@playwright/test';

/** Journeys on a phone-sized screen, each against a server of its own with fresh demo data. */
export default defineConfig({
  testDir: 'e2e',
  workers: 3,
  retries: 0,
  forbidOnly: Boolean(process.env.CI),
  timeout: 30_000,
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['line'], ['json']] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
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
