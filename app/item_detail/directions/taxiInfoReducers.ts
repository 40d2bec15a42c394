/*
 * Keeps the state of the fare request in the store, where the taxi button reads its `sending`
 * flag.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const taxiInfoReducers = {
  taxiInfoRequest: makeAsyncActionReducer(actionTypes.FETCH_YANGO_TAXI_INFO),
};

export type TaxiInfoState = StateOf<typeof taxiInfoReducers>;
