/*
 * Checks that `withInternetCheck` injects the connection state, holds the action back while the
 * internet can't be reached, and passes on the ref and `navigationOptions`. The mocked `subscribe`
 * hands its listener to `tell`, through which the test reports each status, and a small store
 * records what is dispatched.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore } from 'redux';
import { thunk } from 'redux-thunk';

import type { Action } from '@/core/store/actions';
import { networkStatus, type NetworkStatus } from '@/platform/networkStatus';

import type { InternetCheck } from './useInternetCheck';
import { withInternetCheck } from './withInternetCheck';

type Props = InternetCheck & { label: string; onPress?: () => void; ref?: Ref<{ name: string }> };

const Save = ({ label, onPress, hasInternet, callActionCheckingInternet, ref }: Props) => {
  useImperativeHandle(ref, () => ({ name: 'save' }));
  return (
    <Text onPress={callActionCheckingInternet(onPress)}>{`${label} ${hasInternet ? 'now' : 'later'}`}</Text>
  );
};
Save.navigationOptions = { title: 'Save' };
const CheckedSave = withInternetCheck(Save);

test('runs an action only while the internet can be reached, and says so otherwise', async () => {
  let tell = (_: NetworkStatus) => {};
  jest.spyOn(networkStatus, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  const dispatched: Action[] = [];
  const store = createStore((state = { currentLocale: 'en' }, action: Action) => {
    // The middleware runs thunks before they get here, so only plain actions are recorded.
    dispatched.push(action);
    return state;
  }, applyMiddleware(thunk));
  const onPress = jest.fn();
  const ref = createRef<{ name: string }>();
  await render(
    <Provider store={store}>
      <CheckedSave label="Save" onPress={onPress} ref={ref} />
    </Provider>,
  );
  expect(ref.current?.name).toBe('save');
  expect(CheckedSave.navigationOptions).toEqual({ title: 'Save' });

  const user = userEvent.setup();
  // Being connected is not enough: a reachability of null holds the action back just as false
  // does.
  for (const isInternetReachable of [false, null]) {
    await act(async () => tell({ isConnected: true, isInternetReachable }));
    // Drops Redux's initial action in the first round and the earlier message in the second,
    // because the match below expects exactly one action.
    dispatched.length = 0;
    await user.press(screen.getByText('Save later'));
    expect(dispatched).toMatchObject([{ payload: { message: expect.stringMatching(/connection/i) } }]);
  }
  expect(onPress).not.toHaveBeenCalled();

  await act(async () => tell({ isConnected: true, isInternetReachable: true }));
  await user.press(screen.getByText('Save now'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The one action left is the message from the loop's last round, so the successful press
  // dispatched nothing.
  expect(dispatched).toHaveLength(1);
});
