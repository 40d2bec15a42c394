import { List } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { deleteElement, keepIfEqual, unshiftElement } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { handleSuccess } from '@/core/store/requestState';

import type { FavoritesPayload } from './FavoritesApi';

type IDs = List<number>;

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

/** Holds the ids of the user's favourites. Changes are optimistic and are rolled back on failure. */
export const favoriteItems = (state: IDs = List(), action: Action): IDs => {
  switch (action.type) {
    case actionTypes.SET_FAVORITE_ITEMS:
      return List(action.payload);
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return handleSuccess(state, action, (ids, payload) => keepIfEqual(ids, fetchedIDs(payload)));
    case actionTypes.MARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: add(action.meta), revert: remove(action.meta) });
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: remove(action.meta), revert: add(action.meta) });
    default:
      return state;
  }
};
