import type { Locator, Page } from '@playwright/test';

import { expect } from '../guide';

type Name = string | RegExp;

/**
 * Where two buttons have the name, the page freezes for half a minute or more, as if the app had stopped: Playwright looks
 * for short selectors that tell them apart, and only then says so. The banner's "Fermer" is often the second one.
 */
export const button = (scope: Page | Locator, name: Name) => scope.getByRole('button', { name, exact: true });
export const field = (page: Page, name: Name) => page.getByRole('textbox', { name, exact: true });
export const checkbox = (page: Page, name: Name) => page.getByRole('checkbox', { name, exact: true });
export const heading = (page: Page, name: Name) => page.getByRole('heading', { name, exact: true });

/** Presses the buttons one after the other. */
export const press = async (scope: Page | Locator, ...names: Name[]) => {
  for (const name of names) await button(scope, name).click();
};

/** Ends a double press that began with the last click, when what that has brought up already lies under the pointer. */
export const pressAgainAtOnce = async (page: Page) => {
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
};

/** Takes the texts by the names of their fields. */
export const fill = async (page: Page, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
};

/** The banner lies over the header's buttons, so it is closed. */
export const expectBanner = async (page: Page, text: Name) => {
  const banner = page.getByRole('alert').filter({ hasText: text });
  await banner.getByRole('button').click();
  await expect(banner).toBeHidden();
};

/** Presses `opener` and picks one of the server's demo images for each scene. */
export const addPhotos = async (page: Page, opener: Locator, scenes: string[]) => {
  const files = await Promise.all(
    scenes.map(async (scene) => ({
      name: `${scene}.png`,
      mimeType: 'image/png',
      buffer: await (await page.request.get(`/images/${scene}/1.png`)).body(),
    })),
  );
  const chooser = page.waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(files);
};
