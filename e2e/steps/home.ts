import type { Page } from '@playwright/test';

import { expect, pressOn } from '../guide';
import { heading, press } from './controls';

export const search = async (page: Page, term: string) => {
  await press(page, /^Recherche/);
  await page.getByRole('searchbox').fill(term);
  await pressOn(page.getByRole('searchbox'), 'Enter');
};

/** Leads from the home screen to the item with that name. */
export const openBySearch = async (page: Page, name: string) => {
  await search(page, name);
  await press(page, new RegExp(`${name} .*, Lyon$`));
  await expect(heading(page, name)).toBeVisible();
};
