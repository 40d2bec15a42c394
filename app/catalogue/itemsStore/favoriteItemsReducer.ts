import { List } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { deleteElement, keepIfEqual, unshiftElement } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { handleOptimistic } from '@/core/store/handleOptimistic';

import type { FavoritesPayload } from './FavoritesApi';

type IDs = List<number>;

const fetchedIDs = ([places = [], events = []]: FavoritesPayload) =>
  List([...places, ...events].map(({ id }) => id));

/** Holds the ids of the user's favourites. Changes are optimistic and are rolled back on failure. */
export const favoriteItems = (state: IDs = List(), action: Action): IDs => {
  const { type, phase, payload, meta } = action;
  const add = (ids: IDs) => unshiftElement(ids, meta.itemID);
  const remove = (ids: IDs) => deleteElement(ids, meta.itemID);
  switch (type) {
    case actionTypes.SET_CURRENT_USER:
      return payload ? state : state.clear();
    case actionTypes.SET_FAVORITE_ITEMS:
      return List(payload);
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return phase === 'success' ? keepIfEqual(state, fetchedIDs(payload)) : state;
    case actionTypes.MARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: add, revert: remove });
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      return handleOptimistic(state, action, { apply: remove, revert: add });
    default:
      return state;
  }
};
