/*
 * Draws an item's heart button and toggles the favourite on a press. The stored item is preferred
 * to the item prop, and useItemActions supplies the state, the accessible name and the handler.
 * That state selects the icon and the colours.
 */
import { useTranslation } from '@/localisation/useTranslation';

import { useItemActions } from '../useItemActions';
import { useStoredItem } from '../useStoredItem';
import { ActionButton, alternativeLook, type ItemActionProps } from './ActionButton';

/**
 * The keys are put together below from a prefix and 'Positive' or 'Negative', so a renamed key
 * must be changed in those templates too.
 */
export const favoriteButtonColors = {
  favoriteButtonBackgroundColorPositive: 'secondary',
  favoriteButtonBackgroundColorNegative: 'grey-light',
  favoriteButtonIconColorPositive: 'secondary',
  favoriteButtonIconColorNegative: 'primary',
  favoriteButtonIconColorAlternativePositive: 'links',
  favoriteButtonIconColorAlternativeNegative: 'primary-light',
} as const;

export const FavoriteActionButtonContainer = ({
  itemID,
  item,
  enabled,
  alternative = false,
  alternativeSize = 'small',
}: ItemActionProps) => {
  const { t } = useTranslation();
  const { isFavorite, favoriteLabel, toggleFavorite } = useItemActions(useStoredItem(itemID) ?? item);
  const state = isFavorite ? 'Positive' : 'Negative';
  // iconColor must come after the spread to replace the one in alternativeLook. In the normal look
  // a favourite has the same colour for icon and surface, and the surface opacity of 0.2 keeps the
  // heart visible.
  const look = alternative
    ? {
        ...alternativeLook,
        size: alternativeSize,
        iconColor: favoriteButtonColors[`favoriteButtonIconColorAlternative${state}`],
      }
    : {
        label: t('favorite_button_text'),
        surfaceColor: favoriteButtonColors[`favoriteButtonBackgroundColor${state}`],
        surfaceOpacity: isFavorite ? 0.2 : 1,
        iconColor: favoriteButtonColors[`favoriteButtonIconColor${state}`],
      };
  return (
    <ActionButton
      {...look}
      icon={isFavorite ? 'heart-filled' : 'heart'}
      accessibilityLabel={favoriteLabel}
      enabled={enabled}
      onPress={toggleFavorite}
    />
  );
};
