import { shallowEqual } from 'react-redux';

import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import { resetFilters } from '@/catalogue/filters/filtersActions';
import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getFilterSelections } from '@/catalogue/filters/filtersSelectors';
import { fetchItems } from '@/catalogue/itemsStore/itemsActions';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { setDistanceOrigin, setMapCenter } from '@/catalogue/mapCenter/mapCenterActions';
import type { MapCenterState } from '@/catalogue/mapCenter/mapCenterReducer';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { UserLocationService } from '@/core/location/UserLocationService';
import { defaultLogger } from '@/core/logging/logger';
import type { StoreOf } from '@/core/store/useStore';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { fallbackLanguage } from '@/localisation/i18n';
import { geolocation } from '@/platform/geolocation';
import { cleanCurrentMessage, showError } from '@/screen/infoMessageActions';

import { fetchLists } from '../listMode/listModeActions';
import { getAreaName } from './getAreaName';
import { getHomeViewMode, type ViewModeState } from './getHomeViewMode';
import {
  type HomeEffect,
  type HomeEvent,
  type HomeState,
  homeTransition,
  initialHomeState,
  type PositionPurpose,
} from './homeMachine';
import type { MapModeHandle } from './MapModeHandle';
import { setManualHomeViewMode } from './overviewActions';

export type HomeStoreState = ViewModeState &
  CategoriesSlices &
  ItemsSlices &
  FiltersState &
  MapCenterState &
  CurrentUserState;

/** A browser's permission prompt may never be answered, so requests wait for the position only this long. */
const POSITION_PATIENCE = 2000;
/** The map gets this many milliseconds to render new items before it is fitted to them. */
const MARKERS_DELAY = 100;

/** Feeds the home screen's state machine with the store's changes, and runs the effects that it asks for. */
export const createHomeController = (
  store: StoreOf<HomeStoreState>,
  onChange: (state: HomeState) => void,
) => {
  const { dispatch } = store;
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let state = initialHomeState;
  let map: MapModeHandle | null = null;
  let requestedFilters: ReturnType<typeof getFilterSelections> | undefined;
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

  const readPosition = async (purpose: PositionPurpose) => {
    if (purpose === 'currentLocation') dispatch(cleanCurrentMessage());
    let wasOverdue = false;
    const timer = after(POSITION_PATIENCE, () => {
      wasOverdue = true;
      send({ type: 'positionOverdue', purpose });
    });
    const coords = await getPosition(purpose).catch(() => null);
    clearTimeout(timer);
    timers.delete(timer);
    if (!coords) return send({ type: 'positionFailed', purpose, wasOverdue });
    // A browser's coordinates are getters, which neither a spread nor the storage would copy.
    send({
      type: 'positionRead',
      purpose,
      position: { latitude: coords.latitude, longitude: coords.longitude },
    });
  };

  const nameArea = async () => {
    const { location } = state;
    const point = store.getState().mapCenter;
    try {
      const name = await getAreaName(point);
      // A place that was picked meanwhile keeps its name.
      if (name && state.location === location) send({ type: 'areaNamed', point, name });
    } catch (error) {
      defaultLogger.log('The area has no name', error);
    }
  };

  const run = (effect: HomeEffect) => {
    switch (effect.type) {
      case 'readPosition':
        return readPosition(effect.purpose);
      case 'fetchMapItems':
        requestedFilters = getFilterSelections(store.getState());
        // With remote data the map itself says that a request has failed.
        return dispatch(fetchItems(effect.point, effect.categoryID, { isSilent: remoteDataLoading }));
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
        return nameArea();
      case 'reportNoPosition':
        return dispatch(showError('home_no_position_message'));
    }
  };

  const send = (event: HomeEvent) => {
    if (isStopped) return;
    const facts = store.getState();
    const { distanceOrigin } = state;
    const outcome = homeTransition(state, event, {
      viewModeFor: (selection) => getHomeViewMode(facts, selection),
      isFetchingCategories: facts.fetchCategoriesRequest.sending,
      hasCategories: !facts.categories.isEmpty(),
      haveFiltersChanged: !!requestedFilters && requestedFilters !== getFilterSelections(facts),
      remoteDataLoading,
    });
    if (!shallowEqual(state, outcome.state)) {
      state = outcome.state;
      onChange(state);
    }
    if (state.distanceOrigin && state.distanceOrigin !== distanceOrigin)
      dispatch(setDistanceOrigin(state.distanceOrigin));
    outcome.effects.forEach(run);
  };

  const watchStore = () => {
    let last = store.getState();
    return store.subscribe(() => {
      const [before, now] = [last, store.getState()];
      last = now;
      const hasEnded = (request: 'fetchCategoriesRequest' | 'fetchItemsRequest') =>
        before[request].sending && !now[request].sending;
      if (hasEnded('fetchCategoriesRequest')) send({ type: 'categoriesRequestEnded' });
      if (hasEnded('fetchItemsRequest')) send({ type: 'itemsRequestEnded' });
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
      const unsubscribe = watchStore();
      send({ type: 'mounted' });
      return () => {
        isStopped = true;
        unsubscribe();
        timers.forEach(clearTimeout);
      };
    },
  };
};
