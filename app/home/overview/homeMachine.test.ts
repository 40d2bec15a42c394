/*
 * Plays events into the home screen's state machine, then checks the effects that come back and
 * the reference point that results. The harness holds the state and the facts, passes both to the
 * transition with an event, and keeps the new state for the next one. Nothing is fetched or drawn,
 * since a request is only an effect object to compare. The order of the events matters, as each
 * starts from what the previous one left behind, and changed facts stay changed for the rest of a
 * test.
 */
import type { HomeViewMode } from '@/catalogue/categories/homeViewModes';

import { GooglePlace } from '../search/GooglePlace';
import {
  type HomeContext,
  type HomeEffect,
  type HomeEvent,
  homeTransition,
  initialHomeState,
  type PositionPurpose,
  startHomeFrom,
} from './homeMachine';
import { chosenAreaOf, labelOf, pointOf } from './referencePoint';

/**
 * In the harness OUTDOORS has a map mode of its own, whereas BARS takes the default mode.
 */
const BARS = 30;
const OUTDOORS = 70;
/**
 * The four points share one longitude. A hundredth of a degree of latitude is about 1.1 km, so
 * nearby lies some 110 m from here, there about 1.1 km away, and beyond twice as far.
 */
const here = { latitude: 45.76, longitude: 4.83 };
const there = { latitude: 45.75, longitude: 4.83 };
const nearby = { latitude: 45.761, longitude: 4.83 };
const beyond = { latitude: 45.74, longitude: 4.83 };

/** Plays the screen's part: it keeps the manual mode and reports a changed mode, as the screen does. */
const mountHome = (facts: Partial<HomeContext> = {}, defaultMode: HomeViewMode = 'LIST') => {
  let manualMode: HomeViewMode | undefined;
  // The map's centre and the last launch's point are both there, while positions are read at here
  // by default. The point in an expected effect thus tells which source was used.
  const context: HomeContext = {
    // As in getHomeViewMode, the manual mode comes first. The function reads the variable at each
    // call, so it notices a mode that was set after the mount.
    viewModeFor: (selection) => manualMode ?? (selection === OUTDOORS ? 'MAP' : defaultMode),
    isFetchingCategories: false,
    hasCategories: true,
    haveFiltersChanged: false,
    remoteDataLoading: true,
    mapCenter: there,
    lastReferencePoint: there,
    isMapShowing: () => true,
    ...facts,
  };
  const home = {
    state: initialHomeState,
    // Returns the effects in order. If the event changed the mode for the selection, those of a
    // viewModeChanged event follow, and the recursion ends with an event that leaves the mode as
    // it is.
    send(event: HomeEvent, changes: Partial<HomeContext> = {}): HomeEffect[] {
      // The changes are written into the shared context, so they also hold for later events.
      Object.assign(context, changes);
      // This is read after the changes but before the transition, so that only the event itself
      // can make the difference.
      const modeBefore = context.viewModeFor(home.state.selectedCategoryID);
      const { state, effects } = homeTransition(home.state, event, context);
      home.state = state;
      // The manual mode has to be stored before the mode is read a second time, or a switch by
      // hand would go unnoticed.
      for (const effect of effects) if (effect.type === 'setManualViewMode') manualMode = effect.viewMode;
      const hasModeChanged = context.viewModeFor(state.selectedCategoryID) !== modeBefore;
      return hasModeChanged ? [...effects, ...home.send({ type: 'viewModeChanged' })] : effects;
    },
    // Keeps the effects whose type starts with "fetch", so a test about requests need not list
    // what happens beside them.
    requestsAfter: (event: HomeEvent, changes?: Partial<HomeContext>) =>
      home.send(event, changes).filter(({ type }) => type.startsWith('fetch')),
  };
  // The mount is already played here, and its effects are kept apart. Object.assign returns the
  // same object, so send goes on updating the state that the tests read.
  return Object.assign(home, { effectsOfMount: home.send({ type: 'mounted' }) });
};

const lists = (reset = true) => ({ type: 'fetchLists', reset });
const mapItems = (categoryID: unknown) => ({ type: 'fetchMapItems', categoryID });
const read = (purpose: PositionPurpose, position = here, wasOverdue = false): HomeEvent => ({
  type: 'positionRead',
  purpose,
  position,
  wasOverdue,
});
/**
 * The name doubles as the id, so places with different names have different ids.
 */
const placeNamed = (mainText: string) =>
  GooglePlace.fromJSON({
    description: mainText,
    place_id: mainText,
    reference: mainText,
    structured_formatting: { main_text: mainText },
    types: [],
  });
