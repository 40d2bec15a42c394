/*
 * Keeps unsent comment texts by record key: the post's key for a new comment, the comment's own
 * key for an edit. Typing stores a text, and the phases of the create and edit requests then mark
 * it as sending, release it after a failure or remove it after a success. A new comment also
 * remembers its attempt, so that a later fetch of the post's comments can show that a seemingly
 * failed one has arrived.
 */
import { Map } from 'immutable';

import type { Plain } from '@/core/actionTypes/ActionShapes';
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import type { RecordKey } from '@/core/store/newerInStore';

import { commentKey, postKey } from '../entries/entryKeys';
import type { CommentRecord } from './commentParser';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FAN_WALL_KEEP_COMMENT_DRAFT: Plain<{ key: RecordKey; text: string }>;
    FAN_WALL_DROP_COMMENT_DRAFT: Plain<{ key: RecordKey }>;
  }
}

/** A repeat carries the same key. A record that is newer than `after` shows that the first try has arrived. */
export type CommentAttempt = { key: string; userID: string | null; after: Date | undefined };

type CommentDraft = {
  text: string;
  isSending: boolean;
  /** This is missing for a changed text, which is meant as something new. */
  attempt?: CommentAttempt;
};

/** A draft belongs to the comment that it changes, or to the post that gets a new one. */
type CommentDrafts = Map<RecordKey, CommentDraft>;

/**
 * A failure only resets `isSending`, so the text is still there for another try. If the draft was
 * dropped while the request ran, the later phases do not bring it back.
 */
const followSending = (drafts: CommentDrafts, key: RecordKey, { phase }: Action) => {
  const draft = drafts.get(key);
  if (phase === 'success' || !draft) return drafts.delete(key);
  return drafts.set(key, { ...draft, isSending: phase === 'start' });
};

/**
 * Looks for a comment by the same user, with the same trimmed text, that is newer than `after`. If
 * `after` is 10:00, a match from 10:01 counts, but one from 10:00 sharp does not, as it may be an
 * older comment with the same words. While a request is running, its own result decides. A draft
 * without an attempt never matches.
 */
const isDelivered = ({ text, attempt, isSending }: CommentDraft, comments: readonly CommentRecord[]) =>
  !isSending &&
  comments.some(
    ({ body, commenter, created_at }) =>
      commenter.id === attempt?.userID &&
      body.trim() === text.trim() &&
      attempt.after !== undefined &&
      created_at !== null &&
      created_at > attempt.after,
  );

/** Holds what was typed and not sent, also while its post is closed. */
const fanWallCommentDrafts = (state: CommentDrafts = Map(), action: Action): CommentDrafts => {
  switch (action.type) {
    // This replaces the whole draft, so the attempt of an earlier text is gone.
    case types.FAN_WALL_KEEP_COMMENT_DRAFT:
      return state.set(action.payload.key, { text: action.payload.text, isSending: false });
    case types.FAN_WALL_DROP_COMMENT_DRAFT:
      return state.delete(action.payload.key);
    case types.FAN_WALL_CREATE_COMMENT: {
      const key = postKey(action.meta.postID);
      const { attempt } = action.meta;
      const drafts = followSending(state, key, action);
      // After a success the draft has been removed, and it must not be put back just to hold the
      // attempt.
      const draft = drafts.get(key);
      return draft ? drafts.set(key, { ...draft, attempt }) : drafts;
    }
    case types.FAN_WALL_FETCH_POST_COMMENTS: {
      const key = postKey(action.meta.postID);
      const draft = state.get(key);
      return draft && action.phase === 'success' && isDelivered(draft, action.payload.data)
        ? state.delete(key)
        : state;
    }
    // Edits record no attempt, and fetched comments never clear them. Only a success or an
    // explicit drop does.
    case types.FAN_WALL_EDIT_COMMENT:
      return followSending(state, commentKey(action.meta.commentID), action);
    default:
      return state;
  }
};

export const commentDraftReducers = { fanWallCommentDrafts: clearedAtLogout(fanWallCommentDrafts) };

export const keepCommentDraft = (key: RecordKey, text: string) => ({
  type: types.FAN_WALL_KEEP_COMMENT_DRAFT,
  payload: { key, text },
});

export const dropCommentDraft = (key: RecordKey) => ({
  type: types.FAN_WALL_DROP_COMMENT_DRAFT,
  payload: { key },
});

export type CommentDraftsState = StateOf<typeof commentDraftReducers>;

export const getCommentDraft = (state: CommentDraftsState, { key }: { key: RecordKey }) =>
  state.fanWallCommentDrafts.get(key);
