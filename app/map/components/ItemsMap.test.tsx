/*
 * Tests the map through its buttons, its ref and its callbacks, with a mocked position source.
 * `renderMap` supplies the store, navigation and actions that the component reads from context,
 * and returns the spies with helpers to move the user and list the reached centres. The map isn't
 * ready until `layOutMap` has run, so moves and position requests wait for that call.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';

import { makeAsyncActionReducer } from '@/core/store/requestState';
import { geolocation } from '@/platform/geolocation';
import { ActionCreatorsContext, type BoundActionCreators } from '@/screen/useActionCreators';

import { layOutMap } from '../mapFixtures';
import { ItemsMap, type ItemsMapHandle } from './ItemsMap';

jest.mock('@/platform/geolocation');

const here = { latitude: 45.767, longitude: 4.833 };
const there = { latitude: 45.75, longitude: 4.85 };
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

/**
 * Without a `position` the request is refused, as when the user denies access. `props` come after
 * the spies, so a test can replace a callback.
 */
const renderMap = async (position: typeof here | undefined, props?: ComponentProps<typeof ItemsMap>) => {
  jest.mocked(geolocation.checkServicesEnabled).mockResolvedValue(true);
  jest.mocked(geolocation.getCurrentPosition).mockImplementation(async () => {
    if (!position) throw new Error('Refused');
    return { coords: { ...position, accuracy: 5 } };
  });
  const stopWatching = jest.fn();
  // Clearing the earlier calls makes `calls[0]` the watcher of this render, which `moveUser`
  // relies on.
  const watch = jest.mocked(geolocation.watchPosition).mockClear().mockReturnValue(stopWatching);
  // The fixed English locale lets the tests find buttons by their English labels.
  const store = createStore(
    combineReducers({ currentLocale: () => 'en', fetchItemsRequest: makeAsyncActionReducer('FETCH_ITEMS') }),
  );
  const ref = createRef<ItemsMapHandle>();
  const actions = { showError: jest.fn() };
  const isFocused = jest.fn(() => true);
  const events = {
    onCenterChange: jest.fn(),
    onUserLocationChange: jest.fn(),
    onLocationButtonCenteredPress: jest.fn(),
  };
  const { unmount } = await render(
    <Provider store={store}>
      <ActionCreatorsContext value={actions as unknown as BoundActionCreators}>
        <NavigationContext value={{ isFocused } as unknown as NavigationProp<ParamListBase>}>
          <ItemsMap ref={ref} {...events} {...props} />
        </NavigationContext>
      </ActionCreatorsContext>
    </Provider>,
  );
  // The second argument of `watchPosition` is the callback for new positions.
  const moveUser = (to: typeof here) =>
    act(() => watch.mock.calls[0]?.[1]({ coords: { ...to, accuracy: 5 } }));
  // These are the regions that the map reports after a move. `toMatchObject` compares their
  // coordinates and ignores the deltas.
  const centers = () => events.onCenterChange.mock.calls.map(([region]) => region);
  return { ref, store, isFocused, ...actions, moveUser, centers, unmount, stopWatching, ...events };
};

test('centres on the user once, and follows the position until the map closes', async () => {
  const map = await renderMap(here);
  await layOutMap();
  // The watcher repeats the position that the first request gave, which must count neither as a
  // move nor as a change.
  await map.moveUser(here);
  expect(map.centers()).toMatchObject([here]);
  expect(map.onUserLocationChange).toHaveBeenCalledTimes(1);

  // The map is already centred on the user, so the press asks the owner to show everything
  // instead.
  await press('Show everything on the map');
  expect(map.onLocationButtonCenteredPress).toHaveBeenCalledTimes(1);

  // Only the first position centres the map by itself. After this one the user is no longer at the
  // centre, so the button changes its label and its next press moves the map.
  await map.moveUser(there);
  expect(map.centers()).toHaveLength(1);
  await press('Centre on my position');
  expect(map.centers()).toMatchObject([here, there]);

  expect(map.stopWatching).not.toHaveBeenCalled();
  await map.unmount();
  expect(map.stopWatching).toHaveBeenCalledTimes(1);
});