const moveCenter = { type: 'moveCenter', point: here };
const nameLastPoint = { type: 'nameArea', point: there };
/**
 * The event and the fact that belongs to it, to be spread into send. The store has already ended
 * the request when the controller reports it.
 */
const categoriesEnded = [{ type: 'categoriesRequestEnded' }, { isFetchingCategories: false }] as const;

describe('the launch in list mode', () => {
  const purpose = 'initialList';

  // Each row lists the events after the mount and all their effects in sequence. A late position
  // leads to two requests for the lists: one for the last point when the wait is over, and one
  // after the centre has moved.
  test.each<[string, HomeEvent[], object[]]>([
    ['moves to the position', [read(purpose)], [moveCenter, lists()]],
    [
      'stays after a refusal',
      [{ type: 'positionFailed', purpose, wasOverdue: false }],
      [nameLastPoint, lists()],
    ],
    [
      'does not wait for a late position, but follows it',
      [{ type: 'positionOverdue', purpose }, read(purpose, here, true)],
      [nameLastPoint, lists(), moveCenter, lists()],
    ],
    [
      'asks only once after a late refusal',
      [
        { type: 'positionOverdue', purpose },
        { type: 'positionFailed', purpose, wasOverdue: true },
      ],
      [nameLastPoint, lists()],
    ],
  ])('%s', (_, events, expected) => {
    const home = mountHome();
    // No lists are requested yet: that waits for a position, a failure or the end of the wait.
    expect(home.effectsOfMount).toEqual([{ type: 'resetFilters' }, { type: 'readPosition', purpose }]);
    expect(events.flatMap((event) => home.send(event))).toEqual(expected);
  });

  test('holds its request until there are categories, and sends it once', () => {
    const home = mountHome({ isFetchingCategories: true, hasCategories: false });
    // The position is there, but the categories are not, so the request is held.
    expect(home.requestsAfter(read(purpose))).toEqual([]);
    // The categories request has ended without bringing any, which does not release the lists.
    expect(home.send(...categoriesEnded)).toEqual([]);
    expect(home.send({ type: 'categoriesRequestEnded' }, { hasCategories: true })).toEqual([lists()]);
    expect(home.send(...categoriesEnded)).toEqual([]);
  });

  test('requests the lists when the categories arrive before the position', () => {
    // Here categories exist although their request is still running. Its end brings the lists
    // without a position, and with reset false, unlike the request that follows a position.
    expect(mountHome({ isFetchingCategories: true }).send(...categoriesEnded)).toEqual([lists(false)]);
  });
});

test('a launch in map mode holds its request together with the position', () => {
  const home = mountHome({ isFetchingCategories: true }, 'MAP');
  expect(home.send(read('initialMap'))).toEqual([]);
  // The initial selection leads to a request for category 0.
  expect(home.send(...categoriesEnded)).toEqual([mapItems(0)]);
  // The launch has asked for map items only, so the first switch to list mode still needs the
  // lists.
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([lists()]);
});

test('a map that has missed the categories asks for them with its items', () => {
  const home = mountHome({ isFetchingCategories: true, hasCategories: false }, 'MAP');
  home.send(read('initialMap'));
  expect(home.send(...categoriesEnded)).toEqual([{ type: 'fetchCategories' }, mapItems(0)]);
  // A second end without categories asks for nothing, so a request that keeps failing does not
  // repeat itself. Only the retry below asks again.
  expect(home.send(...categoriesEnded)).toEqual([]);
  const retry: HomeEvent = { type: 'areaSearched', isRetry: true };
  expect(home.send(retry)).toEqual([{ type: 'fetchCategories' }, mapItems(0)]);
  expect(home.send(retry, { hasCategories: true })).toEqual([mapItems(0)]);
});

test('the map first opens around the user and later on its stored region, always for the selected category', () => {
  const home = mountHome();
  home.send({ type: 'categorySelected', id: BARS });
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([mapItems(BARS)]);
  expect(home.state.shouldRestoreRegion).toBe(false);
  // The map is already showing, so there is nothing to request.
  expect(home.send({ type: 'findOnMapPressed' })).toEqual([]);

  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([]);
  // The second opening differs from the first in that the stored region is restored.
  expect(home.requestsAfter({ type: 'findOnMapPressed' })).toEqual([mapItems(BARS)]);
  expect(home.state.shouldRestoreRegion).toBe(true);

  // Without a category, list mode shows the lists, which this home has not requested yet.
  home.send({ type: 'categorySelected', id: '' });
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([lists()]);
});

