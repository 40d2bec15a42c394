/*
 * Launches the whole app as the main demo account inside Jest and checks its match requests and
 * one conversation. Each test mounts the app anew through `launchApp`, but both work on the same
 * store and server, so the second meets whatever state the first has left.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { RealtimeClient } from '@/core/realtime/RealtimeClient';

import { demoAccounts } from '../server/demo/accounts';
import { launchApp, openRoute, press, user } from './phone';

// The client would go on reconnecting after the server has stopped.
afterAll(() => RealtimeClient.destroyInstance());

test('a pending request is listed with its button', async () => {
  await launchApp({ as: demoAccounts.main });
  await openRoute('pendingRequests');
  await screen.findByText('Théo Marchetti');
  expect(screen.getAllByRole('button', { name: 'En attente' })).toHaveLength(2);
});

test('a conversation opened from outside shows its messages, and Back skips the chat list', async () => {
  const { store } = await launchApp({ as: demoAccounts.main });
  const hasMessageNotification = () =>
    store.getState().notifications.some(({ notification_type }) => notification_type === 'message_sended');
  // The notification has to be in the store before the chat opens. Otherwise the later wait for
  // its absence could pass at once, without showing that opening the chat removed it.
  await waitFor(() => expect(hasMessageNotification()).toBe(true));
  await openRoute('chatConversation', { chatId: 1, fromProfile: true });
  await screen.findByText('On se retrouve au concert ?');
  await waitFor(() => expect(hasMessageNotification()).toBe(false));
  await user.type(await screen.findByPlaceholderText('Écrire un message...'), 'Oui');
  expect(screen.getByRole('button', { name: 'Envoyer' })).toBeEnabled();

  await press('Retour');
  await screen.findByLabelText('Ulvara');
  expect(screen.queryByRole('heading', { name: 'Mes Chats' })).toBeNull();
});
