import {
  HOME_VIEW_MODE_MAP,
  type HomeViewMode,
  isMapViewMode,
  swapViewMode,
} from '@/catalogue/categories/homeViewModes';
import type { Coordinates } from '@/core/distance/Coordinates';

/** 0, the empty text and null all mean no category, but going from one to another counts as a change. */
export type CategorySelection = number | '' | null;

/** This is what the filter bar says about the area whose items are shown. */
export type LocationLabel = { kind: 'current' } | { kind: 'moving' } | { kind: 'named'; text: string };

export type HomeState = {
  selectedCategoryID: CategorySelection;
  location: LocationLabel;
  userLocation: Coordinates | null;
  /** This is the person or the place that `location` names, from which distances are shown. */
  distanceOrigin: Coordinates | null;
  isMapLoaded: boolean;
  isListLoaded: boolean;
  /** The area follows the user's position until the person chooses another one. */
  followsUser: boolean;
  /** The map has moved since the main categories' lists were requested. */
  areListsOutdated: boolean;
  /** The map opens on the stored region instead of centring on the user. */
  shouldRestoreRegion: boolean;
  /** The markers are hidden, and come back when the running item request ends. */
  shouldUpdateMarkers: boolean;
  /** A request for the current mode goes out with these arguments when the categories request ends. */
  heldRequest: { point?: Coordinates; reset?: boolean } | null;
};

/** The rules read these facts from the store and the edition. */
export type HomeContext = {
  viewModeFor: (selection: CategorySelection) => HomeViewMode;
  isFetchingCategories: boolean;
  hasCategories: boolean;
  /** The filters' selections differ from those that the map's items were requested with. */
  haveFiltersChanged: boolean;
  remoteDataLoading: boolean;
};

/** Tells what the device's position is needed for. */
export type PositionPurpose =
  'initialList' | 'initialMap' | 'firstSwitchToMap' | 'currentLocation' | 'refresh';

export type HomeEvent =
  | { type: 'mounted' | 'focused' | 'itemsOutdated' | 'userChanged' }
  | { type: 'viewModePressed' | 'findOnMapPressed' | 'viewModeChanged' }
  | { type: 'categorySelected' | 'categoryApplied'; id: CategorySelection }
  | { type: 'filtersChanged' | 'categoriesRequestEnded' | 'itemsRequestEnded' }
  | { type: 'positionOverdue'; purpose: PositionPurpose }
  | { type: 'positionRead'; purpose: PositionPurpose; position: Coordinates }
  | { type: 'positionFailed'; purpose: PositionPurpose; wasOverdue: boolean }
  | { type: 'currentLocationPressed' | 'mapDragged' }
  | { type: 'areaSearched'; isRetry: boolean }
  | { type: 'mapCentredOnUser'; position: Coordinates }
  | { type: 'placePicked' | 'areaNamed'; point: Coordinates; name: string };

type MapCommand = 'closeCarousel' | 'hideMarkers';

export type HomeEffect =
  | { type: 'readPosition'; purpose: PositionPurpose }
  | { type: 'fetchMapItems'; point: Coordinates | undefined; categoryID: CategorySelection }
  | { type: 'fetchLists'; reset: boolean }
  | { type: 'moveCenter' | 'moveMap' | 'centerMapOnUser'; point: Coordinates }
  | { type: 'setManualViewMode'; viewMode: HomeViewMode }
  | { type: 'commandMap'; command: MapCommand }
  | { type: 'resetFilters' | 'updateMarkers' | 'nameArea' | 'reportNoPosition' };

export const initialHomeState: HomeState = {
  selectedCategoryID: 0,
  location: { kind: 'current' },
  userLocation: null,
  distanceOrigin: null,
  followsUser: true,
  areListsOutdated: false,
  isMapLoaded: false,
  isListLoaded: false,
  shouldRestoreRegion: false,
  shouldUpdateMarkers: false,
  heldRequest: null,
};

