import type { Item } from '@/catalogue/items/Item';
import type { Coordinates } from '@/core/distance/Coordinates';

/** In metres. Wide, so that a whole country can bet on the games of a venue. */
export const pronosticsNearRadio = 3_000_000;

export const userIsNearVenueForPronostics = (
  { item }: { item?: Item | null },
  { userLocation }: { userLocation?: Coordinates | null },
) => !!item?.isInRange(userLocation, pronosticsNearRadio);
