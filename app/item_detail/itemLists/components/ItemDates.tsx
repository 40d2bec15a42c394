/*
 * Renders the opening status of a place as a one-line caption, meant to follow other text in the
 * same row.
 */
import type { Place } from '@/catalogue/items/Place';
import { useClock } from '@/core/time/useClock';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

type Props = { item: Place; useShortMode?: boolean };

/** Shows whether a place is open now, behind a separator. */
export const ItemDates = ({ item, useShortMode = false }: Props) => {
  const { locale } = useTranslation();
  // One callback reads both values, so the colour and the wording describe the same moment. With
  // no status, the separator is left out too.
  const { isOpen, status } = useClock(() => ({
    isOpen: item.isOpen,
    status: useShortMode ? item.getDatesTextShort(locale) : item.getDatesTextVerbose(locale),
  }));
  return (
    <Typography variant="caption" color={isOpen ? 'availability' : 'grey-dark'} numberOfLines={1}>
      {status && ` - ${status}`}
    </Typography>
  );
};