test("a category's own view mode brings the map, whose markers return once when the items have arrived", () => {
  const home = mountHome();
  // The selection changes the mode from LIST to MAP, so the effects of viewModeChanged are in the
  // array too. The matcher ignores order and further effects.
  expect(home.send({ type: 'categorySelected', id: OUTDOORS })).toEqual(
    expect.arrayContaining([{ type: 'commandMap', command: 'hideMarkers' }, mapItems(OUTDOORS)]),
  );
  expect(home.send({ type: 'itemsRequestEnded' })).toEqual([{ type: 'updateMarkers' }]);
  expect(home.send({ type: 'itemsRequestEnded' })).toEqual([]);
});

test('a change of category resets the filters, unless it comes from the filters screen', () => {
  const home = mountHome();
  const resets = (event: HomeEvent) => home.send(event).some(({ type }) => type === 'resetFilters');
  // This event stands for the filters screen, whose filters would be lost in a reset.
  expect(resets({ type: 'categoryApplied', id: BARS })).toBe(false);
  // The category is already BARS, so this selection changes nothing.
  expect(resets({ type: 'categorySelected', id: BARS })).toBe(false);
  expect(resets({ type: 'categorySelected', id: '' })).toBe(true);
  expect(resets({ type: 'categorySelected', id: '' })).toBe(false);
  // An empty selection and 0 count as different ones, so going from one to the other is a change.
  expect(resets({ type: 'categorySelected', id: 0 })).toBe(true);
});

test('applying filters to an unchanged category requests the items of the map again, but not the lists', () => {
  // Both homes receive the same two events, so the mode alone makes the difference.
  const [onMap, inList] = (['MAP', 'LIST'] as const).map((mode) => {
    const home = mountHome({}, mode);
    home.send({ type: 'categorySelected', id: BARS });
    return home.send({ type: 'categoryApplied', id: BARS });
  });
  expect(onMap).toEqual([mapItems(BARS)]);
  expect(inList).toEqual([]);
});

test('a searched area gets its name, and a retry only looks up one that has failed', () => {
  const home = mountHome({}, 'MAP');
  const nameArea = { type: 'nameArea', point: there };
  const retry = { type: 'areaSearched', isRetry: true } as const;
  // No name has failed yet, so the retry requests items only.
  expect(home.send(retry)).toEqual([mapItems(0)]);
  expect(home.send({ ...retry, isRetry: false })).toEqual([
    { type: 'commandMap', command: 'closeCarousel' },
    nameArea,
    mapItems(0),
  ]);
  // The name is still being looked up, and returning to the screen does not ask for it twice.
  expect(home.send({ type: 'focused' })).not.toContainEqual(nameArea);
  home.send({ type: 'areaNotNamed', point: there });
  expect(home.send({ type: 'reconnected' })).toEqual([nameArea]);
});

test('the current location is asked for when it is unknown, and a missing one is reported', () => {
  const home = mountHome();
  const purpose = 'currentLocation';
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([{ type: 'readPosition', purpose }]);
  // The failure is reported even though it came late, since the user had asked for the position.
  expect(home.send({ type: 'positionFailed', purpose, wasOverdue: true })).toEqual([
    nameLastPoint,
    { type: 'reportNoPosition' },
  ]);
  // The position is kept without any effect. The next press can therefore move there at once
  // instead of reading it again.
  expect(home.send(read('refresh'))).toEqual([]);
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([moveCenter]);
  home.send({ type: 'viewModePressed' });
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([{ type: 'centerMapOnUser', point: here }]);
});

