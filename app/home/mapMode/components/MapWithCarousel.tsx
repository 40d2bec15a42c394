import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { containerStyles, height, tabBarHeight } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { ItemFullInformationViewContainer } from '@/item_detail/view/components/ItemFullInformationViewContainer';
import { useTranslation } from '@/localisation/useTranslation';
import { Attribution } from '@/map/components/Attribution';
import { ItemsMap, type ItemsMapHandle } from '@/map/components/ItemsMap';
import { MapNotice } from '@/map/components/MapNotice';
import { EDGE_PADDING, mapLayout } from '@/map/mapLayout';
import { getMarkersFromItems } from '@/map/markers/getMarkersFromItems';
import { useScreenBack } from '@/screen/leaving/useScreenBack';
import { FocusScope } from '@/ui/layout/FocusScope';

import type { MapModeHandle } from '../../overview/MapModeHandle';
import { regionOfSelectedItem } from '../carouselLayout';
import { mapSelection } from '../mapSelection';
import { type OverlayCover, useOverlayTransition } from '../useOverlayTransition';
import { ItemsCarousel } from './ItemsCarousel';
import { SlidingIn } from './SlidingIn';

type MapProps = Pick<
  ComponentProps<typeof ItemsMap>,
  | 'mapCenter'
  | 'restoreRegion'
  | 'onCenterChange'
  | 'onPanDrag'
  | 'onResetGooglePlace'
  | 'onSearchButtonPress'
>;

type Props = MapProps & {
  ref?: Ref<MapModeHandle>;
  items: readonly ItemPropType[];
  selectedCategory: Category | undefined;
  /** Other items have been requested. */
  isLoading: boolean;
  /** The last request has succeeded, so these are all items that there are. */
  hasLoaded: boolean;
  /** It shows in the carousel's place while no item is selected. */
  filtersButton?: ReactNode;
  onOverlayCoverChange: (cover: OverlayCover) => void;
};

/** What changes reaches the state machine during the render, so that no frame shows a card of an item that is gone. */
const useMapSelection = (items: readonly ItemPropType[]) => {
  const [state, send] = useReducer(mapSelection, { items });
  if (state.items !== items) send({ type: 'itemsChanged', items, keepsCarousel: !remoteDataLoading });
  const { selection } = state;
  const isGone = useSelector(
    ({ itemsStore }: ItemsState) => !!selection && !itemsStore.items.has(selection.itemID),
  );
  if (isGone) send({ type: 'selectionDropped' });
  return { ...state, send };
};

