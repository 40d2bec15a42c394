/*
 * Shows the user's own places or events in two tabs, published and draft, with two buttons that
 * create a new one. While the screen is focused, useLatestRecord gets the kind as its key and a
 * function that syncs the items. Both tabs share the outcome of that one sync as a placeholder,
 * which an ItemList shows only while it has no rows.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import type { ItemKind } from '@/core/itemKinds';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { TabBarContainer } from '@/screen/network/TabBarContainer';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { useLatestRecord } from '@/screen/useLatestRecord';
import { ListFailure } from '@/ui/lists/ListFailure';
import { Spinner } from '@/ui/loading/Spinner';
import { TabPages } from '@/ui/tabs/TabPages';

import { BottomButton } from '../../forms/BottomButton';
import { ItemList } from './ItemList';

type Props = {
  kind: ItemKind;
  /** Only the events at this place are listed, and a new event takes place there. */
  placeID?: number;
};

export const MyItemsContainer = ({ kind, placeID }: Props) => {
  const { navigation, t } = useBaseScreen();
  const { syncMyItems } = useActionCreators();
  const { callActionCheckingInternet } = useInternetCheck();
  const isEvent = kind === 'event';

  // An empty list means "none" only after a sync has succeeded. Once set, this stays true, so a
  // later sync doesn't bring the spinner back to an empty tab.
  const [areKnown, setAreKnown] = useState(false);
  // The list stays open in its tab, while the server approves or refuses an item.
  const { failure, retry } = useLatestRecord(useIsFocused() ? kind : undefined, async () => {
    const result = await syncMyItems(isEvent);
    // A failed or stale answer proves nothing about the list, so it doesn't count as known.
    if (!result.error && !result.stale) setAreKnown(true);
    return result;
  });

  // A failure comes first, then the spinner until the first success. After that the placeholder is
  // undefined, and an ItemList without rows falls back to its own empty message.
  const placeholder = failure ? (
    <ListFailure error={failure} onRetry={retry} />
  ) : areKnown ? undefined : (
    <Spinner size="large" style={containerStyles} />
  );
  const list = { kind, placeID, placeholder };

  // The header button and the bottom button share this handler, so both check the connection and
  // open the same form.
  const openNew = callActionCheckingInternet(() =>
    isEvent ? navigation.navigate('newEvent', { placeID }) : navigation.navigate('newPlace'),
  );

  const newText = t('my_places_text_new');
  // The header keeps the handler it was given, so the effect runs again when openNew changes.
  // Otherwise the button could open the form with an outdated placeID.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderTextButton text={newText} onPress={openNew} /> });
  }, [navigation, newText, openNew]);

  return (
    <View style={containerStyles}>
      <TabPages
        enableHorizontalScroll={false}
        renderTabBar={(bar) => <TabBarContainer {...bar} isFixedTab />}
        pages={[
          {
            key: 'published',
            label: t('my_items_published'),
            content: <ItemList {...list} isPublished />,
          },
          {
            key: 'draft',
            label: t('my_items_draft'),
            content: <ItemList {...list} isPublished={false} />,
          },
        ]}
      />
      <BottomButton text={t(isEvent ? 'new_event_title' : 'new_item_title')} onPress={openNew} />
    </View>
  );
};
