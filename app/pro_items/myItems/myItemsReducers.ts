/*
 * Keeps the owner's items in an immutable map by id and updates it from fetches, saves, status
 * changes and deletions. Reads are stored only where no newer change of the same item is known,
 * while the results of writes apply directly. A logout empties the map.
 */
import { Map } from 'immutable';

import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { isDeepEqual } from '@/core/collections/isDeepEqual';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { isPostNotFoundError } from '@/core/store/missingRecords';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';

type CreatedItems = Map<number, ItemRecord>;

/** The server reports a deleted item with the same statuses as a deleted post. */
export const isItemNotFoundError = isPostNotFoundError;

/** Every screen refetches the lists when it opens. Keeping equal records avoids re-rendering their rows. */
const store = (items: CreatedItems, record: ItemRecord) =>
  isDeepEqual(items.get(record.id), record) ? items : items.set(record.id, record);

/**
 * Writes name this key in their `changes`, and the reducer asks about the same key before it
 * stores a read. With differing keys, a slow read could undo a change.
 */
export const createdItemKey = (itemID: number) => recordKey('createdItem', itemID);

const createdItems = (state: CreatedItems = Map(), action: Action): CreatedItems => {
  const { type, phase, payload, meta } = action;
  if (type === ProItemsActionTypes.DELETE_ITEM_REQUEST) {
    const isGone = phase === 'success' || (phase === 'failure' && isItemNotFoundError(payload));
    return isGone ? state.delete(meta.itemID) : state;
  }
  // This action has no phase, so it must be handled before the check below.
  if (type === ProItemsActionTypes.DROP_MY_ITEM) return state.delete(payload);
  if (phase !== 'success') return state;
  switch (type) {
    case ProItemsActionTypes.FETCH_MY_CREATED_ITEMS:
      // Checked per record, so one changed item doesn't discard the rest of the list. Items
      // missing from the list stay.
      return payload.filter(({ id }) => !isNewerInStore(action, createdItemKey(id))).reduce(store, state);
    case ProItemsActionTypes.FETCH_MY_ITEM:
      return isNewerInStore(action, createdItemKey(payload.id)) ? state : store(state, payload);
    case ProItemsActionTypes.UPDATE_ITEM_REQUEST:
      return payload ? store(state, payload) : state;
    case ProItemsActionTypes.CHANGE_MY_ITEM_STATUS: {
      const record = state.get(meta.itemID);
      // A late success must not recreate an item that has left the map.
      return record ? store(state, { ...record, status: meta.nextStatus }) : state;
    }
    default:
      return state;
  }
};

export const myItemsReducers = {
  createdItems: clearedAtLogout(createdItems),
};

export type MyItemsState = StateOf<typeof myItemsReducers>;
