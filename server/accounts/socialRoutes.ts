import { createHash } from 'node:crypto';

import { demoAccounts } from '../demo/accounts';
import { router } from '../http/Context';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { type Body, readBody, textField } from '../http/readBody';
import type { World } from '../world/World';
import type { Account } from './Account';
import { accounts, findAccountByEmail } from './accounts';
import { createAccount } from './createAccount';
import { issueUserTokens } from './tokens';

/**
 * No provider is asked: the text of a token is the identity. "known" and "deleted" belong to demo accounts, these
 * collide with one, and any other token is a new person.
 */
const collisions = new Map([
  ['email-taken', demoAccounts.main],
  ['other-provider', 'lucas.chavanne@ulvara.example'],
]);

type Identity = { social: NonNullable<Account['social']>; email: string };

const identityOf = (body: Body): Identity => {
  const provider = body.social_provider;
  const token = textField(body, 'social_token');
  if ((provider !== 'facebook' && provider !== 'apple') || !token)
    throw invalidFields({ social_token: ['A token of Facebook or Apple is needed.'] });
  const digest = createHash('sha256').update(token).digest('hex');
  const email = collisions.get(token) ?? `louise.${digest.slice(0, 6)}@ulvara.example`;
  return { social: { provider, id: ['known', 'deleted'].includes(token) ? token : digest }, email };
};

/** Returns undefined for a new person, and throws when the identity can neither sign in nor sign up. */
const accountOf = (world: World, { social, email }: Identity) => {
  const account = Object.values(accounts(world)).find(
    (other) => other.social?.provider === social.provider && other.social.id === social.id,
  );
  if (account?.deleted_at) throw new HttpError(409, { code: 4093 });
  if (account) return account;

  const owner = findAccountByEmail(world, email);
  if (owner?.social) throw new HttpError(409, { code: 4092, errors: { provider: owner.social.provider } });
  if (owner) throw new HttpError(409, { code: 4091, errors: { user_email: owner.email } });
  return undefined;
};

export const socialRoutes = router()
  .post('/oauth/social/attempt_login', async (c) => {
    const account = accountOf(c.var.world, identityOf(await readBody(c)));
    if (!account) throw notFound('No account belongs to this identity.');
    return c.json({ data: issueUserTokens(c.var.world, account.id) });
  })
  .post('/oauth/social/signin', async (c) => {
    const { world } = c.var;
    const body = await readBody(c);
    const identity = identityOf(body);
    const name = (body.user as { name?: Body } | undefined)?.name ?? {};
    // A repeated request signs in to the account that the first one created.
    const account =
      accountOf(world, identity) ??
      createAccount(world, body.role_slug, {
        ...identity,
        first_name: textField(name, 'firstName') || 'Louise',
        last_name: textField(name, 'lastName') || 'Charmet',
      });
    return c.json({ data: issueUserTokens(world, account.id) }, 201);
  });
