import type { Action } from './actions';

/** Stands for a response that has arrived. It may hold only what a test needs, and is dispatched like a plain action. */
export const responseOf = (type: string, payload?: unknown, meta?: unknown) =>
  ({ type, phase: 'success', payload, meta }) as unknown as Action<'RESET'>;
