import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { ChatInputBar } from './ChatInputBar';

test('the response to a message does not end the typing of the next one', async () => {
  jest.useFakeTimers();
  let respond = (_isSent: boolean) => {};
  const sendMessage = () => new Promise<boolean>((resolve) => (respond = resolve));
  const signals = { onStartTyping: jest.fn(), onStopTyping: jest.fn() };
  await render(<ChatInputBar showLoader={false} sendMessage={sendMessage} {...signals} />, {
    wrapper: InEnglish,
  });
  const field = screen.getByPlaceholderText('Write a message...');

  await fireEvent.changeText(field, 'Hello');
  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  await fireEvent.changeText(field, 'And');
  await act(async () => respond(true));
  expect(signals.onStopTyping).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  expect(signals.onStartTyping).toHaveBeenCalledTimes(1);
  expect(signals.onStopTyping).toHaveBeenCalledTimes(1);
});
