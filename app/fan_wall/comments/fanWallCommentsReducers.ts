/*
 * Keeps the comments in two parts: the records by their ID, and the pages of each post. A fetch or
 * a new comment feeds both, and a deletion or a report reaches both. Edits, likes and blocked
 * authors concern the records alone. Logging out clears both parts.
 */
import { Map } from 'immutable';

import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isNewerInStore } from '@/core/store/newerInStore';
import { paginationDataReducer } from '@/core/store/pagination';
import { handleSuccess } from '@/core/store/requestState';

import {
  handleLike,
  storeEntries,
  turnedOutGone,
  wasDeleted,
  wasReported,
  withOwnLike,
} from '../entries/entryChanges';
import { authorKey, commentKey } from '../entries/entryKeys';
import type { CommentRecord } from './commentParser';

type Comments = Map<string, CommentRecord>;

const hideAuthor = (comments: Comments, authorID: string) =>
  comments.filter(({ commenter }) => commenter.id !== authorID);

const fanWallComments = (state: Comments = Map(), action: Action): Comments => {
  switch (action.type) {
    case types.FAN_WALL_FETCH_POST_COMMENTS:
      if (action.phase !== 'success') return state;
      // A page may have been requested before a later change. Records whose comment or author is
      // newer in the store are skipped, so that a late response doesn't undo that change.
      return storeEntries(
        state,
        action.payload.data.filter(
          ({ id, commenter }) => !isNewerInStore(action, commentKey(id), authorKey(commenter.id)),
        ),
      );
    case types.FAN_WALL_CREATE_COMMENT:
      return handleSuccess(state, action, (comments, comment) => storeEntries(comments, [comment]));
    case types.FAN_WALL_EDIT_COMMENT:
      // The response must not reset a like that is still on its way. If the thumb is up but not
      // yet counted, and the response says 5 likes without the user's, the count stays 5 and the
      // thumb stays up.
      if (action.phase === 'success') return storeEntries(state, [withOwnLike(state, action.payload)]);
      return turnedOutGone(action) ? state.delete(action.meta.commentID) : state;
    case types.FAN_WALL_DELETE_COMMENT:
      return wasDeleted(action) ? state.delete(action.meta.commentID) : state;
    case types.FAN_WALL_LIKE_COMMENT:
    case types.FAN_WALL_UNLIKE_COMMENT:
      // All phases are passed on, because the thumb already moves when the request starts.
      return handleLike(state, action.meta.commentID, action, action.type === types.FAN_WALL_LIKE_COMMENT);
    case types.FAN_WALL_SUBMIT_REPORT_COMMENT:
      return wasReported(action) ? state.delete(action.meta.commentID) : state;
    case types.FAN_WALL_SUBMIT_REPORT_USER:
      return wasReported(action) ? hideAuthor(state, action.meta.authorID) : state;
    // The comments disappear only once the block has succeeded, so a failed one needs no
    // restoring.
    case MatchingActionTypes.BLOCK_PAIRVO_USER:
      return action.phase === 'success' ? hideAuthor(state, action.meta.userID) : state;
    default:
      return state;
  }
};

/**
 * The two fields are names in the meta of the actions. A deletion or a report therefore has to
 * carry both postID and commentID.
 */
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
