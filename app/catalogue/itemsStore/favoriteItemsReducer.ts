/*
 * Keeps the hearts consistent while requests are in flight. A press changes `ids` at once, and
 * `followChoice` works out from each of its actions what to show and what `onServer` should say. A
 * fetched list replaces both, except for hearts that `isNewerInStore` reports as pressed since
 * that request. A list that is set directly replaces everything.
 */
import { List, Map } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { deleteElement, keepIfEqual, unshiftElement } from '@/core/collections/collectionHelpers';
import type { Action, Success } from '@/core/store/actions';
import { followChoice } from '@/core/store/followChoice';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';

import type { FavoritesPayload } from './FavoritesApi';

type Favorites = {
  ids: List<number>;
  /** Says what the server has for each heart that was pressed since the last fetch. */
  onServer: Map<number, boolean>;
};

const noFavorites: Favorites = { ids: List(), onServer: Map() };

export const favoriteKey = (itemID: number) => recordKey('favorite', itemID);

const fetchedIDs = ([places = [], events = []]: FavoritesPayload) =>
  List([...places, ...events].map(({ id }) => id));

/** A heart that was pressed while the list was loading stays as it is. */
const mergeFetched = ({ ids, onServer }: Favorites, action: Success<'FETCH_FAVORITE_ITEMS'>): Favorites => {
  const wasPressed = (id: number) => isNewerInStore(action, favoriteKey(id));
  const fetched = fetchedIDs(action.payload).filter((id) => !wasPressed(id) || ids.includes(id));
  // With ids [7, 3], where 7 was added and 5 removed during the request, a fetched [3, 5, 7] loses
  // 5. Pressed hearts come first and the ordered set drops the second 7, which gives [7, 3].
  return {
    ids: keepIfEqual(ids, ids.filter(wasPressed).concat(fetched).toOrderedSet().toList()),
    onServer: onServer.filter((_, id) => wasPressed(id)),
  };
};

const press = (
  { ids, onServer }: Favorites,
  action: Action<'MARK_ITEM_AS_FAVORITE' | 'UNMARK_ITEM_AS_FAVORITE'>,
): Favorites => {
  const { itemID } = action.meta;
  const isOn = ids.includes(itemID);
  // Without an entry in `onServer`, no press has changed the item since the last fetch, so what is
  // shown is also what the server has.
  const { shown, stored } = followChoice(
    { shown: isOn, stored: onServer.get(itemID, isOn) },
    action,
    action.type === actionTypes.MARK_ITEM_AS_FAVORITE,
    favoriteKey(itemID),
  );
  const change = shown ? unshiftElement : deleteElement;
  return { ids: change(ids, itemID), onServer: onServer.set(itemID, stored) };
};

/** Holds the ids of the user's favourites. Changes are optimistic and are rolled back on failure. */
export const favoriteItems = (state = noFavorites, action: Action): Favorites => {
  switch (action.type) {
    case actionTypes.SET_FAVORITE_ITEMS:
      return { ...noFavorites, ids: List(action.payload) };
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return action.phase === 'success' ? mergeFetched(state, action) : state;
    case actionTypes.MARK_ITEM_AS_FAVORITE:
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      return press(state, action);
    default:
      return state;
  }
};
