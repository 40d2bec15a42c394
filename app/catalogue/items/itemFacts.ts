import { getDateRange } from '@/core/dates/dateRanges';
import { formatKilometersDistance } from '@/core/distance/formatKilometersDistance';
import type { Translate } from '@/localisation/Translate';

import type { Event } from './Event';
import type { ItemPropType } from './ItemFactory';

/** Formats as "Croix-Rousse | 1.2 km". */
export const formatLocation = (
  { addressData }: Pick<ItemPropType, 'addressData'>,
  distance: number | null | undefined,
  locale: string,
) =>
  [addressData?.district || addressData?.city, formatKilometersDistance(distance, locale)]
    .filter(Boolean)
    .join(' | ');

/** Formats the next date of an event, or says that there is none. */
export const formatNextDate = (
  { nextUpcomingDate: next }: Pick<Event, 'nextUpcomingDate'>,
  t: Translate,
  locale: string,
) => (next && getDateRange(next.startingAt, next.endingAt, locale)) || t('no_upcoming_event');
