/* eslint-disable @typescript-eslint/no-explicit-any --
 * An action's type text tells what it carries, and only those who handle that type know it. */
import type { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';

/** What reducers see: a plain action, or one phase of an asynchronous one. */
export type Action<Payload = any, Meta = any> = {
  type: string;
  phase?: 'start' | 'success' | 'failure';
  /** In the success phase the promise's value, in the failure phase what it was rejected with. */
  payload?: Payload;
  error?: boolean;
  meta?: Meta;
};

/** An asynchronous action: the store turns it into a start phase and then a success or a failure phase. */
export type PromiseAction<Payload = unknown, Meta = unknown> = {
  type: string;
  promise: Promise<Payload>;
  meta?: Meta;
};

/** What dispatching a `PromiseAction` resolves to, on success and on failure alike. */
export type ActionResult<Payload = unknown> =
  { error?: undefined; payload: Payload } | { error: true; payload: unknown };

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
