import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { onReconnect } from '@/platform/networkStatus';
import { ActionCreatorsContext, type BoundActionCreators } from '@/screen/useActionCreators';

import { HeartbeatContainer } from './HeartbeatContainer';

jest.mock('@/platform/networkStatus', () => ({ onReconnect: jest.fn(() => jest.fn()) }));

test('loads the data of whoever signs in later, and the categories that a launch offline has missed', async () => {
  const guest = { currentUser: null, fetchCategoriesRequest: { error: null } };
  const store = createStore((state: object = guest, { changes }: { type: string; changes?: object }) => ({
    ...state,
    ...changes,
  }));
  const change = (changes: object) => act(() => store.dispatch({ type: 'CHANGE', changes }));
  const creators = { fetchAppData: jest.fn(), fetchCategories: jest.fn(), notifyWithHeartbeat: jest.fn() };
  creators.notifyWithHeartbeat.mockResolvedValue(false);
  await render(
    <Provider store={store}>
      <ActionCreatorsContext value={creators as unknown as BoundActionCreators}>
        <HeartbeatContainer>{null}</HeartbeatContainer>
      </ActionCreatorsContext>
    </Provider>,
  );
  expect(creators.fetchAppData).toHaveBeenCalledTimes(1);
  await change({ currentUser: { id: '7' } });
  expect(creators.fetchAppData).toHaveBeenCalledTimes(2);

  await change({ fetchCategoriesRequest: { error: new Error('Network request failed') } });
  jest.mocked(onReconnect).mock.calls.forEach(([reconnect]) => reconnect());
  expect(creators.fetchCategories).toHaveBeenCalledTimes(1);
});
