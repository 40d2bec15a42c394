import { shallowEqual } from 'react-redux';

import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import { resetFilters } from '@/catalogue/filters/filtersActions';
import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getFilterSelections } from '@/catalogue/filters/filtersSelectors';
import { fetchItems } from '@/catalogue/itemsStore/itemsActions';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { setMapCenter } from '@/catalogue/mapCenter/mapCenterActions';
import type { MapCenterState } from '@/catalogue/mapCenter/mapCenterReducer';
import { setReferencePoint } from '@/catalogue/referencePoint/referencePointActions';
import type { LastReferencePointState } from '@/catalogue/referencePoint/referencePointReducer';
import type { Coordinates } from '@/core/distance/Coordinates';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { UserLocationService } from '@/core/location/UserLocationService';
import { defaultLogger } from '@/core/logging/logger';
import type { StoreOf } from '@/core/store/useStore';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { fallbackLanguage } from '@/localisation/i18n';
import { appState } from '@/platform/appState';
import { geolocation } from '@/platform/geolocation';
import { onReconnect } from '@/platform/networkStatus';
import { PositionError, PositionErrorCode } from '@/platform/PositionError';
import { showError, showFailure, withdrawError } from '@/screen/banners/infoMessageActions';

import { fetchLists } from '../listMode/listModeActions';
import type { GooglePlace } from '../search/GooglePlace';
import { getAreaName } from './getAreaName';
import { getHomeViewMode, type ViewModeState } from './getHomeViewMode';
import {
  type HomeEffect,
  type HomeEvent,
  type HomeState,
  homeTransition,
  type PositionPurpose,
} from './homeMachine';
import type { MapModeHandle } from './MapModeHandle';
import { setManualHomeViewMode } from './overviewActions';
import { chosenAreaOf, pointOf, type Reference } from './referencePoint';

export type HomeStoreState = ViewModeState &
  CategoriesSlices &
  ItemsSlices &
  FiltersState &
  MapCenterState &
  LastReferencePointState &
  CurrentUserState;

/** A browser's permission prompt may never be answered, so requests wait for the position only this long. */
const POSITION_PATIENCE = 2000;
/** In metres. A shorter move would hardly change a distance. */
const MIN_MOVE = 10;
/** The map gets this many milliseconds to render new items before it is fitted to them. */
const MARKERS_DELAY = 100;

/** A browser's coordinates are getters, which neither a spread nor the storage would copy. */
const copyOf = ({ latitude, longitude }: Coordinates): Coordinates => ({ latitude, longitude });

const getListsPoint = ({ itemsStore, parentCategoriesIDs }: HomeStoreState) =>
  itemsStore.itemsByCategoryPagination.get(parentCategoriesIDs.first(0))?.point ?? null;

