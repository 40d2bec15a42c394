import { mergeUnique } from '@/core/collections/mergeUnique';
import type { ActionCreator, ActionResult, Dispatch, Sending, Thunk } from '@/core/store/actions';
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
  : Action extends { promise: Sending<infer Payload> }
    ? Promise<ActionResult<Payload>>
    : Action;

/**
 * Every name keeps its declaration, so an editor leads from a screen to the creator that it calls, and to the other
 * screens that call it. From the creator itself it finds none of them, but the compiler does when the creator changes.
 */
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

const bind =
  (create: ActionCreator, dispatch: Dispatch) =>
  (...parameters: never[]) =>
    dispatch(create(...parameters) as Thunk);

/** It runs once for the whole app, so every bound creator keeps its identity. */
export const bindActionCreators = (dispatch: Dispatch) =>
  Object.fromEntries(
    Object.entries<ActionCreator>(actionCreators).map(([name, create]) => [name, bind(create, dispatch)]),
  ) as unknown as BoundActionCreators;
