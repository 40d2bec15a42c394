import { useStore as useAnyStore } from 'react-redux';
import type { Store } from 'redux';

import type { Dispatch } from './actions';
import type { InStore } from './AppState';

export type StoreOf<State> = Omit<Store<State>, 'dispatch'> & { dispatch: Dispatch };

/** Lets a handler or an effect read the state, without rendering when it changes. */
export const useStore = <State>() => useAnyStore() as unknown as StoreOf<State> & InStore<State>;
