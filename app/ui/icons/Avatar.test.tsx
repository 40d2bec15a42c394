import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Avatar, placeHolderAvatar } from './Avatar';

test('shows the placeholder for a URL that failed until the network returns, and still tries other URLs', async () => {
  const avatar = (avatarURL?: string) => <Avatar avatarURL={avatarURL} accessibilityLabel="Léa" />;
  const source = () => screen.getByLabelText('Léa').props.source;
  await render(avatar('https://a.fr/1.png'));
  await fireEvent(screen.getByLabelText('Léa'), 'error');
  expect(source()).toEqual(placeHolderAvatar);
  await screen.rerender(avatar('https://a.fr/2.png'));
  expect(source()).toEqual({ uri: 'https://a.fr/2.png' });
  await screen.rerender(avatar('https://a.fr/1.png'));
  expect(source()).toEqual(placeHolderAvatar);

  for (const isConnected of [false, true])
    await act(() =>
      jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]({ isConnected } as NetInfoState),
    );
  expect(source()).toEqual({ uri: 'https://a.fr/1.png' });
  await screen.rerender(avatar());
  expect(source()).toEqual(placeHolderAvatar);
});
