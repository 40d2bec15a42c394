import type { AnyAction } from './actions';

type Change<State> = { apply(state: State): State; revert(state: State): State };

/** Applies a change when its request starts, and reverts it when the request fails. */
export const handleOptimistic = <State>(
  state: State,
  { phase }: AnyAction,
  { apply, revert }: Change<State>,
): State => {
  if (phase === 'start') return apply(state);
  return phase === 'failure' ? revert(state) : state;
};
