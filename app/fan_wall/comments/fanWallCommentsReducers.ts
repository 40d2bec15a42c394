import { Map } from 'immutable';

import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { paginationDataReducer } from '@/core/store/pagination';

import { handleLike, storeEntries, turnedOutGone, wasDeleted, wasReported } from '../entries/entryChanges';
import type { CommentRecord } from './commentParser';

type Comments = Map<string, CommentRecord>;

const fanWallComments = (state: Comments = Map(), action: Action): Comments => {
  const { payload, meta } = action;
  const hasSucceeded = action.phase === 'success';
  switch (action.type) {
    case types.FAN_WALL_FETCH_POST_COMMENTS:
      return hasSucceeded ? storeEntries(state, payload.data, meta.entriesAtStart) : state;
    case types.FAN_WALL_CREATE_COMMENT:
      return hasSucceeded ? storeEntries(state, [payload]) : state;
    case types.FAN_WALL_EDIT_COMMENT:
      if (hasSucceeded) return storeEntries(state, [payload]);
      return turnedOutGone(action) ? state.delete(meta.commentID) : state;
    case types.FAN_WALL_DELETE_COMMENT:
      return wasDeleted(action) ? state.delete(meta.commentID) : state;
    case types.FAN_WALL_LIKE_COMMENT:
    case types.FAN_WALL_UNLIKE_COMMENT:
      return handleLike(state, meta.commentID, action, action.type === types.FAN_WALL_LIKE_COMMENT);
    case types.FAN_WALL_SUBMIT_REPORT_COMMENT:
      return wasReported(action) ? state.delete(meta.commentID) : state;
    case types.FAN_WALL_SUBMIT_REPORT_USER:
      return wasReported(action) ? state.filter(({ commenter }) => commenter.id !== meta.authorID) : state;
    default:
      return state;
  }
};

const fanWallPostComments = paginationDataReducer({
  fetchType: types.FAN_WALL_FETCH_POST_COMMENTS,
  addType: types.FAN_WALL_CREATE_COMMENT,
  deleteType: types.FAN_WALL_DELETE_COMMENT,
  reportType: types.FAN_WALL_SUBMIT_REPORT_COMMENT,
  keyField: 'postID',
  idField: 'commentID',
});

export const fanWallCommentsReducers = {
  fanWallComments: clearedAtLogout(fanWallComments),
  fanWallPostComments: clearedAtLogout(fanWallPostComments),
};
