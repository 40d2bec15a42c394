import { List } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { deleteElement, keepIfEqual, unshiftElement } from '@/core/collections/collectionHelpers';
import type { Action, Success } from '@/core/store/actions';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';

import type { FavoritesPayload } from './FavoritesApi';

type IDs = List<number>;

export const favoriteKey = (itemID: number) => recordKey('favorite', itemID);

const fetchedIDs = ([places = [], events = []]: FavoritesPayload) =>
  List([...places, ...events].map(({ id }) => id));

type Favorite = { itemID: number };

const add =
  ({ itemID }: Favorite) =>
  (ids: IDs) =>
    unshiftElement(ids, itemID);

const remove =
  ({ itemID }: Favorite) =>
  (ids: IDs) =>
    deleteElement(ids, itemID);

/** A heart that was pressed while the list was loading stays as it is. */
const mergeFetched = (state: IDs, action: Success<'FETCH_FAVORITE_ITEMS'>) => {
  const wasPressed = (id: number) => isNewerInStore(action, favoriteKey(id));
  const fetched = fetchedIDs(action.payload).filter((id) => !wasPressed(id) || state.includes(id));
  return keepIfEqual(state, state.filter(wasPressed).concat(fetched).toOrderedSet().toList());
};

/** Holds the ids of the user's favourites. Changes are optimistic and are rolled back on failure. */
export const favoriteItems = (state: IDs = List(), action: Action): IDs => {
  switch (action.type) {
    case actionTypes.SET_FAVORITE_ITEMS:
      return List(action.payload);
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return action.phase === 'success' ? mergeFetched(state, action) : state;
    case actionTypes.MARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: add(action.meta), revert: remove(action.meta) });
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: remove(action.meta), revert: add(action.meta) });
    default:
      return state;
  }
};
