/*
 * Tracks, for posts on users' profiles, how many updates each post has and which posts have been
 * loaded. A successful fetch of a page feeds both states, while marking a post as read touches the
 * counts alone. Both reducers are wrapped so that a logout empties them.
 */
import { Map } from 'immutable';

import { FanWallActionTypes } from '@/core/actionTypes/FanWallActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isNewerInStore } from '@/core/store/newerInStore';
import { postUpdatesKey } from '@/fan_wall/entries/entryKeys';

import { userPagesReducer } from '../profile/userPages';
import type { UserPostRecord } from './userPostRecord';

const { FETCH_USER_FAN_WALL_POSTS } = UserProfileActionTypes;

/** The counts are keyed by user id and then by post id. Posts without updates are left out. */
type UpdateCounts = Map<string, Map<string, number>>;

/**
 * A count of 0 deletes the entry: with p1 stored at 3, a fetched p1 with 0 leaves the map without
 * p1.
 */
const withCount = (counts: Map<string, number>, { id, update_count }: UserPostRecord) =>
  update_count > 0 ? counts.set(id, update_count) : counts.delete(id);

const userFanWallPostUpdates = (state: UpdateCounts = Map(), action: Action): UpdateCounts => {
  if (action.phase !== 'success') return state;
  switch (action.type) {
    case FETCH_USER_FAN_WALL_POSTS: {
      // Posts whose counts are newer in the store than this response are skipped, so a late page
      // can't bring back a count cleared by reading.
      const page = action.payload.data.filter(({ id }) => !isNewerInStore(action, postUpdatesKey(id)));
      // The page is folded into the user's existing map, so counts from other pages stay.
      return state.update(action.meta.userID, Map(), (counts) => page.reduce(withCount, counts));
    }
    case FanWallActionTypes.FAN_WALL_MARK_POST_AS_READ:
      return state.deleteIn([action.meta.userID, action.meta.postID]);
    default:
      return state;
  }
};

/** The posts themselves are stored by the fan wall. */
export const postsReducers = {
  userFanWallPostUpdates: clearedAtLogout(userFanWallPostUpdates),
  userFanWallPosts: userPagesReducer(FETCH_USER_FAN_WALL_POSTS),
};