/** Shows items as pins. A pressed pin brings up a carousel of cards, and a pressed card grows into the full item. */
export const MapWithCarousel = ({
  ref,
  items,
  selectedCategory,
  isLoading,
  hasLoaded,
  filtersButton,
  onOverlayCoverChange,
  ...mapProps
}: Props) => {
  const { t } = useTranslation();
  const container = useRef<View>(null);
  const map = useRef<ItemsMapHandle>(null);
  const mapHeight = useRef(0);
  const [overlayHeight, setOverlayHeight] = useState(height - tabBarHeight);
  const [showsMarkers, setShowsMarkers] = useState(true);

  const { selection, overlay, send } = useMapSelection(items);
  const selectedItemID = selection?.itemID;

  const { carouselStyle, overlayStyle } = useOverlayTransition(overlay?.phase, {
    onCoverChange: onOverlayCoverChange,
    onTransitionEnd: () => send({ type: 'transitionEnded' }),
  });

  // Pins and cards only skip their renders while these three keep their identity.
  const selectItem = useCallback((itemID: number) => send({ type: 'pinPressed', itemID }), [send]);
  const selectFirstItem = useCallback(
    ([itemID]: readonly number[]) => itemID !== undefined && selectItem(itemID),
    [selectItem],
  );
  const openItem = useCallback((itemID: number) => send({ type: 'cardPressed', itemID }), [send]);

  const closeCarousel = () => send({ type: 'selectionDropped' });
  const goBack = () => send({ type: 'backPressed' });
  useScreenBack(!!selection || !!overlay, goBack);

  const moveToItem = useEffectEvent((itemID: number) => {
    const coordinates = selection?.carouselItems.find(({ id }) => id === itemID)?.coordinates;
    if (coordinates) map.current?.animateToRegion(regionOfSelectedItem(coordinates, mapHeight.current));
  });
  useEffect(() => {
    if (selectedItemID !== undefined) moveToItem(selectedItemID);
  }, [selectedItemID]);

  const points = items.flatMap(({ coordinates }) => coordinates ?? []);
  const fitToMarkers = () => map.current?.fitToCoordinates(points, { edgePadding: EDGE_PADDING });

  // A refused position usually comes sooner than the items. A place that was picked before the first map has no extent.
  const fitsFirstItems = useRef(!!mapProps.restoreRegion && !mapProps.mapCenter?.latitudeDelta);
  const isPositionKnown = useRef(false);
  /** Since the items were requested, the person has moved the map and wants to see that area. */
  const isMovedByUser = useRef(false);
  /** The map was sent to a place, whose items are requested only now and may all lie beyond its edge. */
  const staysAtPlace = useRef(false);

  /** Under a card that somebody reads, the map stays where it is. */
  const isReading = !!selection;
  const bringItemsIntoView = () => {
    if (isLoading || points.length === 0) return;
    const maySearch = !isReading && !isMovedByUser.current && !staysAtPlace.current;
    if (fitsFirstItems.current || (maySearch && !map.current?.showsAnyOf(points))) fitToMarkers();
    fitsFirstItems.current = false;
    staysAtPlace.current = false;
  };
  const onItemsChange = useEffectEvent(bringItemsIntoView);
  useEffect(() => {
    if (isLoading) isMovedByUser.current = false;
    else onItemsChange();
  }, [items, isLoading, isReading]);

  useImperativeHandle(ref, () => ({
    closeCarousel,
    showMarkers: () => setShowsMarkers(true),
    hideMarkers: () => setShowsMarkers(false),
    fitToMarkers,
    animateToRegion: (region) => {
      staysAtPlace.current = true;
      map.current?.animateToRegion(region);
    },
    centerToUserCurrentLocation: (position) => {
      staysAtPlace.current = true;
      closeCarousel();
      map.current?.centerToUserCurrentLocation(position);
    },
    isShowing: (point) => !selection && !overlay && !!map.current?.showsAnyOf([point]),
  }));

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height === 0) return;
    mapHeight.current = layout.height;
    // The overlay reaches up to the top of the window from the start, so its content stays put when the header hides.
    container.current?.measureInWindow(
      (_x, y, _width, measured) => measured > 0 && setOverlayHeight(y + measured),
    );
  };

  return (
    <View ref={container} onLayout={measure} style={styles.container}>
      <FocusScope isActive={!overlay} style={StyleSheet.absoluteFill}>
        <ItemsMap
          {...mapProps}
          ref={map}
          markers={showsMarkers ? getMarkersFromItems({ items, selectedCategory }) : undefined}
          selectedItemID={selectedItemID}
          currentLocationButtonPosition="top"
          showsAttribution={!selection}
          onPress={closeCarousel}
          onSingleMarkerPress={selectItem}
          onMultipleMarkerPress={selectFirstItem}
          onLocationButtonCenteredPress={fitToMarkers}
          onPanDrag={() => {
            isMovedByUser.current = true;
            mapProps.onPanDrag?.();
          }}
          onUserLocationChange={() => {
            // The map has just centred on the user, who may be far from all items.
            if (!isPositionKnown.current) bringItemsIntoView();
            isPositionKnown.current = true;
          }}
          onUserLocationUnavailable={() => {
            fitsFirstItems.current = items.length === 0 && !mapProps.restoreRegion;
          }}
        />
        {hasLoaded && items.length === 0 && (
          <View style={styles.notice}>
            <MapNotice text={t('search_items_empty')} />
          </View>
        )}
        {!selection && filtersButton}
      </FocusScope>
      {selection && (
        <Animated.View style={[styles.carousel, overlay?.phase === 'open' && styles.covered, carouselStyle]}>
          <SlidingIn distance={mapLayout.carousel.height}>
            <FocusScope key={selection.centerItemID} isActive={!overlay}>
              <ItemsCarousel
                items={selection.carouselItems}
                selectedItemID={selection.itemID}
                scrollEnabled={!overlay}
                onItemPress={openItem}
                onItemScroll={(itemID) => send({ type: 'cardSnapped', itemID })}
              />
            </FocusScope>
          </SlidingIn>
          {!overlay && <Attribution />}
        </Animated.View>
      )}
      {overlay && (
        <Animated.View style={[styles.overlay, { height: overlayHeight }, overlayStyle]}>
          <FocusScope takesFocus={overlay.phase === 'open'} style={containerStyles}>
            <ItemFullInformationViewContainer itemID={overlay.itemID} onGoBackPressed={goBack} />
          </FocusScope>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { ...containerStyles, overflow: 'hidden' },
  notice: { ...mapLayout.notice, pointerEvents: 'none' },
  /** The card fades out above the growing overlay, and lies below it once that is open. */
  carousel: { position: 'absolute', bottom: 0, zIndex: 15 },
  covered: { zIndex: 5 },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10 },
});
