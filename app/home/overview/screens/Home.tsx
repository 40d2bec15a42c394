/*
 * Renders the home screen as a filter bar, a category bar and either the map or the lists, and
 * turns what happens on it into events for one controller. Presses, focus, drags and loaded lists
 * go in through send. The controller holds setState, so the new machine state comes back as a
 * render with another category, reference point or counter. The view mode lives in the store
 * instead, and its changes are reported to the controller too.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCategories } from '@/catalogue/categories/categoriesSelectors';
import { isMapViewMode } from '@/catalogue/categories/homeViewModes';
import { useOpeningStatusClock } from '@/catalogue/filters/useOpeningStatusClock';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderIconButton } from '@/screen/headers/HeaderIconButton';
import { laterComponent } from '@/screen/laterComponent';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { ListModeContainer } from '../../listMode/components/ListModeContainer';
import type { OverlayCover } from '../../mapMode/useOverlayTransition';
import { CategoriesBar } from '../components/CategoriesBar';
import { FilterBar } from '../components/FilterBar';
import { ViewModeButton } from '../components/ViewModeButton';
import { createHomeController, type HomeStoreState } from '../createHomeController';
import { getHomeViewMode } from '../getHomeViewMode';
import { setHomeKey } from '../homeKey';
import { startHomeFrom } from '../homeMachine';
import { labelOf } from '../referencePoint';

const MapModeContainer = laterComponent('MapModeContainer');

type Props = { route: { key: string } };

export const Home = ({ route }: Props) => {
  const { navigation, navigationParams, t } = useBaseScreen<'home'>();
  const { updateItems = false } = navigationParams ?? {};

  const store = useStore<HomeStoreState>();
  // The initialiser runs once per mount, so a later change of the stored reference point doesn't
  // restart the machine.
  const [state, setState] = useState(() => startHomeFrom(store.getState().lastReferencePoint));
  const { selectedCategoryID, reference, itemsPoint, areaCount, shouldRestoreRegion, refreshCount } = state;
  // The controller is created once and gets the state of the first render. Focus is passed as a
  // function because it has to be read at the time of an event, not at creation.
  const [{ send, start, attachMap }] = useState(() =>
    createHomeController(store, state, setState, () => navigation.isFocused()),
  );
  // The map reports here what its overlay covers. Anything but 'nothing' turns off isShown on the
  // category bar, and 'header' also removes the navigation header and the filter bar.
  const [overlayCover, setOverlayCover] = useState<OverlayCover>('nothing');
  const shouldHideHeader = overlayCover === 'header';

  // An ID that the store doesn't know leaves this undefined, and the screen then behaves as if no
  // category were selected.
  const selectedCategory = useSelector((state: HomeStoreState) =>
    getCategories(state).get(selectedCategoryID || 0),
  );
  const viewMode = useSelector((state: HomeStoreState) => getHomeViewMode(state, selectedCategoryID));
  const userID = useSelector(getCurrentUserID);

  useOpeningStatusClock();
  useEffect(() => start(), [start]);
  useEffect(() => setHomeKey(route.key), [route.key]);

  // The ref starts with the first mode, so mounting sends no event. It is updated after the
  // comparison, so one change of mode is reported once.
  const shownViewMode = useRef(viewMode);
  useEffect(() => {
    if (viewMode !== shownViewMode.current) send({ type: 'viewModeChanged' });
    shownViewMode.current = viewMode;
  }, [viewMode, send]);

  // useFocusEffect runs again whenever its callback changes. Without useCallback each render of
  // the focused screen would send this event.
  useFocusEffect(useCallback(() => send({ type: 'focused' }), [send]));
  useFocusEffect(
    useCallback(() => {
      if (!updateItems) return;
      // The parameter is reset so that the next focus doesn't report the items as outdated again.
      // The reset changes updateItems and runs this effect once more, which then stops at the
      // check above.
      navigation.setParams({ updateItems: false });
      send({ type: 'itemsOutdated' });
    }, [updateItems, navigation, send]),
  );

  // The header depends on this boolean and not on the category, so a new object for the same
  // category doesn't set the options again.
  const hasCategory = selectedCategory !== undefined;
  // It is memoised because the header effect depends on it: a new function on each render would
  // set the options each time.
  const leaveCategory = useCallback(() => send({ type: 'categorySelected', id: '' }), [send]);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: !shouldHideHeader,
      headerLeft: () =>
        hasCategory && (
          <HeaderIconButton
            icon="arrow-left"
            accessibilityLabel={t('accessibility_all_categories')}
            onPress={leaveCategory}
          />
        ),
      headerRight: () => (
        <ViewModeButton viewMode={viewMode} onPress={() => send({ type: 'viewModePressed' })} />
      ),
    });
  }, [navigation, shouldHideHeader, hasCategory, leaveCategory, viewMode, send, t]);

  const selectCategory = (id: number) => send({ type: 'categorySelected', id });
  const noteLoadedLists = useCallback(() => send({ type: 'listsLoaded' }), [send]);
  // The event is sent before the item opens, while this screen still has the focus that the
  // controller can ask for.
  const openItem = ({ id }: ItemPropType) => {
    send({ type: 'listsRead' });
    showItemFullInformation(id, navigation);
  };

  // The search screen gets callbacks in its params, so a choice made there arrives as an event of
  // this screen's controller. Functions can't be serialised, so these params can't be restored
  // from a saved navigation state.
  const openSearch = () =>
    navigation.navigate('searchModal', {
      selectedCategory,
      onFindOnMap: () => send({ type: 'findOnMapPressed' }),
      onSelectGooglePlace: (place) => send({ type: 'placePicked', place }),
      onGoToCurrentLocation: () => send({ type: 'currentLocationPressed' }),
    });

  const openFilters = () =>
    navigation.navigate('filters', {
      selectedCategory,
      onFiltersChange: () => send({ type: 'filtersChanged' }),
      onCategorySelected: (id) => send({ type: 'categoryApplied', id }),
    });

  // The key decides when the lists are mounted afresh. With category 7, user 12 and area count 3
  // it is '7 12 3', so another category, user or area discards their local state. Without a
  // category the key is the user ID alone, and a new area reaches the mounted lists through
  // itemsPoint.
  return (
    <View style={containerStyles}>
      {!shouldHideHeader && (
        <FilterBar location={labelOf(reference)} onLocationPress={openSearch} onFiltersPress={openFilters} />
      )}
      <View style={styles.content}>
        <CategoriesBar
          selectedCategory={selectedCategory}
          isShown={overlayCover === 'nothing'}
          onCategorySelected={selectCategory}
          onBack={leaveCategory}
        />
        {isMapViewMode(viewMode) ? (
          <MapModeContainer
            ref={attachMap}
            selectedCategory={selectedCategory}
            restoreRegion={shouldRestoreRegion}
            onOverlayCoverChange={setOverlayCover}
            onFilterButtonPress={openFilters}
            onPanDrag={() => send({ type: 'mapDragged' })}
            onResetGooglePlace={(position) => send({ type: 'mapCentredOnUser', position })}
            onSearchButtonPress={
              remoteDataLoading ? (isRetry) => send({ type: 'areaSearched', isRetry }) : undefined
            }
          />
        ) : (
          <ListModeContainer
            key={selectedCategory ? `${selectedCategory.id} ${userID} ${areaCount}` : userID}
            selectedCategory={selectedCategory}
            itemsPoint={itemsPoint}
            refreshCount={refreshCount}
            onRefresh={() => send({ type: 'listsRefreshed' })}
            onLoad={noteLoadedLists}
            onRead={() => send({ type: 'listsRead' })}
            onItemSelect={openItem}
            onCategorySelected={selectCategory}
          />
        )}
      </View>
    </View>
  );
};

Home.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('home_title'),
  // The header shows before the screen does, and must not offer another button until then.
  headerRight: () => null,
}));

const styles = StyleSheet.create({
  content: { flex: 1 },
});