describe('the reference point', () => {
  // Mounts a home whose first position has arrived at here. Without a mode, the default parameter
  // of mountHome makes it a list.
  const launchHere = (mode?: HomeViewMode) => {
    const home = mountHome({}, mode);
    home.send(read(mode === 'MAP' ? 'initialMap' : 'initialList'));
    // This is a function because send replaces the state, and a stored value would go stale.
    const reference = () => ({ label: labelOf(home.state.reference), point: pointOf(home.state.reference) });
    return Object.assign(home, { reference });
  };
  const current = { kind: 'current' };
  const [ainay, vaise] = [placeNamed('Ainay'), placeNamed('Vaise')];

  test('follows the person, whose items are requested again only in another area', () => {
    const home = launchHere();
    // A move of some 110 m changes the point but requests nothing.
    expect(home.send({ type: 'userMoved', position: nearby })).toEqual([]);
    expect(home.reference()).toEqual({ label: current, point: nearby });
    expect(home.send({ type: 'listsRefreshed' })).toEqual([{ type: 'readPosition', purpose: 'refresh' }]);
    // The refresh reads the position first, and the lists are requested because it is now about
    // 1.1 km away.
    expect(home.send(read('refresh', there))).toEqual([{ type: 'moveCenter', point: there }, lists()]);
    home.send({ type: 'positionRefused' });
    expect(home.reference()).toEqual({ label: { kind: 'unnamedArea' }, point: null });

    const map = launchHere('MAP');
    // The map stays where it is and requests nothing when isMapShowing answers false, yet the
    // reference point follows the person.
    expect(map.send({ type: 'userMoved', position: there }, { isMapShowing: () => false })).toEqual([]);
    expect(map.reference().point).toBe(there);
    expect(map.send({ type: 'userMoved', position: there }, { isMapShowing: () => true })).toEqual([
      { type: 'moveMap', point: there },
      mapItems(0),
    ]);
  });

  test('follows the person, while lists that they read stay and give their name to the filter bar', () => {
    const walk: HomeEvent = { type: 'userMoved', position: there };
    const home = launchHere();
    home.send({ type: 'listsRead' });
    // Since the lists are being read, the centre moves without a request. The area of the lists,
    // which is still here, gets its name looked up instead.
    expect(home.send(walk)).toEqual([
      { type: 'moveCenter', point: there },
      { type: 'nameArea', point: here },
    ]);
    home.send({ type: 'areaNamed', point: here, name: 'Ainay' });
    expect(home.requestsAfter(read('refresh', there))).toEqual([]);
    // Label and point now differ: the label names the area of the lists, while the point is where
    // the person is.
    expect(home.reference()).toEqual({ label: { kind: 'named', text: 'Ainay' }, point: there });
    expect(home.requestsAfter(read('refresh', beyond))).toEqual([lists()]);
    expect(home.reference()).toEqual({ label: current, point: beyond });

    // The same holds when the first position arrives late. No area counts as chosen, so the point
    // is the person's, and only an explicit press replaces the lists.
    const late = mountHome();
    late.send({ type: 'listsRead' });
    late.send({ type: 'positionOverdue', purpose: 'initialList' });
    expect(late.requestsAfter(read('initialList', here, true))).toEqual([]);
    expect([chosenAreaOf(late.state.reference), pointOf(late.state.reference)]).toEqual([null, here]);
    expect(late.requestsAfter({ type: 'currentLocationPressed' })).toEqual([lists()]);
  });

  test('becomes the area that the map was dragged to, once items are requested for it', () => {
    const home = launchHere('MAP');
    home.send({ type: 'mapDragged' });
    expect(home.reference()).toEqual({ label: { kind: 'moving' }, point: here });
    // Leaving the map requests lists for its centre, which is there, and this request turns the
    // dragged region into the chosen area.
    expect(home.send({ type: 'viewModePressed' })).toContainEqual({ type: 'nameArea', point: there });
    expect(home.reference()).toEqual({ label: { kind: 'unnamedArea' }, point: there });
    home.send({ type: 'areaNamed', point: there, name: 'Gerland' });
    expect(home.reference()).toEqual({ label: { kind: 'named', text: 'Gerland' }, point: there });
  });

  test('becomes that area for the lists, too, while another choice is still being looked up', () => {
    const home = launchHere('MAP');
    // After the refusal no position is known, so the press below has to ask for one and stays
    // unanswered while the mode changes.
    home.send({ type: 'positionRefused' });
    home.send({ type: 'mapDragged' });
    home.send({ type: 'currentLocationPressed' });
    expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([lists()]);
    // The failed lookup does not undo the area that was chosen in the meantime.
    home.send({ type: 'positionFailed', purpose: 'currentLocation', wasOverdue: false });
    expect(home.reference()).toEqual({ label: { kind: 'unnamedArea' }, point: there });
  });

  test('is the area of the last launch until the position is known', () => {
    const home = mountHome();
    // This replaces the state after the mount, so the new state has not seen a mounted event
    // itself.
    home.state = startHomeFrom({ ...there, area: { name: 'Vaise' } });
    expect([labelOf(home.state.reference), pointOf(home.state.reference)]).toEqual([
      { kind: 'named', text: 'Vaise' },
      there,
    ]);
    expect(home.send(read('initialList'))).toEqual([moveCenter, lists()]);
    expect([labelOf(home.state.reference), pointOf(home.state.reference)]).toEqual([current, here]);
  });

  test('is the last choice, whichever answer comes last', () => {
    const home = launchHere();
    home.send({ type: 'placePicked', place: ainay });
    home.send({ type: 'placePicked', place: vaise });
    expect(home.send({ type: 'placeLocated', place: vaise, point: there })).toContainEqual(lists());
    // Vaise was picked last, so the late answer for Ainay is dropped without any effect.
    expect(home.send({ type: 'placeLocated', place: ainay, point: nearby })).toEqual([]);
    expect(home.reference()).toEqual({ label: { kind: 'named', text: 'Vaise' }, point: there });

    home.send({ type: 'placePicked', place: ainay });
    // Choosing the current location also cancels a place that is still being looked up.
    home.send({ type: 'currentLocationPressed' });
    home.send({ type: 'placeLocated', place: ainay, point: there });
    expect(home.reference()).toEqual({ label: current, point: here });

    // Two areas are searched in turn, first nearby and then there. Their names arrive in reverse
    // order below, and the one for the earlier search must not win.
    const [first, second] = [nearby, there].map((mapCenter) => {
      home.send({ type: 'areaSearched', isRetry: false }, { mapCenter });
      return mapCenter;
    });
    // The fallback only satisfies the types, as the array has two elements.
    home.send({ type: 'areaNamed', point: second ?? here, name: 'Gerland' });
    home.send({ type: 'areaNamed', point: first ?? here, name: 'Ainay' });
    expect(home.reference().label).toEqual({ kind: 'named', text: 'Gerland' });
  });

  test('stays where it was when a place can not be located, unless only the connection is missing', () => {
    const home = launchHere();
    const failed = { type: 'placeNotLocated', place: ainay, failure: 'lost' } as const;
    home.send({ type: 'placePicked', place: ainay });
    // The place is remembered while the connection is missing, and the label returns to the
    // current location until the lookup starts again.
    home.send({ ...failed, isUnreachable: true });
    expect(home.reference()).toEqual({ label: current, point: here });
    expect(home.send({ type: 'reconnected' })).toEqual([{ type: 'locatePlace', place: ainay }]);
    expect(home.reference().label).toEqual({ kind: 'moving' });
    // Any other failure is reported and ends the attempt, so the reference point stays at here.
    expect(home.send({ ...failed, isUnreachable: false })).toEqual([
      { type: 'reportFailure', failure: 'lost' },
    ]);
    expect(home.reference()).toEqual({ label: current, point: here });
  });
});

