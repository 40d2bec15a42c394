import type { Page } from '@playwright/test';

import { demoAccounts } from '../../server/demo/accounts';
import { LIVELY_VENUE } from '../../server/demo/livelyVenue';
import { expect, type Guide, setPosition, tab } from '../guide';

export const VENUE_NAME = 'Chez Marthe et Gustin';
export const VENUE_LINK = `/category/bouchons/item/${LIVELY_VENUE.slug}`;

/** Moves the device that many metres north of the venue's door. */
export const standAway = async (page: Page, guide: Guide, metres: number) => {
  const { address } = await guide.callApi(`core/data/places/${LIVELY_VENUE.id}`, {
    as: demoAccounts.newcomer,
  });
  await setPosition(page, { latitude: address.lat + metres / 111_195, longitude: address.lng });
};

/** These tabs arrive late and move the others aside. The events only come to a device that is near the venue. */
export const untilAllTabs = async (page: Page) => {
  for (const name of ['Événements', 'Pronostics']) await expect(tab(page, name)).toBeVisible();
};
