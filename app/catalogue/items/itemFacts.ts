import { getDateRange } from '@/core/dates/dateRanges';
import { formatKilometersDistance } from '@/core/distance/formatKilometersDistance';
import type { Translate } from '@/localisation/Translate';

import type { Event } from './Event';
import type { ItemPropType } from './ItemFactory';

/** Formats as "Croix-Rousse | 1km", without the distance while it is unknown. */
export const formatLocation = (
  { addressData }: Pick<ItemPropType, 'addressData'>,
  distance: number | undefined,
  locale: string,
) =>
  [
    addressData?.district || addressData?.city,
    distance !== undefined && formatKilometersDistance(distance, locale),
  ]
    .filter(Boolean)
    .join(' | ');

/** Formats the next date of an event, or says that there is none. */
export const formatNextDate = (
  { nextUpcomingDate: next }: Pick<Event, 'nextUpcomingDate'>,
  t: Translate,
  locale: string,
) => (next && getDateRange(next.startingAt, next.endingAt, locale)) || t('no_upcoming_event');
