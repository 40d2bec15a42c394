/*
 * Follows the store and keeps at most one location watch, for the venue where this device has
 * checked the user in. The state is reduced to a venue id or null, and a change of that id ends
 * the old watch and may start a new one. Reported positions and errors lead to a check-out
 * request. Its success clears the id in the store, which in turn ends the watch, so the check-out
 * itself never stops it.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { radiusToAllowCheckInInMeters } from '@/core/edition/appConfig';
import type { Dispatch } from '@/core/store/actions';
import { type ObservedStore, StoreObserver } from '@/core/store/observers/StoreObserver';
import type { TextKey } from '@/localisation/Translate';
import { type Geolocation, geolocation, type Position } from '@/platform/geolocation';
import { type PositionError, PositionErrorCode } from '@/platform/PositionError';

import { checkOutFromVenue, showCheckOutPopup } from './checkInActions';
import type { CheckInState } from './checkInReducers';

const minDistanceLocationChangeInMeters = 10;

type State = CheckInState & CatalogueState;

/** Checks out a user whom this device has checked in, when they walk away or withdraw the location permission. */
export class AutoCheckOutWatcher extends StoreObserver<State, number> {
  /**
   * The id is kept beside the stop function because `select` compares against it.
   */
  private watch?: { venueID: number; stop: () => void };

  constructor(
    private readonly locationFetcher: Pick<Geolocation, 'watchPosition'>,
    store: ObservedStore<State>,
    private readonly dispatch: Dispatch,
  ) {
    super(store);
  }

  static default(store: ObservedStore<State>, dispatch: Dispatch) {
    return new AutoCheckOutWatcher(geolocation, store, dispatch);
  }

  stop() {
    this.clearWatch();
    return super.stop();
  }

  /** A venue only counts once its record is stored. After that, the watch no longer depends on the record. */
  protected select(state: State) {
    const itemID = state.userCheckedInToVenueWithID;
    // A check-in made on another device is in the state too, but its id is missing from this list,
    // so it starts no watch here.
    if (itemID === null || !state.venuesCheckedInFromHere.includes(itemID)) return null;
    // If venue 7 is being watched and its record leaves the store, the first test still yields 7.
    // With the record alone deciding, the watch would end at that moment.
    return itemID === this.watch?.venueID || getItem(state, { itemID }) ? itemID : null;
  }

  /**
   * The old watch ends first, even when no new one follows. The handlers hold on to the venue
   * found here, so they work without the stored record later.
   */
  protected onChange(itemID: number | null) {
    this.clearWatch();
    const venue = getItem(this.store.getState(), { itemID });
    if (!venue) return;
    const stop = this.locationFetcher.watchPosition(
      { distanceFilter: minDistanceLocationChangeInMeters, enableHighAccuracy: false },
      (position) => this.onPosition(venue, position),
      (error) => this.onPositionError(venue, error),
    );
    this.watch = { venueID: venue.id, stop };
  }

  private clearWatch() {
    this.watch?.stop();
    this.watch = undefined;
  }

  private onPosition(venue: ItemPropType, { coords, isApproximate }: Position) {
    const distance = isApproximate ? undefined : venue.distanceTo(coords);
    // The user must be farther away than the radius. At exactly the radius they stay checked in,
    // although a new check-in would be refused there. An approximate position proves nothing and
    // is ignored.
    if (distance === undefined || distance <= radiusToAllowCheckInInMeters) return;
    void this.checkOut(venue, 'check_out_no_longer_info_dialog_title');
  }

  private onPositionError(venue: ItemPropType, { code }: PositionError) {
    // Other errors, such as a lost signal, may pass, so they leave the watch running.
    if (code !== PositionErrorCode.permissionDenied) return;
    void this.checkOut(venue, 'check_out_location_off_info_dialog_title', true);
  }

  /** After a failure the watch keeps running, so the next position tries again. */
  private async checkOut(venue: ItemPropType, messageKey: TextKey, force = false) {
    const { error, stale } = await this.dispatch(checkOutFromVenue(venue.id, venue.isAnEvent, force));
    // When the server answers that there was no check-in, the store is cleared all the same, but
    // the result carries an error and no popup appears.
    if (!error && !stale) this.dispatch(showCheckOutPopup(messageKey));
  }
}
