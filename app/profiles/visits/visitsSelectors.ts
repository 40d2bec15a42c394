/*
 * Joins a user's check-in ids with the stored check-ins and the item store, and turns the result
 * into list rows. The rows and the date for fetching older check-ins both build on the same joined
 * visits, so a check-in left out there counts for neither.
 */
import { createSelector } from 'reselect';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { type CatalogueState, getItemLookup } from '@/catalogue/itemsStore/itemsSelectors';
import type { StateOf } from '@/core/store/featureState';
import { modelCache } from '@/core/store/modelCache';
import type { DatedCellData } from '@/ui/cells/createSections';

import type { UserCheckIn } from './checkInRecord';
import type { visitsReducers } from './visitsReducers';

export type VisitsState = StateOf<typeof visitsReducers> & CatalogueState;

type OfUser = { userID: string };
type Navigation = Parameters<typeof showItemFullInformation>[1];

/** A visit can't be shown without its venue and its date. Reselect caches the result per user. */
const getVisits = createSelector(
  [
    (state: VisitsState, { userID }: OfUser) => state.userCheckIns.get(userID)?.ids,
    (state: VisitsState) => state.checkIns,
    getItemLookup,
  ],
  (ids, checkIns, itemWithID) =>
    Array.from(ids ?? []).flatMap((id) => {
      // The store is keyed by text, so the id is converted as it was when the check-in was stored.
      const checkIn = checkIns.get(String(id));
      const venue = checkIn && itemWithID(checkIn.venue_id);
      // An empty array makes flatMap drop the check-in. With ids 5, 6 and 7, where the venue of 6
      // isn't in the item store, the visits are 5 and 7.
      return venue && checkIn.created_at ? [{ checkIn, venue, date: checkIn.created_at }] : [];
    }),
);

/**
 * The date is passed on its own because created_at may be null in the type, while getVisits has
 * already ruled that out.
 */
const rowOf = modelCache(
  (checkIn: UserCheckIn, venue: ItemPropType, date: Date, navigation: Navigation): DatedCellData => ({
    id: checkIn.id,
    title: venue.name,
    description: [venue.category[0]?.name, venue.description].filter((part) => !!part).join(' - '),
    date,
    image: venue.coverImage ?? 'address-outline',
    trailingIcon: 'arrow-right-simple',
    onPress: () => showItemFullInformation(checkIn.venue_id, navigation),
  }),
);

export const getUserCheckInsListData = createSelector(
  [getVisits, (_: VisitsState, { navigation }: OfUser & { navigation: Navigation }) => navigation],
  (visits, navigation) => visits.map(({ checkIn, venue, date }) => rowOf(checkIn, venue, date, navigation)),
);

/**
 * It is false as well while nothing is stored for the user.
 */
export const getUserHasMoreCheckIns = (state: VisitsState, { userID }: OfUser) =>
  state.userCheckIns.get(userID)?.hasMore ?? false;

/**
 * The last visit is the oldest only as long as the ids keep the newest-first order that the server
 * is asked for.
 */
export const getUserOldestCheckInDate = (state: VisitsState, user: OfUser) =>
  getVisits(state, user).at(-1)?.date;
