import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { CategoriesApi, type CategoriesPayload } from './CategoriesApi';

const underWay = new WeakMap<AuthenticatedApiClient, Promise<CategoriesPayload>>();

const requestCategories = (api: AuthenticatedApiClient) => {
  const request =
    underWay.get(api) ??
    CategoriesApi.forApi(api)
      .get()
      .finally(() => underWay.delete(api));
  underWay.set(api, request);
  return request;
};

/** On a first start, a link waits for the categories that the main screens fetch. One answer serves both. */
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
