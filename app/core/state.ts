/*
 * Gathers the current user's actions, reducers and persisted storage, together with the two app
 * login actions, into one feature state.
 */
import { appLogin, getAppAuthToken } from './app/appLoginActions';
import { featureState } from './store/featureState';
import * as currentUserActions from './user/currentUserActions';
import { currentUserReducers } from './user/currentUserReducers';
import { currentUserStorage } from './user/currentUserStorage';

export const core = featureState({
  actions: { ...currentUserActions, appLogin, getAppAuthToken },
  reducers: currentUserReducers,
  persisted: { currentUser: currentUserStorage },
});
