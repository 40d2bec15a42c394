import type { Page } from '@playwright/test';

import { expect, goToTab, pressOn } from '../guide';
import { button, field, press } from './controls';

/** Finds a post or a comment by its text. */
export const entry = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });

/** Leads from an item's screen to its wall, accepting the terms and following the item if need be. */
export const passGates = async (page: Page) => {
  await goToTab(page, 'Espace Fan');
  await page.getByRole('checkbox').click();
  await button(page, /^(Continuer|Ajouter aux favoris)$/)
    .last()
    .click();
  await expect(button(page, 'Écrire un post...')).toBeVisible();
};

export const writePost = async (page: Page, text: string) => {
  await press(page, 'Écrire un post...');
  await page.getByRole('textbox').fill(text);
  await press(page, 'Publier');
};

export const openPost = async (page: Page, text: string) => {
  await pressOn(button(entry(page, text), /^Ouvrir le post/), 'Enter');
  await expect(field(page, 'Écrire un commentaire...')).toBeVisible();
};
