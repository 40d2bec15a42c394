/*
 * Lists the favourites of the signed-in user by category, and lets the user open or remove them.
 * The items come from the store, so they can be shown while a new request runs. `updateFavorites`
 * is the one way to load, used on each visit, on a pull and when the network returns after a
 * failure. Its last error is kept locally and decides whether the reconnection counts.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { getFavoriteItems } from '@/catalogue/itemsStore/itemsSelectors';
import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { spacings } from '@/core/theme/spacings';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import type { SwipeActionPropType } from '@/ui/cells/CellDataPropType';
import { CELL_SIZE_MEDIUM } from '@/ui/cells/cellSizes';
import { SwipeableSectionList } from '@/ui/cells/SwipeableSectionList';
import { UnauthenticatedPlaceholder } from '@/ui/layout/UnauthenticatedPlaceholder';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

import { getSectionedListFromItems } from '../getSectionedListFromItems';

const OFFLINE_TEXT_KEY = 'favorites_no_internet_connection_warning';

export const Favorites = () => {
  const { navigation, t } = useBaseScreen<'favorites'>();
  const { fetchFavoriteItems, unmarkItemAsFavorite, showFailure, withdrawError } = useActionCreators();
  const isLoggedIn = useSelector(getCurrentUserID) !== null;
  const items = useSelector(getFavoriteItems);
  // Counts only while there is nothing to show, so a list that has items is refreshed without an
  // indicator.
  const isLoading = useSelector(
    (state: ItemsSlices) => items.length === 0 && state.fetchFavoriteItemsRequest.sending,
  );
  // Requires a successful request, so the "no favourites" message appears neither before the first
  // answer nor after a failure.
  const hasNone = useSelector(
    (state: ItemsSlices) => items.length === 0 && state.fetchFavoriteItemsRequest.success,
  );
  const [loadError, setLoadError] = useState<unknown>();

  // Withdraws the error of the previous attempt first, so that it does not outlive the new one. A
  // stale result changes nothing. A success stores a falsy value, which clears the error. The
  // banner is for a list that still shows items; an empty one gets the error through `loadError`.
  const updateFavorites = () => {
    if (loadError) withdrawError(loadError);
    if (!isLoggedIn) return;
    void fetchFavoriteItems().then(({ error, stale, payload }) => {
      if (stale) return;
      setLoadError(error && payload);
      // The retries take seconds, and the banner would make no sense on another screen.
      if (error && items.length > 0 && navigation.isFocused())
        showFailure(payload, 'general_errors_unknown_error', OFFLINE_TEXT_KEY);
    });
  };

  // The effect event sees the latest login and error, while the effect below depends on the focus
  // alone. With `updateFavorites` as a dependency, it would load after every render.
  const onVisit = useEffectEvent(updateFavorites);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) onVisit();
  }, [isFocused]);

  // Listens only while the last load has failed and the screen is in front. Elsewhere the next
  // visit loads anyway.
  useReconnect(updateFavorites, !!loadError && isFocused);

  const onItemPress = (itemID: number) => showItemFullInformation(itemID, navigation);
  const removal: SwipeActionPropType = {
    icon: 'trash',
    accessibilityLabel: t('accessibility_remove_favorite'),
    // Removal needs the whole item, so the id is ignored.
    handler: (_id, item: ItemPropType) => void unmarkItemAsFavorite(item),
  };

  // This return has to stay below the hooks, because React needs them in the same order whether or
  // not the user is logged in.
  if (!isLoggedIn) {
    return (
      <UnauthenticatedPlaceholder
        navigation={navigation}
        message={t('favorites_unauthenticated_message')}
        buttonText={t('favorites_unauthenticated_button_label')}
      />
    );
  }
  return (
    <SwipeableSectionList
      sections={getSectionedListFromItems({ items }, { onItemPress })}
      cellSize={CELL_SIZE_MEDIUM}
      swipeActions={[removal]}
      bounce
      refreshing={isLoading}
      onRefresh={updateFavorites}
      loadError={!isLoading && loadError}
      offlineText={t(OFFLINE_TEXT_KEY)}
      listEmptyComponent={
        hasNone ? (
          <EmptyMessage
            icon="heart"
            title={t('favorites_empty_title')}
            message={t('favorites_empty_description')}
            style={styles.empty}
          />
        ) : null
      }
    />
  );
};

Favorites.navigationOptions = createLocalizedNavigationOptions<'favorites'>((_, t) => ({
  title: t('favorites_title'),
}));

const styles = StyleSheet.create({ empty: { paddingTop: spacings.large } });
