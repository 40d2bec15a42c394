/*
 * Signs people in by password, registers new ones and renews expired tokens. All three routes end
 * in `issueUserTokens`, so the app gets the same kind of answer whichever way it came in.
 * Passwords are compared and hashed asynchronously, so other requests can run in between.
 */
import { router } from '../http/Context';
import { HttpError } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { checkAccountFields } from './accountFields';
import { findAccount, findAccountByEmail } from './accounts';
import { createAccount } from './createAccount';
import { hashPassword, passwordMatches } from './passwords';
import { findToken, issueUserTokens } from './tokens';

/** These routes ignore the Authorization header, because a refresh request still carries the expired token. */
export const signInRoutes = router()
  .post('/oauth/login', async (c) => {
    const body = await readBody(c);
    const account = findAccountByEmail(c.var.world, textField(body, 'email'));
    const password = typeof body.password === 'string' ? body.password : '';
    // Accounts without a password are turned away before any hashing. They get the same message as
    // a wrong password or an unknown address.
    if (!account?.password || !(await passwordMatches(password, account.password))) {
      const description = translate(c, 'E-mail ou mot de passe incorrect.', 'Wrong e-mail or password.');
      throw new HttpError(401, { description });
    }
    return c.json({ data: issueUserTokens(c.var.world, account.id) });
  })
  .post('/oauth/register', async (c) => {
    const { world } = c.var;
    const body = await readBody(c);
    const password = typeof body.password === 'string' ? body.password : '';
    // Hashed before the fields are checked, so even a refused registration pays for one hash. From
    // the check to `createAccount` nothing may be awaited.
    const hash = await hashPassword(password);
    // The check follows the `await`, so that two concurrent requests can't take the same name.
    checkAccountFields(c, body);

    // No activation code is mailed, because this edition never asks for one.
    const account = createAccount(world, body.role_slug, {
      first_name: textField(body, 'first_name'),
      last_name: textField(body, 'last_name'),
      username: textField(body, 'username') || null,
      email: textField(body, 'email'),
      phone: textField(body, 'phone') || null,
      commercial_campaigns_subscribtion: body.commercial_campaigns_subscribtion === true,
      password: hash,
      awaitsActivation: true,
    });
    return c.json({ data: issueUserTokens(world, account.id) }, 201);
  })
  .post('/oauth/token/refresh', async (c) => {
    const { world } = c.var;
    const token = findToken(world, textField(await readBody(c), 'refresh_token'));
    // An access token is refused here even while it is still valid, because only the refresh kind
    // counts. `findAccount` skips deleted accounts, so their tokens can't be renewed either.
    const account = token?.kind === 'refresh' && !token.isExpired && findAccount(world, token.userID);
    if (!account) throw new HttpError(401, { description: 'This refresh token is not valid.' });
    return c.json({ data: issueUserTokens(world, account.id) });
  });
