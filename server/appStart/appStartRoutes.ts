/*
 * Answers the app's launch requests: it trades the client credentials for an app token and then
 * serves the minimum version and the translations. Access differs by route. The configurations and
 * the minimum version need no token, the translations need an app or access token, and the
 * heartbeat needs a signed-in user.
 */
import { issueAppToken } from '../accounts/tokens';
import { requireApp, signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import { jsonWithETag } from '../http/jsonWithETag';
import { readBody, textField } from '../http/readBody';
import { noteOpenChat } from '../pairvo/chats';
import { clientApp } from './clientApp';

/** The app calls these routes at launch, before anybody has signed in. */
export const appStartRoutes = router()
  // The app then falls back to its bundled splash image.
  .get('/system/app-configurations', (c) => c.json({ data: [] }))
  .post('/system/clients/oauth', async (c) => {
    const body = await readBody(c);
    const isKnown =
      textField(body, 'oauth_client_id') === clientApp.id &&
      textField(body, 'oauth_client_secret') === clientApp.secret;
    if (!isKnown) throw new HttpError(401, { description: 'This app is not known here.' });
    return c.json({ data: issueAppToken(c.var.world) });
  })
  .get('/system/client_apps/:id/min_version', (c) => {
    if (c.req.param('id') !== clientApp.id) throw notFound();
    return c.json({ data: { ios_minimum_version: '1.0.0', android_minimum_version: '1.0.0' } });
  })
  .get('/system/client_apps/:id/translation', (c) => {
    requireApp(c);
    return jsonWithETag(c, { data: [{ fields: [] }] });
  })
  .get('/account/heartbeat', (c) => {
    // The heartbeat also reports which chat is open. Without a chat_id the number is NaN, because
    // Number(undefined) gives that.
    noteOpenChat(c.var.world, signedInUser(c).id, Number(c.req.query('chat_id')));
    return c.body(null, 204);
  });
