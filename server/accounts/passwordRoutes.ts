/*
 * Handles forgotten and changed passwords. A forgotten one takes two requests: the first stores a
 * token for the account and mails a link, the second trades that token for a new password. A
 * change needs the old password and a signed-in person instead. In both cases errors are collected
 * per field and thrown before anything is stored.
 */
import { randomBytes, timingSafeEqual } from 'node:crypto';

import { router } from '../http/Context';
import { type FieldErrors, HttpError, invalidFields } from '../http/HttpError';
import { originOf } from '../http/originOf';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { HOUR } from '../world/durations';
import { transientSlice } from '../world/World';
import { checkPassword } from './accountFields';
import { findAccountByEmail } from './accounts';
import { sendMail } from './mails';
import { hashPassword, passwordMatches } from './passwords';
import { revokeTokensOf } from './tokens';
import { signedInUser } from './viewer';

/**
 * Keyed by account id, so asking again replaces the earlier token and only the latest link works.
 */
const resets = transientSlice<Record<string, { token: string; expiresAt: number }>>(
  'passwordResets',
  () => ({}),
);

/**
 * `timingSafeEqual` throws on buffers of unequal length, so the length is compared first. It must
 * be the length in bytes: 48 times "é" is 96 bytes.
 */
const isSameToken = (a: string, b: string) => {
  const [one, other] = [Buffer.from(a), Buffer.from(b)];
  return one.length === other.length && timingSafeEqual(one, other);
};

export const passwordRoutes = router()
  .post('/account/password/send_reset_email', async (c) => {
    const { world } = c.var;
    const account = findAccountByEmail(world, textField(await readBody(c), 'email'));
    // An account that signs in only through a social provider has no password and gets the same
    // 404 as an unknown address.
    if (!account?.password)
      throw new HttpError(404, { description: translate(c, 'E-mail introuvable.', 'E-mail not found.') });

    // 24 random bytes give 48 hexadecimal characters.
    const token = randomBytes(24).toString('hex');
    resets(world)[account.id] = { token, expiresAt: world.now().getTime() + HOUR };
    const email = Buffer.from(account.email).toString('base64');
    sendMail(world, {
      to: account.email,
      subject: translate(c, 'Votre nouveau mot de passe', 'Your new password'),
      link: `${originOf(c)}/resetpassword?pt=${token}&em=${email}`,
    });
    return c.json({ data: {} });
  })
  .post('/account/password/reset', async (c) => {
    const { world } = c.var;
    const body = await readBody(c);
    const account = findAccountByEmail(world, textField(body, 'email'));
    const reset = account && resets(world)[account.id];
    const isValid =
      reset && reset.expiresAt > world.now().getTime() && isSameToken(reset.token, textField(body, 'token'));
    // An unknown address, a missing or expired reset and a wrong token all get the same answer.
    if (!account || !isValid) {
      const description = translate(c, "Ce lien n'est plus valable.", 'This link is no longer valid.');
      throw new HttpError(400, { code: 4000, description });
    }

    const password = typeof body.password === 'string' ? body.password : '';
    const errors: FieldErrors = {};
    checkPassword(c, password, 'password', errors);
    // Compared with the raw field, so a missing confirmation counts as different, even from an
    // empty password.
    if (password !== body.password_confirmation) {
      errors.password_confirmation = [translate(c, 'Les mots de passe diffèrent.', 'The passwords differ.')];
    }
    if (Object.keys(errors).length > 0) throw invalidFields(errors);

    // Removed only once the new password is accepted, so a typing error doesn't cost the link. It
    // also comes before the `await`, because a second request could otherwise use the same token
    // while the hash is computed.
    delete resets(world)[account.id];
    account.password = await hashPassword(password);
    // Whoever was signed in with the old password has to sign in again.
    revokeTokensOf(world, account.id);
    return c.json({ data: {} });
  })
  .post('/account/password/change', async (c) => {
    const user = signedInUser(c);
    const body = await readBody(c);
    const [old, next] = [body.old_password, body.new_password].map((value) =>
      typeof value === 'string' ? value : '',
    );
    const errors: FieldErrors = {};
    // An account without a password always fails here, so this route can't give it a first one.
    if (!user.password || !(await passwordMatches(old ?? '', user.password))) {
      errors.old_password = [translate(c, "Ce n'est pas votre mot de passe.", 'This is not your password.')];
    }
    // Runs even if the old password was wrong, so the form can show both errors at once.
    checkPassword(c, next ?? '', 'new_password', errors);
    if (Object.keys(errors).length > 0) throw invalidFields(errors);

    user.password = await hashPassword(next ?? '');
    return c.json({ data: {} });
  });
