import { getDateRange } from '@/core/dates/dateRanges';
import { formatKilometersDistance } from '@/core/distance/formatKilometersDistance';
import { translatorFor } from '@/localisation/i18n';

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
export const formatNextDate = ({ nextUpcomingDate: next }: Pick<Event, 'nextUpcomingDate'>, locale: string) =>
  (next && getDateRange(next.startingAt, next.endingAt, locale)) ||
  translatorFor(locale)('no_upcoming_event');
