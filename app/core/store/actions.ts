/* eslint-disable @typescript-eslint/no-explicit-any --
 * The payload and the meta depend on the action's type, so only its handlers can type them. */
import type { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';

/** Reducers receive a plain action, or one phase of an asynchronous action. */
export type Action<Payload = any, Meta = any> = {
  type: string;
  phase?: 'start' | 'success' | 'failure';
  /** This is the promise's value in the success phase, and its rejection reason in the failure phase. */
  payload?: Payload;
  error?: boolean;
  meta?: Meta;
};

/** The promise middleware turns this into a start phase, followed by a success or a failure phase. */
export type PromiseAction<Payload = unknown, Meta = unknown> = {
  type: string;
  promise: Promise<Payload>;
  meta?: Meta;
  /** `takeLatest` sets this. */
  race?: Race;
};

export type Race = {
  /** Requests of one type compete only when their keys are equal, such as the pages of one list. */
  key?: number | string;
  /** A next page can be superseded, but supersedes nothing itself. */
  appends?: boolean;
};

/** Dispatching a `PromiseAction` resolves to this, even when its promise rejects. */
export type ActionResult<Payload = unknown> = (
  { error?: undefined; payload: Payload } | { error: true; payload: unknown }
) & {
  /** The user has changed or a newer request has taken over. Reducers never saw this result, so don't act on it. */
  stale?: true;
};

/** `State` names only the slices that the thunk reads. */
export type Thunk<Result = unknown, State = any> = (
  dispatch: Dispatch,
  getState: () => State,
  api: AuthenticatedApiClient,
) => Result;

export type Dispatch = {
  <Payload, Meta>(action: PromiseAction<Payload, Meta>): Promise<ActionResult<Payload>>;
  <Result>(thunk: Thunk<Result>): Result;
  <Plain extends Action>(action: Plain): Plain;
};
