/*
 * Formats an event's next date in the current language, with the calculation handed to `useClock`
 * as a callback.
 */
import { useClock } from '@/core/time/useClock';
import { useTranslation } from '@/localisation/useTranslation';

import type { Event } from './Event';
import { formatNextDate } from './itemFacts';

export const useNextDateText = (event: Event) => {
  const { t, locale } = useTranslation();
  return useClock(() => formatNextDate(event, t, locale));
};
