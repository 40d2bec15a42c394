import type { Page } from '@playwright/test';

import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { tab } from './guide';

export const VENUE_LINK = `/category/bouchons/item/${LIVELY_VENUE.slug}`;

/** A game is half an hour old, so no betting window closes and no ranking changes during a run. */
export const NOW = new Date('2030-05-15T10:30:00Z');

/** Leads from the venue's screen through the terms to its running tournament. */
export const openTournament = async (page: Page) => {
  await tab(page, 'Pronostics').click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Commencer à pronostiquer' }).click();
  await page.getByRole('button', { name: 'Trophée des Gones' }).click();
};
