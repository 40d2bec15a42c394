import { mergeUnique } from '@/core/collections/mergeUnique';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import type { BoundActionCreators } from '@/screen/useActionCreators';

import { features } from './features';

export const actionCreators = mergeUnique(
  'action creator',
  features.map(({ actions }) => actions),
);

type ActionCreators = typeof actionCreators;

/** A bound creator returns what dispatching returns: a thunk's own result, an asynchronous action's promise. */
type Dispatched<Action> = Action extends (...parameters: never[]) => infer Result
  ? Result
  : Action extends { promise: Promise<infer Payload> }
    ? Promise<ActionResult<Payload>>
    : Action;

/** The names aren't filtered, because an editor could then no longer lead from a screen to the creator that it calls. */
type Bound = {
  [Name in keyof ActionCreators]: ActionCreators[Name] extends (
    ...parameters: infer Parameters
  ) => infer Action
    ? (...parameters: Parameters) => Dispatched<Action>
    : never;
};

declare module '@/screen/useActionCreators' {
  // Module augmentation works only with an interface.
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface BoundActionCreators extends Bound {}
}

/** It runs once for the whole app, so every bound creator keeps its identity. */
export const bindActionCreators = (dispatch: Dispatch) =>
  Object.fromEntries(
    Object.entries(actionCreators)
      .filter(([, create]) => typeof create === 'function')
      .map(([name, create]) => [
        name,
        (...parameters: never[]) => dispatch((create as (...parameters: never[]) => Thunk)(...parameters)),
      ]),
  ) as unknown as BoundActionCreators;
