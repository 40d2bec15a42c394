import { Map } from 'immutable';

import { actionTypes } from '../actionTypes/actionTypes';
import type { AnyAction, MetaOf } from './actions';

/** This describes the latest request of one action type. */
export type AsyncRequestState<Meta = unknown> = {
  sending: boolean;
  /** This is the rejection reason, usually an `ApiResponse`, or null when the request hasn't failed. */
  error: unknown;
  success: boolean;
  /** This is the meta of the action that started the request. */
  meta: Meta | null;
  /** Only this request can settle the state. A newer one or a reset makes those before it void. */
  requestID?: number;
};

/** Components take this part of a request state as a prop. */
export type AsyncRequestPropType = Omit<AsyncRequestState, 'meta' | 'requestID'>;

export const defaultAsyncRequestProp: AsyncRequestPropType = { sending: false, error: null, success: false };

export const initialAsyncRequestState: AsyncRequestState<never> = { ...defaultAsyncRequestProp, meta: null };

/** Creates a reducer that tracks the latest request of one action type, for the screen that waits for it. */
export const makeAsyncActionReducer =
  <Type extends string>(type: Type, resetType = `RESET_${type}`) =>
  (
    state: AsyncRequestState<MetaOf<Type>> = initialAsyncRequestState,
    action: AnyAction,
  ): AsyncRequestState<MetaOf<Type>> => {
    const isAbandoned = action.type === actionTypes.ABANDON_REQUEST && action.payload === state.requestID;
    if (action.type === resetType || isAbandoned) return initialAsyncRequestState;
    // The meta and the error may tell of the user who leaves. A running request, such as the logout, settles later.
    if (action.type === actionTypes.RESET && !state.sending) return initialAsyncRequestState;
    if (action.type !== type) return state;
    const { phase, requestID } = action;
    const meta = (action.meta ?? null) as MetaOf<Type> | null;
    if (phase === 'start') return { sending: true, error: null, success: false, meta, requestID };
    if (requestID !== state.requestID) return state;
    switch (phase) {
      case 'success':
        return { sending: false, error: null, success: true, meta, requestID };
      case 'failure':
        return { sending: false, error: action.payload, success: false, meta, requestID };
      default:
        return state;
    }
  };

/** Leaves out the requests that nobody waits for. They neither start nor settle the state. */
export const makeAwaitedActionReducer = <Type extends string>(
  type: Type,
  isAwaited: (meta: MetaOf<Type>) => boolean,
) => {
  const reduce = makeAsyncActionReducer(type);
  return (
    state: AsyncRequestState<MetaOf<Type>> | undefined,
    action: AnyAction,
  ): AsyncRequestState<MetaOf<Type>> =>
    state && action.type === type && !isAwaited(action.meta as MetaOf<Type>) ? state : reduce(state, action);
};

type RecordID = number | string;

/** Read it with `get(id, initialAsyncRequestState)`. */
export type RequestStates<Meta = unknown> = Map<RecordID, AsyncRequestState<Meta>>;

/** Tracks each record's latest request apart, for requests of one type that run side by side. */
export const makeRequestStatesReducer = <Type extends string>(
  type: Type,
  recordOf: (meta: MetaOf<Type>) => RecordID,
) => {
  const reduce = makeAsyncActionReducer(type);
  return (states: RequestStates<MetaOf<Type>> = Map(), action: AnyAction): RequestStates<MetaOf<Type>> => {
    if (action.type === type && action.phase) {
      const id = recordOf(action.meta as MetaOf<Type>);
      return states.set(id, reduce(states.get(id), action));
    }
    if (action.type !== actionTypes.RESET && action.type !== actionTypes.ABANDON_REQUEST) return states;
    return states.filter((state) => reduce(state, action) !== initialAsyncRequestState);
  };
};

type SuccessOf<Received extends AnyAction> = Extract<Received, { phase: 'success' }>['payload'];

export const handleSuccess = <State, Received extends AnyAction>(
  state: State,
  action: Received,
  update: (state: State, payload: SuccessOf<Received>) => State,
): State => (action.phase === 'success' ? update(state, action.payload as SuccessOf<Received>) : state);

export const handleFailure = <State>(
  state: State,
  action: AnyAction,
  update: (state: State) => State,
): State => (action.phase === 'failure' ? update(state) : state);
