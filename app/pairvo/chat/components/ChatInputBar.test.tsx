import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { ChatInputBar } from './ChatInputBar';

test('what a failed message gives back comes before the next one, and does not end its typing', async () => {
  jest.useFakeTimers();
  const signals = { onStartTyping: jest.fn(), onStopTyping: jest.fn() };
  const followDraft = jest.fn();
  const handlers = { ...signals, followDraft, keepDraft: jest.fn(), sendMessage: jest.fn() };
  await render(<ChatInputBar showLoader={false} {...handlers} />, {
    wrapper: InEnglish,
  });
  const field = screen.getByPlaceholderText('Write a message...');

  await fireEvent.changeText(field, 'Hello');
  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  await fireEvent.changeText(field, 'And');
  await act(async () => followDraft.mock.lastCall[0]({ text: 'Hello', images: [] }));
  expect(field).toHaveDisplayValue('Hello\nAnd');
  expect(signals.onStopTyping).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  expect(signals.onStartTyping).toHaveBeenCalledTimes(1);
  expect(signals.onStopTyping).toHaveBeenCalledTimes(1);
});
