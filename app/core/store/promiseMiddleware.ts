import type { Middleware } from 'redux';

import type { PromiseAction } from './actions';

const isPromiseAction = (action: unknown): action is PromiseAction =>
  typeof action === 'object' && action !== null && 'promise' in action;

/** A failure resolves to a result too, so callers that ignore it cause no unhandled rejection. */
export const promiseMiddleware: Middleware = () => (next) => (action) => {
  if (!isPromiseAction(action)) return next(action);
  const { promise, ...phaseless } = action;
  next({ ...phaseless, phase: 'start' });
  return promise.then(
    (payload) => {
      next({ ...phaseless, phase: 'success', payload });
      return { payload };
    },
    (payload: unknown) => {
      next({ ...phaseless, phase: 'failure', payload, error: true });
      return { payload, error: true };
    },
  );
};
