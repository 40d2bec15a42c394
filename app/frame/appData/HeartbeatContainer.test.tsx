/*
 * Mounts the container with a minimal store and mocked action creators, and checks that a change
 * of user loads the app's data a second time.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { ActionCreatorsContext, type BoundActionCreators } from '@/screen/useActionCreators';

import { HeartbeatContainer } from './HeartbeatContainer';

test('loads the data of whoever signs in later', async () => {
  const store = createStore((state: object = { currentUser: null }, { type }: { type: string }) =>
    type === 'SIGN_IN' ? { currentUser: { id: '7' } } : state,
  );
  const creators = { fetchAppData: jest.fn(), notifyWithHeartbeat: jest.fn() };
  // Any answer other than 204 ends the heartbeat, so false leaves no interval running after the
  // first beat.
  creators.notifyWithHeartbeat.mockResolvedValue(false);
  await render(
    <Provider store={store}>
      <ActionCreatorsContext value={creators as unknown as BoundActionCreators}>
        <HeartbeatContainer>{null}</HeartbeatContainer>
      </ActionCreatorsContext>
    </Provider>,
  );
  expect(creators.fetchAppData).toHaveBeenCalledTimes(1);
  // Inside act the new user is rendered and the effects have run before the count is checked.
  await act(() => store.dispatch({ type: 'SIGN_IN' }));
  expect(creators.fetchAppData).toHaveBeenCalledTimes(2);
});
