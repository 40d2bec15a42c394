/*
 * Checks that the eye button only switches the masking: the value and the keyboard settings must
 * survive both presses.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { SecureTextField } from './SecureTextField';

// `userEvent` advances Jest's fake timers itself, so the presses cost no real waiting time.
beforeEach(() => jest.useFakeTimers());

test('toggles the masking without changing the value or the capitalisation', async () => {
  const user = userEvent.setup();
  await render(<SecureTextField label="PASSWORD" value="secret" error={['Too short', 'Too simple']} />, {
    wrapper: InEnglish,
  });
  const input = screen.getByLabelText('PASSWORD');
  expect(input.props).toMatchObject({ secureTextEntry: true, autoCapitalize: 'none', value: 'secret' });
  await user.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input.props).toMatchObject({
    secureTextEntry: false,
    autoCapitalize: 'none',
    autoCorrect: false,
    value: 'secret',
  });
  await user.press(screen.getByRole('button', { name: 'Hide password' }));
  expect(input.props.secureTextEntry).toBe(true);
  // `getByRole` throws on several matches, so the two errors must produce a single alert.
  expect(screen.getByRole('alert')).toHaveTextContent('Too short');
});
