/*
 * Tests checking in and the automatic check-out against a real store, with a fake API and a fake
 * location watch. A shared helper checks the user in, starts the watcher and returns a function
 * that reports positions or errors to the latest watch. The tests then look at the requests sent,
 * the state and the number of watches started and stopped. Venue ids matter: only venue 1 has its
 * record stored from the start.
 */
import { placeRecord } from '@/catalogue/items/itemFixtures';
import { Place } from '@/catalogue/items/Place';
import { setItem } from '@/catalogue/itemsStore/itemsActions';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { ApiResponse } from '@/core/http/ApiResponse';
import { NoUserLocationError, UserLocationService } from '@/core/location/UserLocationService';
import { type Geolocation, geolocation, type Position } from '@/platform/geolocation';
import { PositionError } from '@/platform/PositionError';

import { createItemDetailStore } from '../itemDetailFixtures';
import { AutoCheckOutWatcher } from './AutoCheckOutWatcher';
import { checkInToVenue, fetchUserCheckedInVenue } from './checkInActions';
import { isUserNear } from './isUserNear';

const spot = { latitude: 45.76, longitude: 4.83 };
const address = { ...spot, street: null, district: null, postal_code: null, city: null, country: null };
const venue = (id: number) => placeRecord({ id, address });

/**
 * Moves north only, where one degree is about 111,194.93 m on a sphere with a radius of 6,371 km.
 * 50 m thus adds about 0.00045 degrees.
 */
const metresAway = (metres: number, isApproximate = false): Position => ({
  coords: { ...spot, latitude: spot.latitude + metres / 111_194.93, accuracy: 5 },
  isApproximate,
});

/**
 * Resolves after the promise callbacks that are already queued, so that requests started without
 * being awaited can finish against the mocks.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Any id other than 1 gives a check-in whose record is missing, so no watch has begun when this
 * returns.
 */
const checkedInAt = async (venueID: number) => {
  const api = { get: jest.fn(), post: jest.fn().mockResolvedValue({ json: {} }) };
  const store = createItemDetailStore(api);
  const stopWatch = jest.fn();
  const watchPosition = jest.fn((..._: Parameters<Geolocation['watchPosition']>) => stopWatch);
  new AutoCheckOutWatcher({ watchPosition }, store, store.dispatch).start();
  store.dispatch(setItem(venue(1)));
  await store.dispatch(checkInToVenue(venueID, false));
  // Forgets the check-in request but keeps the mocked response, so that the tests count check-outs
  // only.
  api.post.mockClear();
  const report = (event: Position | PositionError) => {
    // Takes the handlers of the latest watch. If none has started, the report does nothing.
    const [, onPosition, onError] = watchPosition.mock.lastCall ?? [];
    if (event instanceof PositionError) onError?.(event);
    else onPosition?.(event);
    return settle();
  };
  return { api, store, watchPosition, stopWatch, report };
};

