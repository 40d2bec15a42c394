import { mergeUnique } from '@/core/collections/mergeUnique';
import type { Action, ActionResult, Dispatch } from '@/core/store/actions';
import type { BoundActionCreators } from '@/screen/connectScreen';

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

type Bound = {
  [
    Name in keyof ActionCreators as ActionCreators[Name] extends (...parameters: never[]) => unknown
      ? Name
      : never
  ]: ActionCreators[Name] extends (...parameters: infer Parameters) => infer Action
    ? (...parameters: Parameters) => Dispatched<Action>
    : never;
};

declare module '@/screen/connectScreen' {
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
        (...parameters: never[]) => dispatch((create as (...parameters: never[]) => Action)(...parameters)),
      ]),
  ) as unknown as BoundActionCreators;