/** Feeds the home screen's state machine with the store's changes, and runs the effects that it asks for. */
export const createHomeController = (
  store: StoreOf<HomeStoreState>,
  state: HomeState,
  onChange: (state: HomeState) => void,
  isFocused: () => boolean,
) => {
  const { dispatch } = store;
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let map: MapModeHandle | null = null;
  let requestedFilters: ReturnType<typeof getFilterSelections> | undefined;
  /** It is undefined until the first event, since an earlier home screen may have left another one. */
  let published: Reference['area'] | Coordinates | undefined;
  let stopFollowing: (() => void) | undefined;
  let isStopped = false;

  const after = (delay: number, action: () => void) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      action();
    }, delay);
    timers.add(timer);
    return timer;
  };

  /** Only the launch and the user's own request may ask to switch the location services on. */
  const getPosition = async (purpose: PositionPurpose) =>
    purpose === 'initialList' || purpose === 'currentLocation'
      ? UserLocationService.default(
          store.getState().currentLocale ?? fallbackLanguage,
        )._getCurrentUserLocation()
      : (await geolocation.getCurrentPosition({ enableHighAccuracy: false })).coords;

  /** It starts only after a position was read, since it would prompt again after a refusal. */
  const followUser = () => {
    stopFollowing ??= geolocation.watchPosition(
      { distanceFilter: MIN_MOVE },
      ({ coords }) => send({ type: 'userMoved', position: copyOf(coords) }),
      reportRefusal,
    );
  };

  const unfollowUser = () => {
    stopFollowing?.();
    stopFollowing = undefined;
  };

  const reportRefusal = (error: unknown) => {
    if (!(error instanceof PositionError) || error.code !== PositionErrorCode.permissionDenied) return;
    unfollowUser();
    send({ type: 'positionRefused' });
  };

  const readPosition = async (purpose: PositionPurpose) => {
    let wasOverdue = false;
    const timer = after(POSITION_PATIENCE, () => {
      wasOverdue = true;
      send({ type: 'positionOverdue', purpose });
    });
    const position = await getPosition(purpose).then(copyOf, (error: unknown) => {
      reportRefusal(error);
      return null;
    });
    clearTimeout(timer);
    timers.delete(timer);
    if (isStopped) return;
    if (position) {
      dispatch(withdrawError('home_no_position_message'));
      send({ type: 'positionRead', purpose, wasOverdue, position });
    } else send({ type: 'positionFailed', purpose, wasOverdue });
    if (state.reference.userLocation) followUser();
  };

  const nameArea = async (point: Coordinates) => {
    try {
      const name = await getAreaName(point);
      if (name) send({ type: 'areaNamed', point, name });
    } catch (error) {
      defaultLogger.log('The area has no name', error);
      send({ type: 'areaNotNamed', point });
    }
  };

  const locatePlace = (place: GooglePlace) =>
    place.getCoordinates().then(
      ({ lat, long }) => send({ type: 'placeLocated', place, point: { latitude: lat, longitude: long } }),
      (failure: unknown) => {
        const isUnreachable = ifIsNetworkRequestFailedError(failure);
        send({ type: 'placeNotLocated', place, failure, isUnreachable });
      },
    );

  /** A search takes long enough to open another screen, which the message would seem to be about. */
  const report = (message: ReturnType<typeof showError>) => {
    if (isFocused()) dispatch(message);
  };

  const run = (effect: HomeEffect) => {
    switch (effect.type) {
      case 'readPosition':
        return readPosition(effect.purpose);
      case 'fetchMapItems':
        requestedFilters = getFilterSelections(store.getState());
        // With remote data the map itself says that a request has failed.
        return dispatch(fetchItems(effect.categoryID, { isSilent: remoteDataLoading }));
      case 'fetchCategories':
        return dispatch(fetchCategories());
      case 'fetchLists':
        return dispatch(fetchLists(effect.reset));
      case 'moveCenter':
        return dispatch(setMapCenter({ ...store.getState().mapCenter, ...effect.point }));
      case 'moveMap':
        return map?.animateToRegion(effect.point);
      case 'centerMapOnUser':
        return map?.centerToUserCurrentLocation(effect.point);
      case 'setManualViewMode':
        return dispatch(setManualHomeViewMode(effect.viewMode));
      case 'commandMap':
        return map?.[effect.command]();
      case 'resetFilters':
        return dispatch(resetFilters());
      case 'updateMarkers':
        return after(MARKERS_DELAY, () => {
          map?.showMarkers();
          map?.fitToMarkers();
        });
      case 'nameArea':
        return nameArea(effect.point);
      case 'locatePlace':
        return locatePlace(effect.place);
      case 'reportNoPosition':
        return report(showError('home_no_position_message'));
      case 'reportFailure':
        return report(showFailure(effect.failure));
    }
  };

  /** What follows in the same transition, such as a request, already counts from the new point. */
  const publishReferencePoint = () => {
    const area = chosenAreaOf(state.reference);
    const counting = area ?? state.reference.userLocation;
    if (counting !== published) dispatch(setReferencePoint(pointOf(state.reference), area ?? undefined));
    published = counting;
  };

  const send = (event: HomeEvent) => {
    if (isStopped) return;
    const facts = store.getState();
    const outcome = homeTransition(state, event, {
      viewModeFor: (selection) => getHomeViewMode(facts, selection),
      isFetchingCategories: facts.fetchCategoriesRequest.sending,
      hasCategories: !facts.categories.isEmpty(),
      haveFiltersChanged: !!requestedFilters && requestedFilters !== getFilterSelections(facts),
      remoteDataLoading,
      mapCenter: facts.mapCenter,
      lastReferencePoint: facts.lastReferencePoint,
      isMapShowing: (point) => !!map?.isShowing(point),
    });
    if (!shallowEqual(state, outcome.state)) {
      state = outcome.state;
      onChange(state);
    }
    publishReferencePoint();
    outcome.effects.forEach(run);
  };

  const watchStore = () => {
    let last = store.getState();
    return store.subscribe(() => {
      const [before, now] = [last, store.getState()];
      last = now;
      const hasEnded = (
        request: 'fetchCategoriesRequest' | 'fetchItemsRequest' | 'fetchCategoriesItemsRequest',
      ) => before[request].sending && !now[request].sending;
      if (hasEnded('fetchCategoriesRequest')) send({ type: 'categoriesRequestEnded' });
      if (hasEnded('fetchItemsRequest')) send({ type: 'itemsRequestEnded' });
      if (hasEnded('fetchCategoriesItemsRequest') && now.fetchCategoriesItemsRequest.error)
        send({ type: 'listsRequestFailed', listsPoint: getListsPoint(now) });
      if (getCurrentUserID(before) !== getCurrentUserID(now)) send({ type: 'userChanged' });
    });
  };

  return {
    send,
    /** This is the ref callback for map mode. Commands do nothing while no map is shown. */
    attachMap: (handle: MapModeHandle | null) => {
      map = handle;
    },
    /** Returns the function that stops it. Positions and responses that arrive after that are ignored. */
    start: () => {
      isStopped = false;
      const subscriptions = [
        watchStore(),
        // The position that is read on the return then tells whether the person has travelled meanwhile.
        appState.subscribe((status) => status === 'background' && unfollowUser()),
        geolocation.onAvailabilityChange(() => send({ type: 'resumed' })),
        onReconnect(() => send({ type: 'reconnected' })),
      ];
      send({ type: 'mounted' });
      return () => {
        isStopped = true;
        subscriptions.forEach((unsubscribe) => unsubscribe());
        unfollowUser();
        timers.forEach(clearTimeout);
      };
    },
  };
};
