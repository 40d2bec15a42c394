import { createContext, use } from 'react';

/** Every action creator of the app, bound to its store. */
// It is empty because the frame augments this type and provides the creators.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface BoundActionCreators {}

export const ActionCreatorsContext = createContext<BoundActionCreators | null>(null);

export const useActionCreators = (): BoundActionCreators => {
  const actionCreators = use(ActionCreatorsContext);
  if (!actionCreators) throw new Error('A screen needs the ActionCreatorsContext of the app around it');
  return actionCreators;
};
