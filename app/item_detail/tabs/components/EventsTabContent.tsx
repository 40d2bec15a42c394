/*
 * Shows a place's events as a horizontal strip and reads each of them again while its tab is
 * active. What is on screen comes from the store, so stored events appear at once and the requests
 * only supply the outcome. That outcome decides between a spinner, a failure and an empty message
 * when no event is stored.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Place } from '@/catalogue/items/Place';
import { type CatalogueState, getEventsForPlace } from '@/catalogue/itemsStore/itemsSelectors';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { ListFailure } from '@/ui/lists/ListFailure';
import { Spinner } from '@/ui/loading/Spinner';
import { TabFocusContext } from '@/ui/tabs/useTabFocusHandlers';

import { ItemsList } from '../../itemLists/components/ItemsList';

type Props = { place: Place; onEventPress: (event: ItemPropType) => void };

/** Shows the events that a place hosts. They are read whenever the tab is opened, behind those that are stored. */
export const EventsTabContent = ({ place: { id, eventsIDs }, onEventPress }: Props) => {
  const { t } = useTranslation();
  const { fetchItem } = useActionCreators();
  const isActive = use(TabFocusContext);
  const events = useSelector((state: CatalogueState) => getEventsForPlace(state, { itemID: id }));

  // This turns true after a read in which no event failed, other than those not found. Until then
  // an empty list can't be taken to mean that there are no events.
  const [areKnown, setAreKnown] = useState(false);
  // The IDs joined into one text form the key, so [4, 9] gives "4,9" and a changed list gives
  // another key. It is undefined while the tab is inactive.
  const { failure, retry } = useLatestRecord(isActive ? eventsIDs.join() : undefined, async () => {
    // The requests run side by side, and the result is judged once all have settled into an
    // outcome.
    const results = await Promise.all(
      eventsIDs.map((eventID) => fetchItem({ isAnEvent: true, id: eventID })),
    );
    // An event that is gone leaves the list.
    const failed = results.find(({ error, payload }) => error && !isRequestNotFound(payload));
    setAreKnown(!failed);
    // The first real failure stands for the whole read. Otherwise a result without an error is
    // returned, even if some events were not found.
    return failed ?? { payload: undefined };
  });

  // The failure is tested before the spinner, because a failed read leaves areKnown false and the
  // spinner would hide the retry.
  if (events.length === 0) {
    if (failure) return <ListFailure error={failure} onRetry={retry} />;
    if (!areKnown) return <Spinner size="large" style={styles.message} />;
    return <EmptyMessage icon="calendar" message={t('no_upcoming_event')} style={styles.message} />;
  }
  // With events to show, a failure appears below them only if some are absent, such as two stored
  // out of three IDs. If all are stored, it stays silent.
  return (
    <View style={styles.page}>
      <ItemsList
        items={events}
        layout="strip"
        horizontalMargin={itemInformationHorizontalMargin}
        onItemPress={onEventPress}
      />
      {!!failure && events.length < eventsIDs.length && <ListFailure error={failure} onRetry={retry} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingTop: 14, paddingBottom: 20 },
  message: { marginTop: 48 },
});
