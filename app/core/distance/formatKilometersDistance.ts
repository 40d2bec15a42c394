import { translatorFor } from '@/localisation/i18n';

/** Formats as "250m" or "2km". */
export const formatKilometersDistance = (meters: number | null | undefined, locale: string) => {
  const t = translatorFor(locale);
  const distance = meters ?? 0;
  return distance >= 1000
    ? `${Math.round(distance / 1000)}${t('general_distance_kilometer_suffix_test')}`
    : `${Math.round(distance)}${t('general_distance_meter_suffix_test')}`;
};
