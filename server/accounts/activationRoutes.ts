/*
 * Mails a signed-in person a code and activates the account once that code comes back. The pending
 * code lives in a transient slice under the account's id.
 */
import { randomInt } from 'node:crypto';

import { router } from '../http/Context';
import { invalidFields } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { transientSlice } from '../world/World';
import { sendMail } from './mails';
import { signedInUser } from './viewer';

const codes = transientSlice<Record<string, string>>('activationCodes', () => ({}));

export const activationRoutes = router()
  .get('/account/send_activation_email', (c) => {
    const user = signedInUser(c);
    // A new code replaces the account's last one.
    const code = String(randomInt(10_000, 100_000));
    // The upper bound of `randomInt` is exclusive, so codes run from 10000 to 99999, five digits
    // without padding.
    codes(c.var.world)[user.id] = code;
    const subject = translate(c, "Votre code d'activation", 'Your activation code');
    sendMail(c.var.world, { to: user.email, subject, code });
    return c.json({ data: {} });
  })
  .post('/account/activate', async (c) => {
    const user = signedInUser(c);
    // With no code pending the stored value is undefined, which equals no text, so even an empty
    // field is refused.
    if (textField(await readBody(c), 'activation_code') !== codes(c.var.world)[user.id])
      throw invalidFields({
        activation_code: [translate(c, 'Ce code est incorrect.', 'This code is wrong.')],
      });
    delete codes(c.var.world)[user.id];
    delete user.awaitsActivation;
    return c.json({ data: {} });
  });
