import type { Middleware } from 'redux';

import type { Plain } from '../actionTypes/ActionShapes';
import { actionTypes } from '../actionTypes/actionTypes';
import { getCurrentUserID } from '../user/currentUserSelectors';
import type { ActionResult, AnyAction, AnyRequest, Outcome } from './actions';
import { supersedes } from './takeLatest';

declare module '../actionTypes/ActionShapes' {
  interface ActionShapes {
    /** The payload identifies a request whose response nobody awaits any more. */
    ABANDON_REQUEST: Plain<number>;
  }
}

/** These requests stay valid when the user changes. All others belong to the user under whom they began. */
const OUTLIVE_THE_USER = new Set<string>([
  // They change the user themselves.
  actionTypes.LOGIN_REQUEST,
  actionTypes.FACEBOOK_LOGIN_REQUEST,
  actionTypes.APPLE_LOGIN_REQUEST,
  actionTypes.SOCIAL_LOGIN_REQUEST,
  actionTypes.SOCIAL_SIGNIN_REQUEST,
  actionTypes.CREATE_ACCOUNT_REQUEST,
  actionTypes.LOGOUT,
  actionTypes.DELETE_ACCOUNT_REQUEST,
  // Their data belongs to the app or to the device.
  actionTypes.APP_LOGIN_REQUEST,
  actionTypes.FETCH_TRANSLATIONS_REQUEST,
  actionTypes.FETCH_MINIMUM_VERSIONS,
  actionTypes.FETCH_CATEGORIES,
  actionTypes.TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED,
  actionTypes.TOGGLE_PUSH_NOTIFICATIONS_ENABLED,
]);

const isRequest = (action: unknown): action is AnyRequest =>
  typeof action === 'object' && action !== null && 'promise' in action;

type Changes = Pick<AnyAction, 'changes'>;

type PendingRequest = {
  requestID: number;
  /** The request belongs to the user under whom it began. */
  userID: string | null;
  /** These were under way when the request began, or have come since. */
  newerChanges: Set<Changes>;
  answer: Promise<unknown>;
};

/**
 * Turns a `PromiseAction` into a start phase and a success or failure phase. Reducers never see the response to a
 * request that began under another user, or that a newer request has superseded, and they learn what the response may
 * not know yet.
 */
export const promiseMiddleware: Middleware =
  ({ getState }) =>
  (next) => {
    /** Holds the requests whose response is still wanted. */
    const pending = new Map<AnyRequest, PendingRequest>();
    let requestCount = 0;

    const noteChanges = (action: Changes) => {
      if (action.changes) for (const { newerChanges } of pending.values()) newerChanges.add(action);
    };

    /** After a failure the store is back at its former version, and the server may have stored the change all the same. */
    const forgetChanges = (request: AnyRequest) => {
      for (const { newerChanges } of pending.values()) newerChanges.delete(request);
    };

    const sendInOrder = (request: AnyRequest, promise: (earlier: readonly Outcome[]) => Promise<unknown>) => {
      const earlier = [...pending].filter(
        ([other]) =>
          typeof other.promise === 'function' && other.changes?.some((key) => request.changes?.includes(key)),
      );
      if (earlier.length === 0) return promise([]);
      // The user may have changed during the wait.
      return Promise.allSettled(earlier.map(([, { answer }]) => answer)).then((outcomes) =>
        pending.has(request) ? promise(outcomes) : undefined,
      );
    };

    /** Request states settle at once, so that the next user never waits for the former one's requests. */
    const abandonFormerUsersRequests = () => {
      for (const [request, { userID, requestID }] of pending) {
        if (userID === getCurrentUserID(getState()) || OUTLIVE_THE_USER.has(request.type)) continue;
        pending.delete(request);
        next({ type: actionTypes.ABANDON_REQUEST, payload: requestID });
      }
    };

    const send = (request: AnyRequest): Promise<ActionResult> => {
      const { promise, race: _race, changes: _changes, ...unidentified } = request;
      const requestID = ++requestCount;
      const phaseless = { ...unidentified, requestID };
      for (const earlier of pending.keys()) if (supersedes(request, earlier)) pending.delete(earlier);
      const isInOrder = typeof promise === 'function';
      const newerChanges = new Set<Changes>(isInOrder ? [] : pending.keys());
      noteChanges(request);
      const answer = isInOrder ? sendInOrder(request, promise) : promise;
      pending.set(request, { requestID, userID: getCurrentUserID(getState()), newerChanges, answer });
      next({ ...phaseless, phase: 'start' });

      const settle = (result: ActionResult): ActionResult => {
        if (result.error) forgetChanges(request);
        if (!pending.delete(request)) return { ...result, stale: true };
        next({
          ...phaseless,
          ...result,
          phase: result.error ? 'failure' : 'success',
          newerInStore: new Set([...newerChanges].flatMap(({ changes = [] }) => changes)),
        });
        return result;
      };
      // A failure resolves to a result too, so callers that ignore it cause no unhandled rejection.
      return answer.then(
        (payload) => settle({ payload }),
        (payload: unknown) => settle({ payload, error: true }),
      );
    };

    return (action) => {
      // A subscriber may dispatch while the action that changed the user is still being handled.
      abandonFormerUsersRequests();
      if (!isRequest(action)) noteChanges(action as AnyAction);
      const result = isRequest(action) ? send(action) : next(action);
      abandonFormerUsersRequests();
      return result;
    };
  };
