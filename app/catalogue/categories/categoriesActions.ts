/*
 * Builds the Redux actions that bring categories into the store: a thunk that fetches them, and
 * two plain actions that set establishments or links already parsed. Overlapping fetches through
 * one API client join a single pending request, though each call still dispatches its own
 * FETCH_CATEGORIES action.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { CategoriesApi, type CategoriesPayload } from './CategoriesApi';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_CATEGORIES: Async<CategoriesPayload>;
    SET_CATEGORIES: Plain<CategoriesPayload['establishments']>;
    SET_LINK_CATEGORIES: Plain<CategoriesPayload['links']>;
  }
}

/**
 * The keys are weak, so an entry doesn't keep a discarded client alive.
 */
const inFlight = new WeakMap<AuthenticatedApiClient, Promise<CategoriesPayload>>();

const requestCategories = (api: AuthenticatedApiClient) => {
  const request =
    inFlight.get(api) ??
    CategoriesApi.forApi(api)
      .get()
      .finally(() => inFlight.delete(api));
  // The entry is deleted when the request settles, on failure too, so the next call starts a new
  // one.
  inFlight.set(api, request);
  return request;
};

/** On a first launch, a deep link and the main screens both need the categories, so they share one request. */
export const fetchCategories =
  (): Thunk<Promise<ActionResult<CategoriesPayload>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_CATEGORIES, promise: requestCategories(api) });

export const setCategories = (payload: CategoriesPayload['establishments']) => ({
  type: actionTypes.SET_CATEGORIES,
  payload,
});

export const setLinkCategories = (payload: CategoriesPayload['links']) => ({
  type: actionTypes.SET_LINK_CATEGORIES,
  payload,
});
