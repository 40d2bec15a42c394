import { List } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { deleteElement, unshiftElement } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';

import type { FavoritesPayload } from './FavoritesApi';

type IDs = List<number>;

const fetchedIDs = ([places = [], events = []]: FavoritesPayload) =>
  List([...places, ...events].map(({ id }) => id));

/** The ids of the user's favourites. A change shows at once, and is taken back when the server refuses it. */
export const favoriteItems = (state: IDs = List(), { type, phase, payload, meta }: Action): IDs => {
  switch (type) {
    case actionTypes.SET_CURRENT_USER:
      return payload ? state : state.clear();
    case actionTypes.SET_FAVORITE_ITEMS:
      return List(payload);
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return phase === 'success' ? fetchedIDs(payload) : state;
    case actionTypes.MARK_ITEM_AS_FAVORITE:
      if (phase === 'success') return state;
      return (phase === 'start' ? unshiftElement : deleteElement)(state, meta.itemID);
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      if (phase === 'success') return state;
      return (phase === 'start' ? deleteElement : unshiftElement)(state, meta.itemID);
    default:
      return state;
  }
};
