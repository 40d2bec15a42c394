import relativeTime from 'dayjs/plugin/relativeTime';

import { dayjs, localizedDate } from './dateLocale';

dayjs.extend(relativeTime);

/** Formats as "3 hours ago". A server whose clock is ahead would otherwise give "in a few seconds". */
export const formatTimeAgo = (date: Date, locale: string) => {
  const now = Date.now();
  return localizedDate(Math.min(date.getTime(), now), locale).from(now);
};
