/*
 * Holds the state of the one report drawer: its target, whether it is sending and why the last
 * attempt failed. Opening begins with a fresh state, success closes it, and failure keeps it open
 * with either the server's text or a code.
 */
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import { ApiResponse } from '@/core/http/ApiResponse';
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isReportableNotFound } from '@/core/store/missingRecords';

import type { ReportDrawerInfo } from './ReportDrawerInfo';

type ReportDrawerState = {
  loading: boolean;
  /** The drawer is open while this is set. */
  info: ReportDrawerInfo | null;
  /** This is the server's own explanation of a refusal. */
  error: string | null;
  /**
   * At most one of the two errors is set at a time.
   */
  otherError: 'reportable::NOT_FOUND' | 'reportable::UNKNOWN_ERROR' | null;
};

const noError = { error: null, otherError: null };
const closed: ReportDrawerState = { loading: false, info: null, ...noError };

/**
 * Texts are taken from the statuses 500 and 422 only; a 400 with a message yields undefined.
 */
const explanationOf = ({ status, json }: ApiResponse) => {
  if (status === 500) return parseOptionalString(json?.message);
  if (status !== 422) return undefined;
  // The lists of all fields are joined, so { a: [{ description: 'One' }], b: [{ description: 'Two'
  // }] } becomes 'One\nTwo'. Without any description the result is empty, which the caller treats
  // as no explanation.
  return Object.values<({ description?: unknown } | null)[]>(json?.errors ?? {})
    .flat()
    .flatMap((message) => parseOptionalString(message?.description) ?? [])
    .join('\n');
};

const errorsOf = (failure: unknown): Pick<ReportDrawerState, 'error' | 'otherError'> => {
  // This check comes first because such a failure can also be a 422.
  if (isReportableNotFound(failure)) return { error: null, otherError: 'reportable::NOT_FOUND' };
  const error = failure instanceof ApiResponse && explanationOf(failure);
  return error ? { error, otherError: null } : { error: null, otherError: 'reportable::UNKNOWN_ERROR' };
};

export const reportDrawerReducer = clearedAtLogout(
  (state: ReportDrawerState = closed, action: Action): ReportDrawerState => {
    switch (action.type) {
      case types.FAN_WALL_OPEN_REPORT_DRAWER:
        // Spreading the closed state drops the errors and the loading flag of the previous report.
        return { ...closed, info: action.payload };
      case types.FAN_WALL_CLOSE_REPORT_DRAWER:
        return closed;
      case types.FAN_WALL_RESET_ERROR_REPORT_DRAWER:
        return { ...state, ...noError };
      case types.FAN_WALL_SUBMIT_REPORT_POST:
      case types.FAN_WALL_SUBMIT_REPORT_COMMENT:
      case types.FAN_WALL_SUBMIT_REPORT_USER:
        // The user may have closed the drawer while it was sending, and be writing another report by now.
        if (action.meta !== state.info?.meta) return state;
        // An earlier error stays in the state during a retry; the drawer hides it while loading.
        if (action.phase === 'start') return { ...state, loading: true };
        return action.phase === 'success'
          ? closed
          : { ...state, loading: false, ...errorsOf(action.payload) };
      default:
        return state;
    }
  },
);

export const reportDrawerReducers = { reportDrawerReducer };
