import {
  HOME_VIEW_MODE_MAP,
  type HomeViewMode,
  isMapViewMode,
  swapViewMode,
} from '@/catalogue/categories/homeViewModes';
import { isSameArea } from '@/catalogue/referencePoint/isSameArea';
import type { LastReferencePoint } from '@/catalogue/referencePoint/referencePointReducer';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { GooglePlace } from '../search/GooglePlace';
import {
  chooseArea,
  chooseUser,
  followsUser,
  initialReference,
  pointOf,
  type Reference,
  rememberReference,
} from './referencePoint';

/** 0, the empty text and null all mean no category, but going from one to another counts as a change. */
export type CategorySelection = number | '' | null;

export type HomeState = {
  selectedCategoryID: CategorySelection;
  reference: Reference;
  /** The shown items were requested around this point. */
  itemsPoint: Coordinates | null;
  isMapLoaded: boolean;
  isListLoaded: boolean;
  /** The main categories' lists were requested around this point. */
  listsPoint: Coordinates | null;
  /** The person has scrolled the shown lists, or opened a place from them. */
  areListsRead: boolean;
  /** A selected category's lists begin anew whenever this grows. */
  areaCount: number;
  /** The map opens on the stored region instead of centring on the user. */
  shouldRestoreRegion: boolean;
  /** The markers are hidden, and come back when the running item request ends. */
  shouldUpdateMarkers: boolean;
  /** List mode fetches a selected category's lists again whenever this grows. */
  refreshCount: number;
  /** A request for the current mode goes out with this argument when the categories request ends. */
  heldRequest: { reset?: boolean } | null;
};

/** The rules read these facts from the store and the edition. */
export type HomeContext = {
  viewModeFor: (selection: CategorySelection) => HomeViewMode;
  isFetchingCategories: boolean;
  hasCategories: boolean;
  /** The filters' selections differ from those that the map's items were requested with. */
  haveFiltersChanged: boolean;
  remoteDataLoading: boolean;
  mapCenter: Coordinates;
  /** Items are requested around this point while the reference point is unknown. */
  lastReferencePoint: Coordinates;
  /** Tells whether the map shows the point, and no card that the person may be reading. */
  isMapShowing: (point: Coordinates) => boolean;
};

/** Tells what the device's position is needed for. */
export type PositionPurpose = 'initialList' | 'initialMap' | 'currentLocation' | 'refresh';

export type HomeEvent =
  | { type: 'mounted' | 'focused' | 'resumed' | 'reconnected' | 'itemsOutdated' | 'userChanged' }
  | { type: 'viewModePressed' | 'findOnMapPressed' | 'viewModeChanged' | 'listsRefreshed' | 'listsRead' }
  /** List mode itself has fetched what it shows, around the reference point. */
  | { type: 'listsLoaded' }
  | { type: 'categorySelected' | 'categoryApplied'; id: CategorySelection }
  | { type: 'filtersChanged' | 'categoriesRequestEnded' | 'itemsRequestEnded' }
  /** The lists that stay were requested around `listsPoint`. */
  | { type: 'listsRequestFailed'; listsPoint: Coordinates | null }
  | { type: 'positionOverdue'; purpose: PositionPurpose }
  | { type: 'positionRead'; purpose: PositionPurpose; wasOverdue: boolean; position: Coordinates }
  | { type: 'positionFailed'; purpose: PositionPurpose; wasOverdue: boolean }
  | { type: 'userMoved' | 'mapCentredOnUser'; position: Coordinates }
  | { type: 'positionRefused' | 'currentLocationPressed' | 'mapDragged' }
  | { type: 'areaSearched'; isRetry: boolean }
  | { type: 'areaNamed'; point: Coordinates; name: string }
  | { type: 'areaNotNamed'; point: Coordinates }
  | { type: 'placePicked'; place: GooglePlace }
  | { type: 'placeLocated'; place: GooglePlace; point: Coordinates }
  | { type: 'placeNotLocated'; place: GooglePlace; failure: unknown; isUnreachable: boolean };

type MapCommand = 'closeCarousel' | 'hideMarkers';

