/*
 * Finds the item, puts its name in the header and joins the map with the card. Positions go from
 * the map into `useDirections`, and its result returns as points for the map and as a status for
 * the card. The inner component exists only when there is an item, so the search and the logging
 * can rely on one.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { enableYangoFeature } from '@/core/edition/appConfig';
import { containerStyles } from '@/core/edition/layoutConstants';
import { trackItemDirectionsView } from '@/core/reporting/analytics';
import { capitalize } from '@/core/texts/textHelpers';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

import { useStoredItem } from '../../itemActions/useStoredItem';
import { DirectionsCard } from '../components/DirectionsCard';
import { DirectionsMap } from '../components/DirectionsMap';
import { useDirections } from '../useDirections';

/** Shows the route by car from the user's position to a place or an event. */
export const ItemDirections = () => {
  const { navigation, navigationParams, t, goBack } = useBaseScreen<'itemDirections'>();
  // The stored item wins, and the one from the navigation parameters fills in when the store has
  // none.
  const item = useStoredItem(navigationParams.itemID) ?? navigationParams.item;
  const title = capitalize(item?.name ?? '');

  // A layout effect sets the title before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  if (!item)
    return <EmptyMessage icon="directions" message={t('item_not_available')} style={containerStyles} />;
  // The key remounts everything for another item. Without it, `useDirections` would keep the old
  // route, as it ignores positions once it has an origin.
  return <DirectionsTo key={item.id} item={item} onClose={goBack} />;
};

ItemDirections.navigationOptions = { title: '', headerLeft: () => <HeaderCloseButton /> };

const DirectionsTo = ({ item, onClose }: { item: ItemPropType; onClose: () => void }) => {
  const { directions, ...positionHandlers } = useDirections(item.coordinates);

  const logOpening = useEffectEvent(() => trackItemDirectionsView(item));
  // The empty dependencies log the opening on mount, and not again on each new position.
  useEffect(() => {
    if (enableYangoFeature) logOpening();
  }, []);

  return (
    <View style={containerStyles}>
      <DirectionsMap
        {...positionHandlers}
        destination={item}
        routePoints={directions.status === 'ready' ? directions.route.coordinates : undefined}
      />
      <DirectionsCard item={item} directions={directions} onClose={onClose} />
    </View>
  );
};
