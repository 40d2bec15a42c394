import type { HomeViewMode } from '@/catalogue/categories/homeViewModes';

import {
  type HomeContext,
  type HomeEffect,
  type HomeEvent,
  homeTransition,
  initialHomeState,
} from './homeMachine';

const BARS = 30;
const OUTDOORS = 70;
const here = { latitude: 45.76, longitude: 4.83 };
const there = { latitude: 45.75, longitude: 4.83 };

/** Plays the screen's part: it keeps the manual mode and reports a changed mode, as the screen does. */
const mountHome = (facts: Partial<HomeContext> = {}, defaultMode: HomeViewMode = 'LIST') => {
  let manualMode: HomeViewMode | undefined;
  const context: HomeContext = {
    viewModeFor: (selection) => manualMode ?? (selection === OUTDOORS ? 'MAP' : defaultMode),
    isFetchingCategories: false,
    hasCategories: true,
    haveFiltersChanged: false,
    remoteDataLoading: true,
    ...facts,
  };
  const home = {
    state: initialHomeState,
    send(event: HomeEvent, changes: Partial<HomeContext> = {}): HomeEffect[] {
      Object.assign(context, changes);
      const modeBefore = context.viewModeFor(home.state.selectedCategoryID);
      const { state, effects } = homeTransition(home.state, event, context);
      home.state = state;
      for (const effect of effects) if (effect.type === 'setManualViewMode') manualMode = effect.viewMode;
      const hasModeChanged = context.viewModeFor(state.selectedCategoryID) !== modeBefore;
      return hasModeChanged ? [...effects, ...home.send({ type: 'viewModeChanged' })] : effects;
    },
    requestsAfter: (event: HomeEvent, changes?: Partial<HomeContext>) =>
      home.send(event, changes).filter(({ type }) => type.startsWith('fetch')),
  };
  return Object.assign(home, { effectsOfMount: home.send({ type: 'mounted' }) });
};

const lists = (reset = true) => ({ type: 'fetchLists', reset });
const mapItems = (categoryID: unknown, point?: object) => ({ type: 'fetchMapItems', categoryID, point });
const moveCenter = { type: 'moveCenter', point: here };
const categoriesEnded = [{ type: 'categoriesRequestEnded' }, { isFetchingCategories: false }] as const;

describe('the launch in list mode', () => {
  const purpose = 'initialList';

  test.each<[string, HomeEvent[], object[]]>([
    ['moves to the position', [{ type: 'positionRead', purpose, position: here }], [moveCenter, lists()]],
    ['stays after a refusal', [{ type: 'positionFailed', purpose, wasOverdue: false }], [lists()]],
    [
      'does not wait for a late position, but follows it',
      [
        { type: 'positionOverdue', purpose },
        { type: 'positionRead', purpose, position: here },
      ],
      [lists(), moveCenter, lists()],
    ],
    [
      'asks only once after a late refusal',
      [
        { type: 'positionOverdue', purpose },
        { type: 'positionFailed', purpose, wasOverdue: true },
      ],
      [lists()],
    ],
  ])('%s', (_, events, expected) => {
    const home = mountHome();
    expect(home.effectsOfMount).toEqual([{ type: 'readPosition', purpose }]);
    expect(events.flatMap((event) => home.send(event))).toEqual(expected);
  });

  test('holds its request until there are categories, and sends it once', () => {
    const home = mountHome({ isFetchingCategories: true, hasCategories: false });
    expect(home.requestsAfter({ type: 'positionRead', purpose, position: here })).toEqual([]);
    expect(home.send(...categoriesEnded)).toEqual([]);
    expect(home.send({ type: 'categoriesRequestEnded' }, { hasCategories: true })).toEqual([lists()]);
    expect(home.send(...categoriesEnded)).toEqual([]);
  });

  test('requests the lists when the categories arrive before the position', () => {
    expect(mountHome({ isFetchingCategories: true }).send(...categoriesEnded)).toEqual([lists(false)]);
  });
});

test('a launch in map mode holds its request together with the position', () => {
  const home = mountHome({ isFetchingCategories: true }, 'MAP');
  expect(home.send({ type: 'positionRead', purpose: 'initialMap', position: here })).toEqual([]);
  expect(home.send(...categoriesEnded)).toEqual([mapItems(0, here)]);
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([lists()]);
});

test('the map first opens around the user and later on its stored region, always for the selected category', () => {
  const home = mountHome();
  home.send({ type: 'categorySelected', id: BARS });
  const purpose = 'firstSwitchToMap';
  expect(home.send({ type: 'viewModePressed' })).toContainEqual({ type: 'readPosition', purpose });
  expect(home.state.shouldRestoreRegion).toBe(false);
  expect(home.send({ type: 'positionRead', purpose, position: here })).toEqual([mapItems(BARS, here)]);
  expect(home.send({ type: 'findOnMapPressed' })).toEqual([]);

  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([]);
  expect(home.requestsAfter({ type: 'findOnMapPressed' })).toEqual([mapItems(BARS)]);
  expect(home.state.shouldRestoreRegion).toBe(true);

  home.send({ type: 'categorySelected', id: '' });
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([lists()]);
});

test("a category's own view mode brings the map, whose markers return once when the items have arrived", () => {
  const home = mountHome();
  expect(home.send({ type: 'categorySelected', id: OUTDOORS })).toEqual(
    expect.arrayContaining([{ type: 'commandMap', command: 'hideMarkers' }, mapItems(OUTDOORS)]),
  );
  expect(home.send({ type: 'itemsRequestEnded' })).toEqual([{ type: 'updateMarkers' }]);
  expect(home.send({ type: 'itemsRequestEnded' })).toEqual([]);
});

