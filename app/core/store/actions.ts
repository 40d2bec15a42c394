import type { ActionShapes, ActionType } from '../actionTypes/ActionShapes';
import type { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import type { AppState } from './AppState';
import type { Overtaken, RecordKey } from './newerInStore';

/** A field whose value may be undefined can be left out. */
type Field<Name extends string, Value> = undefined extends Value
  ? { [Key in Name]?: Value }
  : { [Key in Name]: Value };

/** A reducer keeps its own version of these when it merges a response that was on its way at the time. */
type Changes = { changes?: readonly RecordKey[] };

type PlainAction<Type, Payload> = { type: Type; phase?: undefined; meta?: undefined } & Changes &
  Field<'payload', Payload>;

/** All phases of one request carry the same. */
type Identified = { requestID?: number };

type Phase<Type, Payload, Meta> = Identified &
  Field<'meta', Meta> &
  (
    | { type: Type; phase: 'start'; payload?: undefined }
    | ({ type: Type; phase: 'success' } & Overtaken & Field<'payload', Payload>)
    | ({ type: Type; phase: 'failure'; payload: unknown; error?: true } & Overtaken)
  );

type ActionsByType = {
  [Type in ActionType]: ActionShapes[Type] extends { payload: infer Payload; meta: infer Meta }
    ? Phase<Type, Payload, Meta>
    : PlainAction<Type, ActionShapes[Type]['payload']>;
};

/** Reducers receive a plain action, or one phase of an asynchronous action. Its type tells what it carries. */
export type Action<Type extends ActionType = ActionType> = ActionsByType[Type];

/** The phase that carries the value of the promise. */
export type Success<Type extends ActionType = ActionType> = Extract<Action<Type>, { phase: 'success' }>;

/** This serves the code that treats the actions of all types alike. Redux also sends some of its own. */
export type AnyAction = {
  type: string;
  phase?: 'start' | 'success' | 'failure';
  payload?: unknown;
  error?: boolean;
  meta?: unknown;
} & Identified &
  Changes &
  Overtaken;

/** The types whose actions are sent as a promise. */
export type RequestType = {
  [Type in ActionType]: ActionShapes[Type] extends { meta: unknown } ? Type : never;
}[ActionType];

/** It is unknown for a type that no feature has declared, such as a test's. */
export type MetaOf<Type extends string> = Type extends RequestType ? ActionShapes[Type]['meta'] : unknown;

export type PayloadOf<Type extends ActionType> = ActionShapes[Type]['payload'];

/**
 * A write that is given as a function is sent once the earlier ones that change the same records have been answered. So
 * the last of several quick presses wins, however long each takes. The function learns how those it had to wait for ended.
 */
export type Sending<Payload> = Promise<Payload> | ((earlier: readonly Outcome[]) => Promise<Payload>);

export type Outcome = PromiseSettledResult<unknown>;

/** The promise middleware turns this into a start phase, followed by a success or a failure phase. */
export type PromiseAction<Type extends RequestType> = {
  type: Type;
  promise: Sending<PayloadOf<Type>>;
  /** `takeLatest` sets this. */
  race?: Race;
} & Changes &
  Field<'meta', ActionShapes[Type]['meta']>;

/** This serves the code that treats the requests of all types alike. */
export type AnyRequest = { type: string; promise: Sending<unknown>; meta?: unknown; race?: Race } & Changes;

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

export type PlainType = Exclude<ActionType, RequestType>;

/** `State` names only the slices that the thunk reads. */
export type Thunk<Result = unknown, State = unknown> = (
  dispatch: Dispatch,
  getState: () => State,
  api: AuthenticatedApiClient,
) => Result;

export type Dispatch = {
  <Type extends RequestType>(request: PromiseAction<Type>): Promise<ActionResult<PayloadOf<Type>>>;
  <Result>(thunk: Thunk<Result, AppState>): Result;
  <Plain extends Action<PlainType>>(action: Plain): Plain;
};

type AnyPromiseAction = { [Type in RequestType]: PromiseAction<Type> }[RequestType];

export type ActionCreator = (
  ...parameters: never[]
) => Action<PlainType> | AnyPromiseAction | Thunk<unknown, AppState>;
