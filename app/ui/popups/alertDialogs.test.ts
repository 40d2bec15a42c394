/*
 * Checks that the user's answer in a dialog decides what happens next. The platform's alert is
 * mocked, so nothing appears on screen: a test opens a dialog, then finds a button of the latest
 * recorded call by its translated label and runs its handler. The labels must therefore match the
 * locale passed in, here French.
 */
import { translatorFor } from '@/localisation/i18n';
import { alert } from '@/platform/alert';

import {
  showConfirmationDialogIfRequired,
  showDeleteAccountConfirmationDialog,
  showLoginDialog,
} from './alertDialogs';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

/** This presses a button of the most recent dialog. */
const pressButton = (text: string) =>
  jest
    .mocked(alert)
    .mock.lastCall?.[2]?.find((button) => button.text === text)
    ?.onPress?.();

/**
 * Promise callbacks run before the next `setImmediate`, so by then the awaited answer has led to
 * the action or not.
 */
const settlePromises = () => new Promise((resolve) => setImmediate(resolve));

test('runs an action that needs confirmation only after the user agrees', async () => {
  const action = jest.fn();
  void showConfirmationDialogIfRequired(false, showDeleteAccountConfirmationDialog, action, 'fr');
  expect(action).toHaveBeenCalledTimes(1);

  void showConfirmationDialogIfRequired(true, showDeleteAccountConfirmationDialog, action, 'fr');
  pressButton('Non');
  await settlePromises();
  // The count is still the one from the first call, which needed no confirmation.
  expect(action).toHaveBeenCalledTimes(1);

  void showConfirmationDialogIfRequired(true, showDeleteAccountConfirmationDialog, action, 'fr');
  pressButton('Oui');
  await settlePromises();
  expect(action).toHaveBeenCalledTimes(2);
});

test.each([
  ['unauthenticated_popup_confirm_text', true],
  ['unauthenticated_popup_cancel_text', false],
])('the login dialog tells the answer: %s', async (button, answer) => {
  const t = translatorFor('fr');
  const question = showLoginDialog(t, 'unauthenticated_popup_title');
  pressButton(t(button) ?? '');
  expect(await question).toBe(answer);
});