// With `restoreRegion` the map keeps its place: a refusal doesn't ask the owner to show
// everything, and a late position doesn't centre. Without it, the late position is still the first
// one and does centre.
test.each([
  { restoreRegion: false, fits: 1, centers: [here] },
  { restoreRegion: true, fits: 0, centers: [] },
])(
  'a refusal followed by a late position, with restoreRegion $restoreRegion',
  async ({ restoreRegion, fits, centers }) => {
    const map = await renderMap(undefined, { restoreRegion });
    await layOutMap();
    expect(map.onLocationButtonCenteredPress).toHaveBeenCalledTimes(fits);
    await map.moveUser(here);
    expect(map.centers()).toMatchObject(centers);
  },
);

test('its location button says that there is no position, and finds one that has been allowed since', async () => {
  const map = await renderMap(undefined, { restoreRegion: true });
  await layOutMap();
  // The first press fails while another screen has the focus, so no message appears. The value
  // holds for one call, and the second press reports the failure.
  map.isFocused.mockReturnValueOnce(false);
  await press('Show everything on the map');
  expect(map.showError).not.toHaveBeenCalled();
  await press('Show everything on the map');
  expect(map.showError).toHaveBeenCalledWith('home_no_position_message');

  // `restoreRegion` stops automatic centring, but a press that awaits a position centres as soon
  // as one arrives.
  jest.mocked(geolocation.getCurrentPosition).mockResolvedValue({ coords: { ...here, accuracy: 5 } });
  await press('Show everything on the map');
  expect(map.centers()).toMatchObject([here]);
});

test('shows a position that the user allows later, without a press', async () => {
  const onAvailabilityChange = jest.mocked(geolocation.onAvailabilityChange).mockClear();
  const map = await renderMap(undefined);
  await layOutMap();
  // This calls the listener that the map registered, as if the location setting had changed.
  const allow = () => act(() => onAvailabilityChange.mock.calls[0]?.[0]());
  await allow();
  // The position is still refused here, and the repeated failure must not ask the owner to show
  // everything a second time.
  expect(map.onLocationButtonCenteredPress).toHaveBeenCalledTimes(1);
  jest.mocked(geolocation.getCurrentPosition).mockResolvedValue({ coords: { ...here, accuracy: 5 } });
  await allow();
  expect(map.centers()).toMatchObject([here]);
});

test('a move waits until the map is ready', async () => {
  const map = await renderMap(undefined);
  // The move is kept until the map reports that it is ready. A later request before then would
  // replace it.
  map.ref.current?.animateToRegion(there);
  expect(map.centers()).toEqual([]);
  await layOutMap();
  expect(map.centers()).toMatchObject([there]);
});

test('a map that shrinks can show all of the same points again', async () => {
  const fit = () => map.ref.current?.fitToCoordinates([here, there]);
  // `fit` reads `map`, which is assigned only after the render, so it must not run before that.
  const map = await renderMap(undefined, { restoreRegion: true, onResize: () => fit() });
  await layOutMap();
  await layOutMap(200);
  // The points lie 45.767 - 45.75 = 0.017 degrees of latitude apart, so the smaller map has to
  // span about that much.
  expect(map.centers().at(-1).latitudeDelta).toBeCloseTo(here.latitude - there.latitude);
});

test('the search button hides after a fetch, and returns when the map is used', async () => {
  const onSearchButtonPress = jest.fn();
  const { store } = await renderMap(undefined, { onSearchButtonPress });
  await layOutMap();
  await press('Search this area');

  // The button follows the state of `fetchItemsRequest`, so an action sent straight to the store
  // is enough.
  await act(() => store.dispatch({ type: 'FETCH_ITEMS', phase: 'success' }));
  expect(screen.queryByRole('button', { name: 'Search this area' })).toBeNull();
  // `lngLat` puts the longitude first. No item is selected, so a press on the map offers the
  // search again.
  await fireEvent.press(screen.getByLabelText('Map'), { nativeEvent: { lngLat: [4.8, 45.7] } });
  expect(screen.getByRole('button', { name: 'Search this area' })).toBeOnTheScreen();

  await act(() => store.dispatch({ type: 'FETCH_ITEMS', phase: 'failure', payload: { status: 500 } }));
  expect(screen.getByText('Unknown error.')).toBeOnTheScreen();
  await press('Retry');
  // The argument is `isRetry`: false for the plain search and true for the press after the
  // failure.
  expect(onSearchButtonPress.mock.calls).toEqual([[false], [true]]);
});
