import { randomInt } from 'node:crypto';

import { type Context, router } from '../http/Context';
import { invalidFields } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { transientSlice } from '../world/World';
import type { Account } from './Account';
import { sendMail } from './mails';
import { signedInUser } from './viewer';

const codes = transientSlice<Record<string, string>>('activationCodes', () => ({}));

/** A new code replaces the account's last one. */
export const sendActivationCode = (c: Context, account: Account) => {
  const code = String(randomInt(10_000, 100_000));
  codes(c.var.world)[account.id] = code;
  const subject = translate(c, "Votre code d'activation", 'Your activation code');
  sendMail(c.var.world, { to: account.email, subject, code });
};

export const activationRoutes = router()
  .get('/account/send_activation_email', (c) => {
    sendActivationCode(c, signedInUser(c));
    return c.json({ data: {} });
  })
  .post('/account/activate', async (c) => {
    const user = signedInUser(c);
    if (textField(await readBody(c), 'activation_code') !== codes(c.var.world)[user.id])
      throw invalidFields({
        activation_code: [translate(c, 'Ce code est incorrect.', 'This code is wrong.')],
      });
    delete codes(c.var.world)[user.id];
    delete user.awaitsActivation;
    return c.json({ data: {} });
  });
