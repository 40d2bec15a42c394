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
};

/** Components take this part of a request state as a prop. */
export type AsyncRequestPropType = Omit<AsyncRequestState, 'meta'>;

export const defaultAsyncRequestProp: AsyncRequestPropType = { sending: false, error: null, success: false };

export const initialAsyncRequestState: AsyncRequestState<never> = { ...defaultAsyncRequestProp, meta: null };

/** Creates a reducer that tracks the requests of one action type, for the screen that waits for them. */
export const makeAsyncActionReducer =
  <Type extends string>(type: Type, resetType = `RESET_${type}`) =>
  (
    state: AsyncRequestState<MetaOf<Type>> = initialAsyncRequestState,
    action: AnyAction,
  ): AsyncRequestState<MetaOf<Type>> => {
    const isAbandoned = action.type === actionTypes.ABANDON_REQUEST && action.payload === type;
    if (action.type === resetType || isAbandoned) return initialAsyncRequestState;
    // The meta and the error may tell of the user who leaves. A running request, such as the logout, settles later.
    if (action.type === actionTypes.RESET && !state.sending) return initialAsyncRequestState;
    if (action.type !== type) return state;
    const meta = (action.meta ?? null) as MetaOf<Type> | null;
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
