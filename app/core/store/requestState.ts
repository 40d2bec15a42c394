import type { Action } from './actions';

/** How the last request of one kind is doing. */
export type AsyncRequestState = {
  sending: boolean;
  /** What the request was rejected with, mostly an `ApiResponse`; null without a failure. */
  error: unknown;
  success: boolean;
  /** The meta of the action that the state tells of. */
  meta: unknown;
};

/** What a component needs to know of a request. */
export type AsyncRequestPropType = Omit<AsyncRequestState, 'meta'>;

export const defaultAsyncRequestProp: AsyncRequestPropType = { sending: false, error: null, success: false };

export const initialAsyncRequestState: AsyncRequestState = { ...defaultAsyncRequestProp, meta: null };

/** The state of the requests of one action type, for the screen that waits for them. */
export const makeAsyncActionReducer =
  (type: string, resetType = `RESET_${type}`) =>
  (state: AsyncRequestState = initialAsyncRequestState, action: Action): AsyncRequestState => {
    if (action.type === resetType) return initialAsyncRequestState;
    if (action.type !== type) return state;
    const meta = action.meta ?? null;
    switch (action.phase) {
      case 'start':
        return { sending: true, error: null, success: false, meta };
      case 'success':
        return { sending: false, error: null, success: true, meta };
      case 'failure':
        return { sending: false, error: action.payload, success: false, meta };
      default:
        return state;
    }
  };

export const handleSuccess = <State>(state: State, action: Action, update: (state: State) => State): State =>
  action.phase === 'success' ? update(state) : state;

export const handleFailure = <State>(state: State, action: Action, update: (state: State) => State): State =>
  action.phase === 'failure' ? update(state) : state;
