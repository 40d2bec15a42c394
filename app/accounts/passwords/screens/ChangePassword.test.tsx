/*
 * Drives the change-password form against a request that stays open until the test rejects it. The
 * person submits and goes back first, and only then does the connection fail, so the message must
 * still arrive and say which task it is about.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { networkStatus } from '@/platform/networkStatus';
import { renderScreen, settle } from '@/screen/screenFixtures';

import * as passwordsActions from '../passwordsActions';
import { passwordsReducers } from '../passwordsReducers';
import { ChangePassword } from './ChangePassword';

test('names what failed for lack of a connection if the person has left the form', async () => {
  jest.useFakeTimers();
  // The listener hears of a working connection as soon as it subscribes, so the screen's internet
  // check has an answer before the form is sent.
  jest.spyOn(networkStatus, 'subscribe').mockImplementation((listener) => {
    listener({ isConnected: true, isInternetReachable: true });
    return () => undefined;
  });
  const user = userEvent.setup();
  // This does nothing until post runs and replaces it with the real rejection, so it must be
  // called after the button press.
  let loseConnection = () => {};
  const post = () =>
    new Promise((_, reject) => {
      loseConnection = () => reject(new TypeError('Network request failed'));
    });
  const store = await renderScreen(ChangePassword, {
    name: 'changePassword',
    params: undefined,
    reducers: passwordsReducers,
    actionCreators: passwordsActions,
    api: { post },
  });
  await user.type(screen.getByLabelText('OLD PASSWORD'), 'former secret');
  await user.type(screen.getByLabelText('NEW PASSWORD'), 'a new secret');
  await user.press(screen.getByRole('button', { name: 'Change password' }));
  await user.press(screen.getByRole('button', { name: 'Back' }));
  await settle();
  loseConnection();
  await settle();
  expect(store.getState()).toMatchObject({
    infoMessage: { message: 'There was an error changing your password.' },
  });
});
