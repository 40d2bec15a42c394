import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Store } from 'redux';
import { thunk } from 'redux-thunk';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Dispatch } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { useSelector } from '@/core/store/useSelector';
import type { TextKey } from '@/localisation/Translate';
import { networkStatus, type NetworkStatus } from '@/platform/networkStatus';
import { showError, showErrorMessage, showSuccessMessage } from '@/screen/banners/infoMessageActions';
import { infoMessage } from '@/screen/banners/infoMessageReducer';
import type { screen as screenState } from '@/screen/state';
import { Touchable } from '@/ui/buttons/Touchable';
import { TextInput } from '@/ui/text/TextInput';

import { InfoBanner } from './InfoBanner';

const Shell = () => {
  const message = useSelector((state: StateOf<typeof screenState.reducers>) => state.infoMessage);
  return message && <InfoBanner message={message} />;
};

const renderAbove = (store: Store, content?: ReactNode) =>
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <Shell />
        {content}
      </SafeAreaInsetsContext>
    </Provider>,
  );

test('a message that arrives while the banner is closing stays until it is closed itself', async () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ infoMessage, currentLocale: () => 'en' }));
  const pressClose = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const finishAnimations = () => act(() => jest.advanceTimersByTimeAsync(1100));
  const onClose = jest.fn();
  store.dispatch(showErrorMessage('', 'First'));
  await renderAbove(store);
  await finishAnimations();

  await pressClose();
  await act(() => store.dispatch(showErrorMessage('', 'Second', onClose)));
  await finishAnimations();
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenLastCalledWith('Second', {
    queue: true,
  });
  expect(onClose).not.toHaveBeenCalled();

  await pressClose();
  await finishAnimations();
  expect(screen.queryByText('Second')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['an error', 'Like', showErrorMessage],
  ['a success', 'Like', showSuccessMessage],
  ['a success', 'Close', showSuccessMessage],
])('%s goes with a press on "%s" once there was time to read it', async (_, name, show) => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ infoMessage, currentLocale: () => 'en' }));
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const press = async () => {
    await fireEvent.press(screen.getByRole('button', { name }));
    await wait(300);
  };
  store.dispatch(show('', 'First'));
  await renderAbove(store, <Touchable accessibilityLabel="Like" onPress={() => undefined} />);
  await wait(900);
  await press();
  expect(screen.getByText('First')).toBeOnTheScreen();

  await act(() => store.dispatch(show('', 'Second')));
  await wait(500);
  await press();
  expect(screen.getByText('Second')).toBeOnTheScreen();

  await wait(300);
  await press();
  expect(screen.queryByText('Second')).toBeNull();
});

test('a message stays while somebody types on, and goes once they have paused to read it', async () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ infoMessage, currentLocale: () => 'en' }));
  const type = async (pause: number) => {
    await act(() => jest.advanceTimersByTimeAsync(pause));
    await fireEvent.changeText(screen.getByLabelText('Message'), 'Any text');
    await act(() => jest.advanceTimersByTimeAsync(300));
  };
  await renderAbove(store, <TextInput accessibilityLabel="Message" />);
  await type(0);
  await act(() => store.dispatch(showErrorMessage('', 'Not sent')));
  for (let letter = 0; letter < 5; letter++) await type(0);
  expect(screen.getByText('Not sent')).toBeOnTheScreen();
  await type(1000);
  expect(screen.queryByText('Not sent')).toBeNull();
});

test('a message about the connection goes when that returns, and any other stays until the logout', async () => {
  let tell = (_: NetworkStatus) => {};
  jest.spyOn(networkStatus, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  const reducer = combineReducers({ infoMessage, currentLocale: () => 'en' });
  const store = createStore(reducer, applyMiddleware<Dispatch>(thunk));
  await renderAbove(store);
  const showDuringOutage = async (key: TextKey) => {
    await act(() => store.dispatch(showError(key)));
    for (const isConnected of [false, true])
      await act(() => tell({ isConnected, isInternetReachable: isConnected }));
    return store.getState().infoMessage?.message;
  };
  expect(await showDuringOutage('rate_failed')).toMatch(/rating/);
  await act(() => store.dispatch({ type: actionTypes.RESET }));
  expect(store.getState().infoMessage).toBeNull();
  expect(await showDuringOutage('general_errors_no_connection')).toBeUndefined();
});
