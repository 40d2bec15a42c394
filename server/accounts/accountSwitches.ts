/*
 * Lets a test expire all access tokens or read the outbox through plain HTTP requests.
 */
import { router } from '../http/Context';
import { mails } from './mails';
import { expireAccessTokens } from './tokens';

export const accountSwitches = router()
  .post('/expire-tokens', (c) => {
    expireAccessTokens(c.var.world);
    return c.json({ data: {} });
  })
  .get('/mails', (c) => c.json({ data: mails(c.var.world) }));
