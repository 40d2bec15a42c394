import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import type { DraftListeners } from '../Draft';
import { ChatInputBar } from './ChatInputBar';

test('what failed messages give back comes before the next one, whose typing ends with a pause or the bar', async () => {
  jest.useFakeTimers();
  const signals = { onStartTyping: jest.fn(), onStopTyping: jest.fn() };
  const followDraft = jest.fn((_: DraftListeners) => jest.fn());
  const handlers = { ...signals, followDraft, keepDraft: jest.fn(), sendMessage: jest.fn() };
  await render(<ChatInputBar showLoader={false} {...handlers} />, {
    wrapper: InEnglish,
  });
  const field = screen.getByPlaceholderText('Write a message...');

  await fireEvent.changeText(field, 'Hello');
  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  await fireEvent.changeText(field, 'And');
  for (const returned of ['Hello', 'Sam'])
    await act(async () => followDraft.mock.lastCall?.[0].onReturn({ returned, typed: '', images: [] }));
  expect(field).toHaveDisplayValue('Hello\nSam\nAnd');
  expect(signals.onStopTyping).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  expect(signals.onStartTyping).toHaveBeenCalledTimes(1);
  expect(signals.onStopTyping).toHaveBeenCalledTimes(1);

  await fireEvent.changeText(field, 'And then');
  await screen.unmount();
  expect(signals.onStopTyping).toHaveBeenCalledTimes(2);
});
