/*
 * Shows the events of one place. The route's `itemID` is the id of that place, so it reaches the
 * shared container as `placeID`.
 */
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { MyItemsContainer } from '../components/MyItemsContainer';

export const PlaceEvents = () => {
  const { itemID } = useBaseScreen<'placeEvents'>().navigationParams;
  return <MyItemsContainer kind="event" placeID={itemID} />;
};

PlaceEvents.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('item_detail_menu_events_text'),
}));
