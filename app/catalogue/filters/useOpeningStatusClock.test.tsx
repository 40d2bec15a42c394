/*
 * Tests the clock hook with a real store and fake timers: the state may change with the minute
 * only after an opening status other than "all" is chosen.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { bindActionCreators, combineReducers, createStore } from 'redux';

import { ActionCreatorsContext, type BoundActionCreators } from '@/screen/useActionCreators';

import * as actions from './filtersActions';
import { filtersReducers } from './filtersReducers';
import { useOpeningStatusClock } from './useOpeningStatusClock';

test('the store changes each minute, but only while a filter depends on opening hours', async () => {
  // This comes before the hook is rendered, so that the timers it starts are fake ones.
  jest.useFakeTimers();
  const store = createStore(combineReducers(filtersReducers));
  const { setOpeningStatusMinute } = actions;
  const creators = bindActionCreators({ setOpeningStatusMinute }, store.dispatch) as BoundActionCreators;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ActionCreatorsContext value={creators}>{children}</ActionCreatorsContext>
    </Provider>
  );
  await renderHook(useOpeningStatusClock, { wrapper });

  const changesInAMinute = async () => {
    // Comparing references is enough, as `combineReducers` returns the previous object when no
    // slice changed.
    const before = store.getState();
    await act(() => jest.advanceTimersByTime(60_000));
    return store.getState() !== before;
  };
  // The status is still "all", so the hook's minute is 0 and its effect dispatches nothing.
  expect(await changesInAMinute()).toBe(false);
  await act(() => store.dispatch(actions.changeFilterOpeningStatus('STATUS_FILTER_OPEN_NOW')));
  expect(await changesInAMinute()).toBe(true);
});