/** Decides which requests and map commands follow an event. It only describes them; the controller runs them. */
export const homeTransition = (previous: HomeState, event: HomeEvent, context: HomeContext) => {
  const { viewModeFor, isFetchingCategories, hasCategories, haveFiltersChanged, remoteDataLoading } = context;
  const state = { ...previous };
  const effects: HomeEffect[] = [];

  const showsMap = () => isMapViewMode(viewModeFor(state.selectedCategoryID));
  const commandMap = (command: MapCommand) => effects.push({ type: 'commandMap', command });
  const readPosition = (purpose: PositionPurpose) => effects.push({ type: 'readPosition', purpose });

  const fetchMapItems = (point?: Coordinates) =>
    effects.push({ type: 'fetchMapItems', point, categoryID: state.selectedCategoryID });

  const fetchMapItemsAfterCategories = (point?: Coordinates) => {
    if (isFetchingCategories) state.heldRequest = { ...state.heldRequest, point };
    else fetchMapItems(point);
  };

  /** There is one request per category, so without categories it would succeed with nothing. */
  const fetchListsAfterCategories = (reset: boolean) => {
    state.areListsOutdated = false;
    if (isFetchingCategories || !hasCategories) state.heldRequest = { ...state.heldRequest, reset };
    else effects.push({ type: 'fetchLists', reset });
  };

  const showCurrentLocation = (position: Coordinates) => {
    state.location = { kind: 'current' };
    state.distanceOrigin = position;
  };

  const showPlace = ({ point, name }: { point: Coordinates; name: string }) => {
    state.location = { kind: 'named', text: name };
    state.distanceOrigin = point;
  };

  const goToPosition = (point: Coordinates) => {
    effects.push({ type: showsMap() ? 'centerMapOnUser' : 'moveCenter', point });
    showCurrentLocation(point);
  };

  /** Sends the request that waited for the position. Without one it goes around the stored centre. */
  const fetchAround = (purpose: PositionPurpose, position?: Coordinates) => {
    if (purpose === 'initialMap') fetchMapItemsAfterCategories(position);
    if (purpose === 'firstSwitchToMap') fetchMapItems(position);
    if (purpose !== 'initialList') return;
    if (position) effects.push({ type: 'moveCenter', point: position });
    fetchListsAfterCategories(true);
  };

  /** A position that arrives late moves neither the map nor the lists from there. */
  const chooseArea = () => {
    state.followsUser = false;
    state.shouldRestoreRegion = true;
  };

  const mount = () => {
    if (isFetchingCategories) state.heldRequest = {};
    if (showsMap()) {
      state.isMapLoaded = true;
      readPosition('initialMap');
    } else {
      state.isListLoaded = true;
      if (remoteDataLoading) readPosition('initialList');
    }
  };

  const enterMapMode = () => {
    state.areListsOutdated = true;
    if (state.isMapLoaded) return;
    state.isMapLoaded = true;
    if (!remoteDataLoading) return;
    if (state.shouldRestoreRegion) fetchMapItems();
    else readPosition('firstSwitchToMap');
  };

  const enterListMode = () => {
    if (!state.isListLoaded && remoteDataLoading) fetchListsAfterCategories(true);
    if (state.location.kind === 'moving') effects.push({ type: 'nameArea' });
    state.isListLoaded = true;
    state.shouldRestoreRegion = true;
    state.shouldUpdateMarkers = false;
  };

  const switchViewMode = () => {
    const viewMode = swapViewMode(viewModeFor(state.selectedCategoryID));
    // A mode's first load follows from "viewModeChanged", and list mode fetches a selected category itself.
    if (remoteDataLoading && state.isMapLoaded && state.isListLoaded) {
      if (viewMode === HOME_VIEW_MODE_MAP) fetchMapItems();
      else if (!state.selectedCategoryID) fetchListsAfterCategories(true);
    }
    effects.push({ type: 'setManualViewMode', viewMode });
  };

  const selectCategory = (id: CategorySelection) => {
    commandMap('closeCarousel');
    commandMap('hideMarkers');
    state.selectedCategoryID = id;
    if (!showsMap()) {
      // List mode fetches a selected category itself.
      if (!id && remoteDataLoading && state.isListLoaded && state.areListsOutdated)
        fetchListsAfterCategories(true);
      return;
    }
    state.shouldUpdateMarkers = remoteDataLoading;
    if (remoteDataLoading) fetchMapItems();
    else effects.push({ type: 'updateMarkers' });
  };

  const releaseHeldRequest = () => {
    if (!state.heldRequest) return;
    const { point, reset = false } = state.heldRequest;
    state.heldRequest = null;
    if (showsMap()) fetchMapItemsAfterCategories(point);
    else if (remoteDataLoading || reset) fetchListsAfterCategories(reset);
  };

  switch (event.type) {
    case 'mounted':
      mount();
      break;
    case 'focused':
      readPosition('refresh');
      if (haveFiltersChanged && showsMap() && remoteDataLoading) fetchMapItems();
      break;
    case 'itemsOutdated':
      fetchMapItems();
      fetchListsAfterCategories(true);
      break;
    // A logout empties the item store, and any change of user abandons the requests in flight.
    case 'userChanged':
      if (showsMap() || !remoteDataLoading) fetchMapItems();
      if (state.isListLoaded && remoteDataLoading) fetchListsAfterCategories(true);
      break;

    case 'viewModePressed':
      switchViewMode();
      break;
    case 'findOnMapPressed':
      if (!showsMap()) switchViewMode();
      break;
    case 'viewModeChanged':
      if (showsMap()) enterMapMode();
      else enterListMode();
      break;

    case 'categorySelected':
      if (event.id === state.selectedCategoryID) break;
      effects.push({ type: 'resetFilters' });
      selectCategory(event.id);
      break;
    case 'categoryApplied':
      if (event.id !== state.selectedCategoryID) selectCategory(event.id);
      // The server filters the map's items, so those of the previous filters may not include the wanted ones.
      else if (showsMap() && remoteDataLoading) fetchMapItems();
      break;
    case 'filtersChanged':
      commandMap('closeCarousel');
      break;

    case 'categoriesRequestEnded':
      releaseHeldRequest();
      break;
    case 'itemsRequestEnded':
      if (state.shouldUpdateMarkers) effects.push({ type: 'updateMarkers' });
      state.shouldUpdateMarkers = false;
      break;

    case 'positionOverdue':
      fetchAround(event.purpose);
      break;
    case 'positionRead':
      state.userLocation = event.position;
      if (state.location.kind === 'current') state.distanceOrigin = event.position;
      if (event.purpose !== 'currentLocation')
        fetchAround(event.purpose, state.followsUser ? event.position : undefined);
      else if (state.followsUser) goToPosition(event.position);
      break;
    case 'positionFailed':
      state.userLocation = null;
      if (event.purpose === 'currentLocation') effects.push({ type: 'reportNoPosition' });
      else if (!event.wasOverdue) fetchAround(event.purpose);
      break;

    case 'currentLocationPressed':
      state.followsUser = true;
      if (state.userLocation) goToPosition(state.userLocation);
      else readPosition('currentLocation');
      break;
    case 'placePicked':
      chooseArea();
      effects.push({ type: 'moveCenter', point: event.point });
      if (showsMap()) effects.push({ type: 'moveMap', point: event.point });
      showPlace(event);
      break;
    case 'mapDragged':
      // This comes with every frame of a drag, and must not re-render the screen each time.
      if (state.location.kind === 'moving' && !state.followsUser) return { state: previous, effects };
      chooseArea();
      state.location = { kind: 'moving' };
      break;
    case 'mapCentredOnUser':
      showCurrentLocation(event.position);
      break;
    case 'areaSearched':
      // The name of an area that was searched in vain may have failed as well.
      if (!event.isRetry || state.location.kind === 'moving') effects.push({ type: 'nameArea' });
      break;
    case 'areaNamed':
      showPlace(event);
      break;
  }
  return { state, effects };
};