export type HomeEffect =
  | { type: 'readPosition'; purpose: PositionPurpose }
  | { type: 'fetchMapItems'; categoryID: CategorySelection }
  | { type: 'fetchLists'; reset: boolean }
  | { type: 'moveCenter' | 'moveMap' | 'centerMapOnUser' | 'nameArea'; point: Coordinates }
  | { type: 'locatePlace'; place: GooglePlace }
  | { type: 'setManualViewMode'; viewMode: HomeViewMode }
  | { type: 'commandMap'; command: MapCommand }
  | { type: 'reportFailure'; failure: unknown }
  | { type: 'fetchCategories' | 'resetFilters' | 'updateMarkers' | 'reportNoPosition' };

export const initialHomeState: HomeState = {
  selectedCategoryID: 0,
  reference: initialReference,
  itemsPoint: null,
  listsPoint: null,
  areListsRead: false,
  areaCount: 0,
  isMapLoaded: false,
  isListLoaded: false,
  shouldRestoreRegion: false,
  shouldUpdateMarkers: false,
  refreshCount: 0,
  heldRequest: null,
};

export const startHomeFrom = (last: LastReferencePoint): HomeState => ({
  ...initialHomeState,
  reference: rememberReference(last),
});

/** Decides which requests and map commands follow an event. It only describes them; the controller runs them. */
export const homeTransition = (previous: HomeState, event: HomeEvent, context: HomeContext) => {
  const { viewModeFor, isFetchingCategories, hasCategories, haveFiltersChanged, remoteDataLoading } = context;
  const { mapCenter, lastReferencePoint, isMapShowing } = context;
  const state = { ...previous };
  const effects: HomeEffect[] = [];

  const showsMap = () => isMapViewMode(viewModeFor(state.selectedCategoryID));
  const commandMap = (command: MapCommand) => effects.push({ type: 'commandMap', command });
  const readPosition = (purpose: PositionPurpose) => effects.push({ type: 'readPosition', purpose });

  const goToArea = (point: Coordinates, name?: string) => {
    state.reference = chooseArea(state.reference, point, name);
    // The map stays there when it opens, even if the user's position arrives only then.
    state.shouldRestoreRegion = true;
    if (name === undefined) effects.push({ type: 'nameArea', point });
  };

  /** The lists stay where the person no longer is, and so the filter bar has to name that area. */
  const stayAt = (point: Coordinates, named?: Reference['area']) => {
    const area = { point, name: undefined, ...named, remembered: 'position' } as const;
    state.reference = { ...state.reference, area };
    if (!named) effects.push({ type: 'nameArea', point });
  };

  const stayAtLastPosition = () => {
    if (!state.reference.area && !state.reference.userLocation) stayAt(lastReferencePoint);
  };

  const isElsewhere = (point: Coordinates | null) =>
    !!point && !!state.itemsPoint && !isSameArea(point, state.itemsPoint);

  /** This comes before every request, so that the filter bar names the area that the items are of. */
  const settleArea = (isForMap = showsMap()) => {
    const { isMapDragged, awaited, hasLookupFailed } = state.reference;
    // On the map, a choice that is still being looked up outranks the drag. Lists count from where the map was left.
    if (isMapDragged && !(awaited && isForMap)) {
      goToArea(mapCenter);
      state.reference = { ...state.reference, awaited, hasLookupFailed: !!awaited && hasLookupFailed };
    }
    // What is requested next no longer comes from where the lists had stayed.
    const { area } = state.reference;
    if (area?.remembered === 'position' && area.point !== lastReferencePoint) {
      state.reference = { ...state.reference, area: null };
      stayAtLastPosition();
    }
    const point = pointOf(state.reference) ?? lastReferencePoint;
    // The same area's lists keep the person's place in them when they are fetched again.
    state.areListsRead &&= !isElsewhere(point);
    if (!state.itemsPoint || isElsewhere(point)) state.itemsPoint = point;
  };

  const fetchMapItems = () => {
    settleArea();
    // A first launch without network has no stored categories, and without them every pin is grey.
    if (!hasCategories && !isFetchingCategories) effects.push({ type: 'fetchCategories' });
    effects.push({ type: 'fetchMapItems', categoryID: state.selectedCategoryID });
  };

  const fetchMapItemsAfterCategories = () => {
    if (isFetchingCategories) state.heldRequest = { ...state.heldRequest };
    else fetchMapItems();
  };

  /** There is one request per category, so without categories it would succeed with nothing. */
  const fetchListsAfterCategories = (reset: boolean) => {
    settleArea();
    const isHeld = isFetchingCategories || !hasCategories;
    // The map takes a held request for its own items if it shows by then.
    state.listsPoint = isHeld ? null : state.itemsPoint;
    if (isHeld) state.heldRequest = { ...state.heldRequest, reset };
    else effects.push({ type: 'fetchLists', reset });
  };

  /** Requests the shown items again once the reference point has left their area. Small moves only change distances. */
  const fetchElsewhere = () => {
    if (!isElsewhere(pointOf(state.reference))) return;
    settleArea();
    if (!remoteDataLoading) return;
    if (showsMap()) return fetchMapItems();
    // List mode fetches a selected category itself.
    if (state.selectedCategoryID) state.areaCount += 1;
    else fetchListsAfterCategories(true);
  };

  const moveUser = (userLocation: Coordinates) => {
    const { area: named, userLocation: last } = state.reference;
    const area = named?.remembered ? null : named;
    state.reference = keepIfEqual(state.reference, { ...state.reference, area, userLocation });
    if (!followsUser(state.reference) || !isElsewhere(userLocation)) return;
    // Somebody who reads a card or looks at another quarter goes on undisturbed.
    if (showsMap() && state.itemsPoint && !isMapShowing(state.itemsPoint)) return;
    effects.push({ type: showsMap() ? 'moveMap' : 'moveCenter', point: userLocation });
    // Every step of a walk is reported, so a position that is read this far from the last one ends an absence.
    const hasTravelled = event.type === 'positionRead' && !!last && !isSameArea(last, userLocation);
    if (state.itemsPoint && state.areListsRead && !showsMap() && !hasTravelled)
      stayAt(state.itemsPoint, named);
    else fetchElsewhere();
  };

  const goToUser = (point: Coordinates) => {
    state.reference = chooseUser(point);
    effects.push({ type: showsMap() ? 'centerMapOnUser' : 'moveCenter', point });
    fetchElsewhere();
  };

  /** Sends the request that waited for the position. */
  const fetchFirst = (purpose: PositionPurpose) => {
    if (purpose === 'initialMap') fetchMapItemsAfterCategories();
    if (purpose !== 'initialList') return;
    const { userLocation } = state.reference;
    if (userLocation && followsUser(state.reference))
      effects.push({ type: 'moveCenter', point: userLocation });
    fetchListsAfterCategories(true);
  };

  const repeatFailedLookup = () => {
    const { area, awaited, hasLookupFailed } = state.reference;
    if (!hasLookupFailed) return;
    state.reference = { ...state.reference, hasLookupFailed: false };
    if (awaited && awaited !== 'userLocation') effects.push({ type: 'locatePlace', place: awaited });
    else if (area && !area.name) effects.push({ type: 'nameArea', point: area.point });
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
    if (state.isMapLoaded) return;
    state.isMapLoaded = true;
    if (remoteDataLoading) fetchMapItems();
  };

  const enterListMode = () => {
    if (!state.isListLoaded && remoteDataLoading) fetchListsAfterCategories(true);
    state.isListLoaded = true;
    state.shouldRestoreRegion = true;
    state.shouldUpdateMarkers = false;
  };

  const switchViewMode = () => {
    const viewMode = swapViewMode(viewModeFor(state.selectedCategoryID));
    state.areListsRead = false;
    settleArea(isMapViewMode(viewMode));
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
    state.areListsRead = false;
    settleArea();
    if (!showsMap()) {
      // List mode fetches a selected category itself.
      const areListsOutdated = !state.listsPoint || isElsewhere(state.listsPoint);
      if (!id && remoteDataLoading && state.isListLoaded && areListsOutdated) fetchListsAfterCategories(true);
      return;
    }
    state.shouldUpdateMarkers = remoteDataLoading;
    if (remoteDataLoading) fetchMapItems();
    else effects.push({ type: 'updateMarkers' });
  };

  const releaseHeldRequest = () => {
    if (!state.heldRequest) return;
    const { reset = false } = state.heldRequest;
    state.heldRequest = null;
    if (showsMap()) fetchMapItemsAfterCategories();
    else if (remoteDataLoading || reset) fetchListsAfterCategories(reset);
  };

  switch (event.type) {
    case 'mounted':
      // The store may hold those of an earlier home screen, and this one begins without its category.
      effects.push({ type: 'resetFilters' });
      mount();
      break;
    case 'focused':
      readPosition('refresh');
      repeatFailedLookup();
      if (haveFiltersChanged && showsMap() && remoteDataLoading) fetchMapItems();
      break;
    case 'resumed':
    case 'listsRefreshed':
      readPosition('refresh');
      repeatFailedLookup();
      break;
    case 'reconnected':
      repeatFailedLookup();
      break;
    case 'listsRead':
      state.areListsRead = true;
      break;
    case 'listsLoaded':
      if (showsMap() || !isElsewhere(pointOf(state.reference))) break;
      settleArea();
      if (!state.selectedCategoryID) state.listsPoint = state.itemsPoint;
      break;
    case 'itemsOutdated':
      fetchMapItems();
      fetchListsAfterCategories(true);
      state.refreshCount += 1;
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
    case 'listsRequestFailed':
      state.listsPoint = event.listsPoint;
      break;

    case 'positionOverdue':
      stayAtLastPosition();
      fetchFirst(event.purpose);
      break;
    case 'positionRead':
      if (state.reference.awaited === 'userLocation') goToUser(event.position);
      else moveUser(event.position);
      if (!event.wasOverdue) fetchFirst(event.purpose);
      break;
    case 'positionFailed':
      stayAtLastPosition();
      if (event.purpose !== 'currentLocation') {
        if (!event.wasOverdue) fetchFirst(event.purpose);
      } else if (state.reference.awaited === 'userLocation') {
        state.reference = { ...state.reference, awaited: null };
        effects.push({ type: 'reportNoPosition' });
      }
      break;
    case 'positionRefused':
      state.reference = { ...state.reference, userLocation: null };
      stayAtLastPosition();
      break;
    case 'userMoved':
      moveUser(event.position);
      break;

    case 'currentLocationPressed':
      if (state.reference.userLocation) {
        goToUser(state.reference.userLocation);
        break;
      }
      state.reference = { ...state.reference, awaited: 'userLocation', hasLookupFailed: false };
      readPosition('currentLocation');
      break;
    case 'placePicked':
      state.reference = { ...state.reference, awaited: event.place, hasLookupFailed: false };
      state.shouldRestoreRegion = true;
      commandMap('closeCarousel');
      effects.push({ type: 'locatePlace', place: event.place });
      break;
    case 'placeLocated':
      if (state.reference.awaited !== event.place) break;
      goToArea(event.point, event.place.mainText);
      effects.push({ type: 'moveCenter', point: event.point });
      if (showsMap()) effects.push({ type: 'moveMap', point: event.point });
      fetchElsewhere();
      break;
    case 'placeNotLocated':
      if (state.reference.awaited !== event.place) break;
      // Without a connection the place stays chosen, and is looked up again when that returns.
      state.reference = {
        ...state.reference,
        awaited: event.isUnreachable ? event.place : null,
        hasLookupFailed: true,
      };
      effects.push({ type: 'reportFailure', failure: event.failure });
      break;
    case 'mapDragged':
      // This comes with every frame of a drag, and must not re-render the screen each time.
      if (state.reference.isMapDragged && !state.reference.awaited) return { state: previous, effects };
      state.reference = { ...state.reference, awaited: null, isMapDragged: true };
      state.shouldRestoreRegion = true;
      break;
    case 'mapCentredOnUser':
      state.reference = chooseUser(event.position);
      fetchElsewhere();
      break;
    case 'areaSearched':
      // A retry may repeat another request than a search, such as that for a category.
      if (event.isRetry) repeatFailedLookup();
      else {
        commandMap('closeCarousel');
        goToArea(mapCenter);
      }
      fetchMapItems();
      break;
    case 'areaNamed':
      if (state.reference.area?.point !== event.point) break;
      state.reference = { ...state.reference, area: { ...state.reference.area, name: event.name } };
      break;
    case 'areaNotNamed':
      if (state.reference.area?.point !== event.point || state.reference.awaited) break;
      state.reference = { ...state.reference, hasLookupFailed: true };
      break;
  }
  return { state, effects };
};
