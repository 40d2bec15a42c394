/*
 * Provides the reducers that track the requests for creating and updating an item.
 */
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const savingReducers = {
  createItemRequest: makeAsyncActionReducer(ProItemsActionTypes.CREATE_ITEM_REQUEST),
  updateItemRequest: makeAsyncActionReducer(ProItemsActionTypes.UPDATE_ITEM_REQUEST),
};

/**
 * It is derived from the reducers, so it follows when one is added.
 */
export type SavingState = StateOf<typeof savingReducers>;
