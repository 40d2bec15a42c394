import type { Place } from '@/catalogue/items/Place';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

type Props = { item: Place; useShortMode?: boolean; showSeparator?: boolean };

/** Shows whether a place is open now. */
export const ItemDates = ({ item, useShortMode = false, showSeparator = false }: Props) => {
  const { locale } = useTranslation();
  return (
    <Typography variant="caption" color={item.isOpen ? 'availability' : 'grey-dark'} numberOfLines={1}>
      {showSeparator && ' - '}
      {useShortMode ? item.getDatesTextShort(locale) : item.getDatesTextVerbose(locale)}
    </Typography>
  );
};
