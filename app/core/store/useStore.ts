import { useStore as useAnyStore } from 'react-redux';
import type { Store } from 'redux';

import type { Dispatch } from './actions';
import type { AppState } from './AppState';

export type StoreOf<State> = Omit<Store<State>, 'dispatch'> & { dispatch: Dispatch };

/**
 * Lets a handler or an effect read the state, without rendering when it changes. A call doesn't compile when the store
 * lacks a slice of `State`: it would then need an argument that nobody can give.
 */
export const useStore = <State>(..._none: AppState extends State ? [] : [never]) =>
  useAnyStore() as unknown as StoreOf<State>;
