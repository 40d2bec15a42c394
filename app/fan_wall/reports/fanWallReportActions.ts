/*
 * Creates the actions that send reports and those that open, close and clean up the report drawer.
 * The reports share one request and differ in action type, type tag, reported id and affected
 * records. The target travels unchanged as meta, and the drawer's reducer compares that very
 * object, so it must not be copied on the way.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import type { ActionResult, MetaOf, Thunk } from '@/core/store/actions';
import type { RecordKey } from '@/core/store/newerInStore';

import { authorKey, commentKey, postKey } from '../entries/entryKeys';
import { reportURL } from '../fanWallURLs';
import type { CommentTarget, PostTarget, ReportDrawerInfo, UserTarget } from './ReportDrawerInfo';

/**
 * Interface merging adds these entries to the shared map of actions. The response type of the
 * reports is unknown, since only their outcome matters here.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FAN_WALL_SUBMIT_REPORT_POST: Async<unknown, PostTarget>;
    FAN_WALL_SUBMIT_REPORT_COMMENT: Async<unknown, CommentTarget>;
    FAN_WALL_SUBMIT_REPORT_USER: Async<unknown, UserTarget>;
    FAN_WALL_OPEN_REPORT_DRAWER: Plain<ReportDrawerInfo>;
    FAN_WALL_CLOSE_REPORT_DRAWER: Plain;
    FAN_WALL_RESET_ERROR_REPORT_DRAWER: Plain;
  }
}

type ReportType =
  'FAN_WALL_SUBMIT_REPORT_POST' | 'FAN_WALL_SUBMIT_REPORT_COMMENT' | 'FAN_WALL_SUBMIT_REPORT_USER';

/**
 * The first call fixes the kind of report, the second takes the target and the text, and the store
 * runs the third. The type parameter ties both callbacks to the target of that kind.
 */
const createReportAction =
  <Type extends ReportType>(
    type: Type,
    typeTag: string,
    idOf: (target: MetaOf<Type>) => string,
    changesOf: (target: MetaOf<Type>) => RecordKey[],
  ) =>
  (target: MetaOf<Type>, content: string): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type,
      promise: api.post(reportURL(), { content, reportable_id: idOf(target), reportable_type: typeTag }),
      meta: target,
      changes: changesOf(target),
    });

export const reportPost = createReportAction(
  types.FAN_WALL_SUBMIT_REPORT_POST,
  'ContentManagement\\Models\\Post',
  ({ postID }) => postID,
  ({ postID }) => [postKey(postID)],
);

/**
 * The post is listed as well, because a reported comment disappears and lowers the comment count
 * of its post.
 */
export const reportComment = createReportAction(
  types.FAN_WALL_SUBMIT_REPORT_COMMENT,
  'ContentManagement\\Models\\Comment',
  ({ commentID }) => commentID,
  ({ commentID, postID }) => [commentKey(commentID), postKey(postID)],
);

/** Reporting a user also blocks them: their posts and comments disappear for the reporter. */
export const reportUser = createReportAction(
  types.FAN_WALL_SUBMIT_REPORT_USER,
  'Account\\Models\\User',
  ({ authorID }) => authorID,
  ({ authorID }) => [authorKey(authorID)],
);

/**
 * The payload contains a function, so this state cannot be stored as JSON.
 */
export const openFanWallReportDrawer = (info: ReportDrawerInfo) => ({
  type: types.FAN_WALL_OPEN_REPORT_DRAWER,
  payload: info,
});

export const closeFanWallReportDrawer = () => ({ type: types.FAN_WALL_CLOSE_REPORT_DRAWER });

export const resetFanWallReportDrawerError = () => ({ type: types.FAN_WALL_RESET_ERROR_REPORT_DRAWER });
