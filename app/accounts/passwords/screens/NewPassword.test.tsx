/*
 * Tests the screen behind the reset link by typing into its fields and replacing only the post
 * function. The cases follow a request from the button to its body, then to the success view or to
 * a message in the store. They also cover a second attempt after a failure, and two passwords that
 * differ, where no request may go out.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { ApiResponse } from '@/core/http/ApiResponse';
import * as infoMessageActions from '@/screen/banners/infoMessageActions';
import { renderScreen, settle } from '@/screen/screenFixtures';

import * as passwordsActions from '../passwordsActions';
import { passwordsReducers } from '../passwordsReducers';
import { NewPassword } from './NewPassword';

/**
 * A fresh user is made after the fake timers are installed, and send shares it with the tests.
 */
let user: ReturnType<typeof userEvent.setup>;
beforeEach(() => {
  jest.useFakeTimers();
  user = userEvent.setup();
});

/**
 * The params play the part of the opened link, so the token and the address in the request come
 * from here and not from typing.
 */
const setUp = (post: (url: string, body: object) => Promise<unknown>) =>
  renderScreen(NewPassword, {
    name: 'setNewPassword',
    params: { token: 'abc', email: 'ada@example.com' },
    reducers: passwordsReducers,
    actionCreators: { ...passwordsActions, ...infoMessageActions },
    api: { post },
  });

/**
 * The confirmation repeats the password unless a test passes another one. Settling at the end lets
 * the request and the state updates after it finish before the test looks at the screen.
 */
const send = async (password: string, confirmation = password) => {
  await user.type(screen.getByLabelText('PASSWORD'), password);
  await user.type(screen.getByLabelText('CONFIRM PASSWORD'), confirmation);
  await user.press(screen.getByRole('button', { name: 'Set new password' }));
  await settle();
};

test('sends the password with what the link has brought', async () => {
  const post = jest.fn(async () => ({ json: { data: {} } }));
  const store = await setUp(post);
  await send('a new secret');
  // The whole call is compared, including the last two arguments: the undefined that submit fills
  // in, and the form object, which starts out empty.
  expect(post.mock.calls).toEqual([
    [
      expect.stringMatching(/account\/password\/reset$/),
      {
        email: 'ada@example.com',
        token: 'abc',
        password: 'a new secret',
        password_confirmation: 'a new secret',
      },
      undefined,
      {},
    ],
  ]);
  expect(screen.getByRole('button', { name: 'Back to login' })).toBeOnTheScreen();
  expect(store.getState()).toMatchObject({ infoMessage: null });
});

/**
 * The body is handed over separately from the HTTP response because the screen reads status and
 * code from the JSON.
 */
const refusal = (json: object) => new ApiResponse(new Response(null, { status: 400 }), json);

test.each([
  ['a link that was used already', refusal({ status: 400, code: 4000 }), /no longer valid/],
  ['any other refusal', refusal({ status: 400, code: 4001 }), /try again later/],
  ['no answer', new TypeError('Network request failed'), /try again later/],
])('tells of %s, and keeps the form for the next attempt', async (_, failure, message) => {
  const post = jest.fn(async () => ({ json: { data: {} } }));
  // Only the first call rejects; the next one falls back to the successful answer above, which
  // makes the second attempt below work.
  const store = await setUp(post.mockRejectedValueOnce(failure));
  await send('a new secret');
  expect(store.getState()).toMatchObject({ infoMessage: { message: expect.stringMatching(message) } });
  // The typed password has to survive the failure, since the second press sends the form without
  // typing again.
  expect(screen.getByLabelText('PASSWORD')).toHaveDisplayValue('a new secret');
  await user.press(screen.getByRole('button', { name: 'Set new password' }));
  await settle();
  expect(screen.getByRole('button', { name: 'Back to login' })).toBeOnTheScreen();
});

test('sends nothing while the two passwords differ', async () => {
  const post = jest.fn();
  const store = await setUp(post);
  await send('a new secret', 'another secret');
  expect(store.getState()).toMatchObject({
    infoMessage: { message: expect.stringMatching(/did not match/) },
  });
  // The message alone would not prove this, because a request could have gone out beside it.
  expect(post).not.toHaveBeenCalled();
});
