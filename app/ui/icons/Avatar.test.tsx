import { fireEvent, render, screen } from '@testing-library/react-native';

import { Avatar, placeHolderAvatar } from './Avatar';

test('shows the placeholder for an address that failed, and tries others', async () => {
  const avatar = (avatarURL?: string) => <Avatar avatarURL={avatarURL} accessibilityLabel="Awa" />;
  const source = () => screen.getByLabelText('Awa').props.source;
  await render(avatar('https://a.fr/1.png'));
  await fireEvent(screen.getByLabelText('Awa'), 'error');
  expect(source()).toEqual(placeHolderAvatar);
  await screen.rerender(avatar('https://a.fr/2.png'));
  expect(source()).toEqual({ uri: 'https://a.fr/2.png' });
  await screen.rerender(avatar('https://a.fr/1.png'));
  expect(source()).toEqual(placeHolderAvatar);
  await screen.rerender(avatar());
  expect(source()).toEqual(placeHolderAvatar);
});