test('a check-in needs a precise position less than 50 m away', async () => {
  jest.spyOn(geolocation, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(geolocation, 'checkServicesEnabled').mockResolvedValue(true);
  const check = (position: Position, record = venue(1)) =>
    isUserNear(
      new Place(record, [], 'fr'),
      new UserLocationService({ getCurrentPosition: async () => position }, 'fr', false),
    );
  // The limit itself is excluded: 49.9 m passes and 50 m does not.
  await expect(check(metresAway(49.9))).resolves.toBe(true);
  await expect(check(metresAway(50))).resolves.toBe(false);
  // A place without an address has no coordinates to measure from, so it is refused even at a
  // distance of 0 m.
  await expect(check(metresAway(0), placeRecord({ address: undefined }))).resolves.toBe(false);
  // An approximate position rejects instead of answering false, even on the spot.
  await expect(check(metresAway(0, true))).rejects.toThrow(NoUserLocationError);
});

// The approximate position is 900 m away, far beyond the limit, so only its lack of precision can
// keep the user checked in.
test.each([
  ['exactly 50 m', metresAway(50)],
  ['an approximate position', metresAway(900, true)],
  ['a lost signal', new PositionError(2, '')],
])('%s leaves the user checked in', async (_, event) => {
  const { api, report } = await checkedInAt(1);
  await report(event);
  expect(api.post).not.toHaveBeenCalled();
});

// Only the withdrawn permission forces the check-out, since no later position could confirm that
// the user has left.
test.each([
  ['walking away', metresAway(51), false, 'check_out_no_longer_info_dialog_title'],
  ['withdrawing the permission', new PositionError(1, ''), true, 'check_out_location_off_info_dialog_title'],
])('%s checks out, and tries again after a failure', async (_, event, force, messageKey) => {
  const { api, store, stopWatch, report } = await checkedInAt(1);
  // Fails the next request only. The second report falls back to the successful response.
  api.post.mockRejectedValueOnce(new Error());
  await report(event);
  // The failure changes neither the check-in nor the popup, and the watch is still there to take
  // the second report.
  expect(store.getState()).toMatchObject({ userCheckedInToVenueWithID: 1, checkOutPopup: { show: false } });

  await report(event);
  const [first, second] = api.post.mock.calls;
  expect(second).toEqual([
    expect.stringMatching(/check_out$/),
    { force, venue_id: 1, venue_type: 'places' },
    expect.anything(),
  ]);
  // Another device may have checked in between the two, so the second is no repeat.
  expect(second?.[2]).not.toEqual(first?.[2]);
  expect(store.getState()).toMatchObject({
    userCheckedInToVenueWithID: null,
    checkOutPopup: { show: true, messageKey },
  });
  // One stop in all shows that the watch outlived the failure and ended with the success.
  expect(stopWatch).toHaveBeenCalledTimes(1);
});

// The reducer takes this particular refusal as a finished check-out, but the request has still
// failed, so the user gets no message.
test('the watch ends without a popup when the server knows of no check-in', async () => {
  const { api, store, stopWatch, report } = await checkedInAt(1);
  api.post.mockRejectedValue(
    new ApiResponse({} as Response, { code: 404, message: 'The user has not checked-in' }),
  );
  await report(metresAway(80));
  expect(store.getState()).toMatchObject({
    userCheckedInToVenueWithID: null,
    checkOutPopup: { show: false },
  });
  expect(stopWatch).toHaveBeenCalledTimes(1);
});

test('the watch waits for its venue, moves to the next one, pauses at a logout and leaves other devices alone', async () => {
  const { api, store, watchPosition, stopWatch } = await checkedInAt(2);
  // The pairs below are watches started and watches stopped. Their difference is the number still
  // running, which is 0 or 1 throughout.
  const counts = () => [watchPosition.mock.calls.length, stopWatch.mock.calls.length];
  // The user is checked in to venue 2, but only venue 1 is stored, so nothing is watched until the
  // next line adds the record.
  expect(counts()).toEqual([0, 0]);
  store.dispatch(setItem(venue(2)));
  expect(counts()).toEqual([1, 0]);
  await store.dispatch(checkInToVenue(1, false));
  expect(counts()).toEqual([2, 1]);

  // The server has handled a check-in whose response is lost.
  api.post.mockRejectedValueOnce(new ApiResponse({ status: 502 } as Response));
  // The read that follows the outage names venue 2. Both venues were possible until then, and now
  // the watch moves from 1 to 2.
  api.get.mockResolvedValue({ json: { data: { venue_id: 2 } } });
  await store.dispatch(checkInToVenue(2, false));
  await settle();
  expect(counts()).toEqual([3, 2]);
  // The logout clears the checked-in venue, which stops the watch, but not the list of venues
  // checked in from here. That is why the read below can start it again.
  store.dispatch({ type: actionTypes.RESET });
  expect(counts()).toEqual([3, 3]);

  store.dispatch(setItem(venue(2)));
  await store.dispatch(fetchUserCheckedInVenue());
  expect(counts()).toEqual([4, 3]);

  // Venue 1 was last checked in elsewhere as far as this device knows, since its id has left the
  // list. The state follows the server, but no watch begins.
  api.get.mockResolvedValue({ json: { data: { venue_id: 1 } } });
  await store.dispatch(fetchUserCheckedInVenue());
  expect(store.getState().userCheckedInToVenueWithID).toBe(1);
  expect(counts()).toEqual([4, 4]);
});

test('the watch begins when the device has dropped the venue, whose kind is unknown', async () => {
  const { api, store, watchPosition } = await checkedInAt(7);
  const concert = { id: 7, slug: 'concert', translations: [{ locale: 'fr', name: 'Concert' }], rating: {} };
  // Id 7 belongs to an event. The request for a place fails with 404 and the one for an event then
  // delivers the record that the watch was waiting for.
  api.get.mockImplementation(async (url: string) => {
    if (url.endsWith('active')) return { json: { data: { venue_id: 7 } } };
    if (url.endsWith('events/7')) return { json: { data: concert } };
    throw new ApiResponse({ status: 404 } as Response);
  });
  await store.dispatch(fetchUserCheckedInVenue());
  await settle();
  expect(watchPosition).toHaveBeenCalledTimes(1);
});

test('a slow refresh does not undo the check-in that overtook it', async () => {
  const { api, store } = await checkedInAt(1);
  // The read answers one `setImmediate` later, after the check-in has succeeded. Its venue 1 is
  // out of date by then and must not replace venue 2.
  api.get.mockReturnValue(settle().then(() => ({ json: { data: { venue_id: 1 } } })));
  await Promise.all([store.dispatch(fetchUserCheckedInVenue()), store.dispatch(checkInToVenue(2, false))]);
  expect(store.getState().userCheckedInToVenueWithID).toBe(2);
});
