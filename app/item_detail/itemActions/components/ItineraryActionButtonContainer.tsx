/*
 * Draws the itinerary button, which opens the directions screen. It does not look the item up in
 * the store but passes the id and the optional item on to that screen.
 */
import { useNavigation } from '@react-navigation/native';

import { useTranslation } from '@/localisation/useTranslation';

import { ActionButton, alternativeLook, type ItemActionProps } from './ActionButton';

export const ItineraryActionButtonContainer = ({
  itemID,
  item,
  enabled,
  alternative = false,
  alternativeSize = 'small',
}: ItemActionProps) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const label = t('itinerary_button_itinerary_text');
  // The alternative look leaves out the caption, yet the same text remains the accessible name.
  const look = alternative
    ? ({ ...alternativeLook, icon: 'directions', size: alternativeSize } as const)
    : ({ icon: 'itinerary', label, iconColor: 'links', surfaceColor: 'links', surfaceOpacity: 0.2 } as const);
  return (
    <ActionButton
      {...look}
      accessibilityLabel={label}
      enabled={enabled}
      onPress={() => navigation.navigate('itemDirections', { itemID, item })}
    />
  );
};