test('only a change of category outside the filters screen resets the filters', () => {
  const home = mountHome();
  const resets = (event: HomeEvent) => home.send(event).some(({ type }) => type === 'resetFilters');
  expect(resets({ type: 'categoryApplied', id: BARS })).toBe(false);
  expect(resets({ type: 'categorySelected', id: BARS })).toBe(false);
  expect(resets({ type: 'categorySelected', id: '' })).toBe(true);
  expect(resets({ type: 'categorySelected', id: '' })).toBe(false);
  expect(resets({ type: 'categorySelected', id: 0 })).toBe(true);
});

test('applying filters to an unchanged category requests the items of the map again, but not the lists', () => {
  const [onMap, inList] = (['MAP', 'LIST'] as const).map((mode) => {
    const home = mountHome({}, mode);
    home.send({ type: 'categorySelected', id: BARS });
    return home.send({ type: 'categoryApplied', id: BARS });
  });
  expect(onMap).toEqual([mapItems(BARS)]);
  expect(inList).toEqual([]);
});

test('a place picked in list mode requests nothing, and the map then opens on it', () => {
  const home = mountHome();
  expect(home.send({ type: 'placePicked', point: here, name: 'Ainay' })).toEqual([moveCenter]);
  expect(home.state.location).toEqual({ kind: 'named', text: 'Ainay' });
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([mapItems(0)]);
  expect(home.send({ type: 'placePicked', point: here, name: 'Ainay' })).toEqual([
    moveCenter,
    { type: 'moveMap', point: here },
  ]);

  home.send({ type: 'mapDragged' });
  expect(home.send({ type: 'viewModePressed' })).toContainEqual({ type: 'nameArea' });
});

test('a searched area gets its name, and a retry only names one that has none yet', () => {
  const home = mountHome({}, 'MAP');
  const nameArea = [{ type: 'nameArea' }];
  const retry = { type: 'areaSearched', isRetry: true } as const;
  expect(home.send(retry)).toEqual([]);
  expect(home.send({ ...retry, isRetry: false })).toEqual(nameArea);
  home.send({ type: 'mapDragged' });
  expect(home.send(retry)).toEqual(nameArea);
});

test('the current location is asked for when it is unknown, and a refusal is reported', () => {
  const home = mountHome();
  const purpose = 'currentLocation';
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([{ type: 'readPosition', purpose }]);
  expect(home.send({ type: 'positionFailed', purpose, wasOverdue: true })).toEqual([
    { type: 'reportNoPosition' },
  ]);
  expect(home.send({ type: 'positionRead', purpose: 'refresh', position: here })).toEqual([]);
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([moveCenter]);
  home.send({ type: 'viewModePressed' });
  expect(home.send({ type: 'currentLocationPressed' })).toEqual([{ type: 'centerMapOnUser', point: here }]);
});

test('distances count from the person, or from the place that the filter bar names', () => {
  const home = mountHome();
  const originAfter = (event: HomeEvent) => {
    home.send(event);
    return home.state.distanceOrigin;
  };
  expect(originAfter({ type: 'positionRead', purpose: 'initialList', position: here })).toBe(here);
  expect(originAfter({ type: 'mapDragged' })).toBe(here);
  expect(originAfter({ type: 'areaNamed', point: there, name: 'Ainay' })).toBe(there);
  expect(originAfter({ type: 'positionRead', purpose: 'refresh', position: here })).toBe(there);
  expect(originAfter({ type: 'mapCentredOnUser', position: here })).toBe(here);
});

test('a position that arrives after a place was picked does not replace it', () => {
  const home = mountHome();
  home.send({ type: 'placePicked', point: there, name: 'Ainay' });
  expect(home.send({ type: 'positionRead', purpose: 'initialList', position: here })).toEqual([lists()]);

  home.send({ type: 'currentLocationPressed' });
  home.send({ type: 'placePicked', point: there, name: 'Ainay' });
  expect(home.send({ type: 'positionRead', purpose: 'currentLocation', position: here })).toEqual([]);
  expect(home.state.location).toEqual({ kind: 'named', text: 'Ainay' });
});

test('filters that were changed without being applied request the items of the map again', () => {
  const requestsOnReturn = (mode: HomeViewMode, haveFiltersChanged: boolean) =>
    mountHome({}, mode).requestsAfter({ type: 'focused' }, { haveFiltersChanged });
  expect(requestsOnReturn('MAP', true)).toEqual([mapItems(0)]);
  expect(requestsOnReturn('MAP', false)).toEqual([]);
  expect(requestsOnReturn('LIST', true)).toEqual([]);
});

test('the lists are requested again when they come back after the map has moved', () => {
  const home = mountHome();
  home.send({ type: 'categorySelected', id: BARS });
  expect(home.requestsAfter({ type: 'categorySelected', id: '' })).toEqual([]);
  home.send({ type: 'categorySelected', id: OUTDOORS });
  expect(home.requestsAfter({ type: 'categorySelected', id: BARS })).toEqual([]);
  expect(home.requestsAfter({ type: 'categorySelected', id: '' })).toEqual([lists()]);
});

test('an edition that loads all items at once requests only outdated ones', () => {
  const home = mountHome({ remoteDataLoading: false, isFetchingCategories: true });
  expect(home.effectsOfMount).toEqual([]);
  expect(home.send(...categoriesEnded)).toEqual([]);
  expect(home.requestsAfter({ type: 'viewModePressed' })).toEqual([]);
  expect(home.send({ type: 'categorySelected', id: BARS }).at(-1)).toEqual({ type: 'updateMarkers' });
  expect(home.send({ type: 'itemsOutdated' })).toEqual([mapItems(BARS), lists()]);
});
