/*
 * Words a route's distance and duration for the given locale. `routeTexts` turns minutes into
 * seconds and leaves their formatting to `formatDuration`.
 */
import { fallbackLanguage, translatorFor } from '@/localisation/i18n';

import type { DrivingRoute } from './directionsApi';

/** Formats as "1 h 2 min". Leftover seconds are dropped. */
export const formatDuration = (seconds = 0, locale = fallbackLanguage) => {
  const t = translatorFor(locale);
  const minutesSuffix = t('general_time_duration_minutes_suffix_text');
  // Days are not capped, while hours and minutes wrap at 24 and 60. 3725 seconds are 62 whole
  // minutes, so they give 1 hour and 62 % 60 = 2 minutes.
  const units = [
    { count: Math.floor(seconds / 86_400), suffix: t('general_time_duration_days_suffix_text') },
    { count: Math.floor(seconds / 3600) % 24, suffix: t('general_time_duration_hours_suffix_text') },
    { count: Math.floor(seconds / 60) % 60, suffix: minutesSuffix },
  ];
  // Units of zero are left out, so 3600 reads "1 h". Below a minute nothing remains, and the
  // fallback applies.
  const parts = units.filter(({ count }) => count > 0).map(({ count, suffix }) => `${count} ${suffix}`);
  return parts.join(' ') || `0 ${minutesSuffix}`;
};

/** A length or duration of 0 has an empty text. */
export const routeTexts = ({ distance, duration }: Omit<DrivingRoute, 'coordinates'>, locale: string) => {
  const t = translatorFor(locale);
  const length = distance < 1 ? `${(distance * 1000).toFixed(2)}m` : `${distance.toFixed(2)}km`;
  return {
    distanceText: distance ? `${t('place_directions_at_text')} ${length}` : '',
    durationText: duration
      ? `${formatDuration(duration * 60, locale)} ${t('place_directions_by_car_text')}`
      : '',
  };
};
