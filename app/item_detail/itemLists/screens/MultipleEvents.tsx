/*
 * Shows a screen with the events of the place whose ID came with the navigation. Both the place
 * and its events are read from the store, and nothing is fetched here. Pressing an event opens its
 * full information.
 */
import { useLayoutEffect } from 'react';

import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { type CatalogueState, getEventsForPlace } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { useStoredItem } from '../../itemActions/useStoredItem';
import { ItemsList } from '../components/ItemsList';

/** Lists all stored events of one place. */
export const MultipleEvents = () => {
  const { navigation, navigationParams } = useBaseScreen<'multipleEvents'>();
  const { itemID } = navigationParams;
  // The title stays empty while the place is not stored.
  const title = useStoredItem(itemID)?.name ?? '';
  const events = useSelector((state: CatalogueState) => getEventsForPlace(state, { itemID }));

  // A layout effect sets the header before the screen is painted, and again whenever the name
  // changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ItemsList
      items={events}
      layout="twoColumns"
      headerTitle="Events"
      onItemPress={({ id }) => showItemFullInformation(id, navigation)}
    />
  );
};

MultipleEvents.navigationOptions = { title: '', headerLeft: () => <HeaderCloseButton /> };
