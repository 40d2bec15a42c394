/*
 * Builds a Redux store for tests from the real reducers and middleware, with an API object chosen
 * by the test. Thunks receive that object as their third argument, so a mock can take the place of
 * HTTP requests.
 */
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import type { CatalogueState } from '@/catalogue/itemsStore/itemsSelectors';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';

import type { CheckInState } from './checkIn/checkInReducers';
import type { FollowersState } from './followers/followersReducers';
import { itemDetail } from './state';

type State = CatalogueState & CheckInState & FollowersState;

/**
 * The token lets a test search the followers state for 'secret' and show that it was not copied
 * there.
 */
export const signedInUser = {
  id: 'me',
  first_name: 'Camille',
  last_name: 'Roux',
  authentication: { access_token: 'secret' },
};

/** Creates a store with the feature's slices, the items and a signed-in user. */
export const createItemDetailStore = (api: object) =>
  createStore(
    combineReducers<Record<string, unknown>>({
      ...itemDetail.reducers,
      ...itemsReducers,
      ...categoriesReducers,
      // These two reducers ignore their arguments, so the locale and the user stay the same
      // whatever is dispatched.
      currentLocale: () => 'fr',
      currentUser: () => signedInUser,
    }),
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  ) as unknown as Omit<Store<State>, 'dispatch'> & { dispatch: Dispatch };
