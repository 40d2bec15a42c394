import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { reportURL } from '../fanWallURLs';
import type { CommentTarget, PostTarget, ReportDrawerInfo, UserTarget } from './ReportDrawerInfo';

const createReportAction =
  <Target>(type: string, typeTag: string, idOf: (target: Target) => string) =>
  (target: Target, content: string): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type,
      promise: api.post(reportURL(), { content, reportable_id: idOf(target), reportable_type: typeTag }),
      meta: target,
    });

export const reportPost = createReportAction<PostTarget>(
  types.FAN_WALL_SUBMIT_REPORT_POST,
  'ContentManagement\\Models\\Post',
  ({ postID }) => postID,
);

export const reportComment = createReportAction<CommentTarget>(
  types.FAN_WALL_SUBMIT_REPORT_COMMENT,
  'ContentManagement\\Models\\Comment',
  ({ commentID }) => commentID,
);

/** Reporting a user also blocks them: their posts and comments disappear for the reporter. */
export const reportUser = createReportAction<UserTarget>(
  types.FAN_WALL_SUBMIT_REPORT_USER,
  'Account\\Models\\User',
  ({ authorID }) => authorID,
);

export const openFanWallReportDrawer = (info: ReportDrawerInfo) => ({
  type: types.FAN_WALL_OPEN_REPORT_DRAWER,
  payload: info,
});

export const closeFanWallReportDrawer = () => ({ type: types.FAN_WALL_CLOSE_REPORT_DRAWER });

export const resetFanWallReportDrawerError = () => ({ type: types.FAN_WALL_RESET_ERROR_REPORT_DRAWER });
