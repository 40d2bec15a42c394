import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Place } from '@/catalogue/items/Place';
import { type CatalogueState, getEventsForPlace, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useReconnect } from '@/core/react/useReconnect';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { ListFailure } from '@/ui/lists/ListFailure';
import { Spinner } from '@/ui/loading/Spinner';
import { useTabFocusHandlers } from '@/ui/tabs/useTabFocusHandlers';

import { ItemsList } from '../../itemLists/components/ItemsList';

type Props = { place: Place; onEventPress: (event: ItemPropType) => void };

/** Shows the events that a place hosts. Those that the user hasn't come across yet are fetched when the tab is opened. */
export const EventsTabContent = ({ place, onEventPress }: Props) => {
  const { t } = useTranslation();
  const { fetchItem } = useActionCreators();
  const store = useStore<CatalogueState>();
  const events = useSelector((state: CatalogueState) => getEventsForPlace(state, { itemID: place.id }));
  const [outcome, setOutcome] = useState<{ error?: unknown }>();

  const fetchMissingEvents = async () => {
    setOutcome(undefined);
    const missingIDs = place.eventsIDs.filter((itemID) => {
      const event = getItem(store.getState(), { itemID });
      return !event || event.incomplete;
    });
    const results = await Promise.all(
      missingIDs.map((id) => fetchItem({ isAnEvent: true, id }, { inBackground: true })),
    );
    const failure = results.find(({ error, payload }) => error && !isRequestNotFound(payload));
    setOutcome({ error: failure?.payload });
  };
  useTabFocusHandlers({ onTabFocus: fetchMissingEvents });
  useReconnect(fetchMissingEvents, !!outcome?.error);

  const failure = !!outcome?.error && <ListFailure error={outcome.error} onRetry={fetchMissingEvents} />;
  if (events.length === 0) {
    if (!outcome) return <Spinner size="large" style={styles.message} />;
    if (failure) return failure;
    return <EmptyMessage icon="calendar" message={t('no_upcoming_event')} style={styles.message} />;
  }
  return (
    <View style={styles.page}>
      <ItemsList
        items={events}
        layout="strip"
        horizontalMargin={itemInformationHorizontalMargin}
        onItemPress={onEventPress}
      />
      {failure}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingTop: 14, paddingBottom: 20 },
  message: { marginTop: 48 },
});
