/*
 * Drives the input bar with fake timers, inside a small parent that holds the draft in state,
 * because the bar changes its draft through updater functions.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { InEnglish } from '@/localisation/localeFixtures';

import { NO_DRAFT } from '../Draft';
import { ChatInputBar } from './ChatInputBar';

test('typing is signalled once, and ends with a pause or with the bar', async () => {
  jest.useFakeTimers();
  const handlers = { onStartTyping: jest.fn(), onStopTyping: jest.fn(), onSend: jest.fn() };
  const Bar = () => {
    const [draft, setDraft] = useState(NO_DRAFT);
    return <ChatInputBar showLoader={false} draft={draft} onDraftChange={setDraft} {...handlers} />;
  };
  await render(<Bar />, { wrapper: InEnglish });
  const field = screen.getByPlaceholderText('Write a message...');

  await fireEvent.changeText(field, 'Hello');
  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(handlers.onSend).toHaveBeenCalledWith([{ text: 'Hello', images: [] }]);
  await fireEvent.changeText(field, 'And');
  // Sending leaves the typing timer running, and this second change restarts it, so both texts
  // count as one spell of typing.
  expect(handlers.onStopTyping).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  expect(handlers.onStartTyping).toHaveBeenCalledTimes(1);
  expect(handlers.onStopTyping).toHaveBeenCalledTimes(1);

  // The pause has cleared the timer, so this change starts a new spell, which unmounting must end
  // without waiting.
  await fireEvent.changeText(field, 'And then');
  await screen.unmount();
  expect(handlers.onStopTyping).toHaveBeenCalledTimes(2);
});
