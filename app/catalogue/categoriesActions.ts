/*
 * Builds the actions that load the catalogue's categories and store two parts of them. The fetch
 * is a thunk that hands its request over as the action's `promise`; the two setters are plain
 * actions for the `establishments` and `links` of that same payload.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { CategoriesApi, type CategoriesPayload } from './CategoriesApi';

export const fetchCategories =
  (): Thunk<Promise<ActionResult<CategoriesPayload>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_CATEGORIES, promise: CategoriesApi.forApi(api).get() });

export const setCategories = (payload: CategoriesPayload['establishments']) => ({
  type: actionTypes.SET_CATEGORIES,
  payload,
});

export const setLinkCategories = (payload: CategoriesPayload['links']) => ({
  type: actionTypes.SET_LINK_CATEGORIES,
  payload,
});
