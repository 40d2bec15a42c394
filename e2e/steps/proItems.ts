import type { Page } from '@playwright/test';

import { demoAccounts } from '../../server/demo/accounts';
import { goToTab, type Guide } from '../guide';
import { button, press } from './controls';

/** Launches the app as the professional, and opens one of her lists. */
export const openOwnItems = async (page: Page, guide: Guide, list: string, preferences = 'Préférences') => {
  await guide.startAs(page, demoAccounts.professional);
  await goToTab(page, preferences);
  await press(page, list);
};

/** This needs a desktop window: on a touch screen the browser's own picker opens, which a journey can't operate. */
export const pickDate = async (page: Page, label: string, row: number, value: string) => {
  await button(page, new RegExp(`^${label}`))
    .nth(row)
    .click();
  await page.getByRole('dialog').getByLabel(label).and(page.locator('input')).fill(value);
  await press(page, 'Ok');
};