test('filters that were changed without being applied request the items of the map again', () => {
  const requestsOnReturn = (mode: HomeViewMode, haveFiltersChanged: boolean) =>
    mountHome({}, mode).requestsAfter({ type: 'focused' }, { haveFiltersChanged });
  expect(requestsOnReturn('MAP', true)).toEqual([mapItems(0)]);
  expect(requestsOnReturn('MAP', false)).toEqual([]);
  expect(requestsOnReturn('LIST', true)).toEqual([]);
});

test('the lists are requested again when they come back, if those that there are belong to another area', () => {
  const home = mountHome();
  home.send(read('initialList'));
  // Goes to a category and back, and returns only the requests of the way back.
  const requestsOnReturn = () => {
    home.send({ type: 'categorySelected', id: BARS });
    return home.requestsAfter({ type: 'categorySelected', id: '' });
  };
  // The lists still belong to here, so coming back costs no request.
  expect(requestsOnReturn()).toEqual([]);

  // The search on the map moves the reference point to there, while the lists in hand were fetched
  // for here.
  home.send({ type: 'categorySelected', id: OUTDOORS });
  home.send({ type: 'itemsOutdated' });
  home.send({ type: 'areaSearched', isRetry: false }, { mapCenter: there });
  expect(requestsOnReturn()).toEqual([lists()]);
  expect(requestsOnReturn()).toEqual([]);
  // The new lists have failed and those in hand belong to here again, so the next return has to
  // request them once more.
  home.send({ type: 'listsRequestFailed', listsPoint: here });
  expect(requestsOnReturn()).toEqual([lists()]);
});

test('an edition that loads all items at once requests only outdated ones', () => {
  const home = mountHome({ remoteDataLoading: false, isFetchingCategories: true });
  // Without remote loading, the launch does not read the position.
  expect(home.effectsOfMount).toEqual([{ type: 'resetFilters' }]);
  expect(home.send(...categoriesEnded)).toEqual([]);
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([]);
  // The items are already there, so the markers are updated at once rather than at the end of a
  // request.
  expect(home.send({ type: 'categorySelected', id: BARS }).at(-1)).toEqual({ type: 'updateMarkers' });
  expect(home.send({ type: 'itemsOutdated' })).toEqual([mapItems(BARS), lists()]);
});
