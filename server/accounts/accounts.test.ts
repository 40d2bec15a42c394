import { DEMO_PASSWORD, demoAccounts } from '../demo/accounts';
import { testClient } from '../testClient';
import { expireAccessTokens } from './tokens';

/**
 * Without a token no Authorization header is sent, as in a first sign-in.
 */
const post = (body: unknown, token?: string) => ({
  method: 'POST',
  body,
  headers: token ? { Authorization: `Bearer ${token}` } : undefined,
});

test('signs in, and refreshes an expired token', async () => {
  const { fetchJSON, world } = testClient();
  const email = demoAccounts.main;
  expect(await fetchJSON('api/oauth/login', post({ email, password: 'wrong' }))).toMatchObject({
    status: 401,
  });

  const { body } = await fetchJSON('api/oauth/login', post({ email, password: DEMO_PASSWORD }));
  const user = (token: string) =>
    fetchJSON('api/account/user', { headers: { Authorization: `Bearer ${token}` } });
  expect((await user(body.data.access_token)).body.data).toMatchObject({
    email,
    role: { group: { slug: 'individuals' } },
  });

  // Reaches into the world directly, so the test needn't wait for the token to age.
  expireAccessTokens(world);
  // Code 4010 marks a token that no longer works, which the refresh below then replaces.
  expect((await user(body.data.access_token)).body.code).toBe(4010);

  // Sends the expired access token along with the refresh token, which must not get the request
  // refused.
  const refreshed = await fetchJSON(
    'api/oauth/token/refresh',
    post({ refresh_token: body.data.refresh_token }, body.data.access_token),
  );
  expect((await user(refreshed.body.data.access_token)).status).toBe(200);

  const refused = await fetchJSON('api/oauth/token/refresh', post({ refresh_token: 'unknown' }));
  expect(refused.status).toBe(401);
  // A refused refresh has no code, which sets it apart from the 4010 of an expired access token.
  expect(refused.body.code).toBeUndefined();
});

test('stores the fields of a new account until it is deleted', async () => {
  const { fetchJSON } = testClient();
  const person = {
    first_name: 'Ana',
    last_name: 'Bo',
    username: 'ana',
    email: 'ana@mail.test',
    password: 'long enough',
  };
  // The role slug "business_admin" ends up as the group "professionals", checked further down.
  const { body } = await fetchJSON('api/oauth/register', post({ ...person, role_slug: 'business_admin' }));
  const headers = { Authorization: `Bearer ${body.data.access_token}` };
  // Registering must leave the outbox empty.
  expect((await fetchJSON('stand-in/mails')).body.data).toEqual([]);
  // The capitals show that e-mail addresses are compared without regard to case. The username is
  // repeated as it was, so both fields are reported together.
  const again = await fetchJSON('api/oauth/register', post({ ...person, email: 'ANA@mail.test' }));
  expect(Object.keys(again.body.errors)).toEqual(['email', 'username']);

  // A multipart form carries text and files only, so this also covers the city id arriving as "1"
  // and the date as "DD-MM-YYYY".
  const form = new FormData();
  form.set('phone', '04 65 71 00 00');
  form.set('birth_date', '24-12-1990');
  form.set('city_id', '1');
  form.set('avatar', new File([Buffer.from('89504e470d0a1a0a', 'hex')], 'me.png', { type: 'image/png' }));
  expect((await fetchJSON('api/account/edit_profile', { method: 'POST', body: form, headers })).status).toBe(
    200,
  );
  const { data } = (await fetchJSON('api/account/user', { headers })).body;
  expect(data).toMatchObject({
    first_name: 'Ana',
    phone: '04 65 71 00 00',
    birth_date: '1990-12-24',
    city: { name: 'Lyon', country: { alpha_2: 'FR' } },
    role: { group: { slug: 'professionals' } },
  });
  expect(data.avatar).toMatch(/^http:\/\/city\.test\/images\/uploads\/.+\.png$/);

  // The same form is sent again with only the date changed, so the error can come from nothing
  // else. February has no 31st, and the day must be refused instead of moving to March.
  form.set('birth_date', '31-02-1990');
  const wrongDay = await fetchJSON('api/account/edit_profile', { method: 'POST', body: form, headers });
  expect(Object.keys(wrongDay.body.errors)).toEqual(['birth_date']);

  await fetchJSON('api/account/user', { method: 'DELETE', headers });
  // Deletion revokes the tokens at once, so the header that worked a moment ago now gets 4010.
  expect((await fetchJSON('api/account/user', { headers })).body.code).toBe(4010);
  expect((await fetchJSON('api/oauth/login', post(person))).status).toBe(401);
});

test('accepts a password reset link only once', async () => {
  const { fetchJSON } = testClient();
  const email = demoAccounts.friend;
  await fetchJSON('api/account/password/send_reset_email', post({ email, request_source: 'mobile' }));
  const [mail] = (await fetchJSON('stand-in/mails')).body.data;
  const link = new URL(mail.link);
  // The link carries the address in base64 under `em` and the reset token under `pt`.
  expect(Buffer.from(link.searchParams.get('em') ?? '', 'base64').toString()).toBe(email);

  const reset = {
    email,
    token: link.searchParams.get('pt'),
    password: 'brand new one',
    password_confirmation: 'brand new one',
  };
  // A real token has 48 characters of one byte each. This one also has 48 characters but takes 96
  // bytes, so comparing string lengths alone would let it through to `timingSafeEqual`, which
  // throws on buffers of unequal size.
  const wrong = await fetchJSON('api/account/password/reset', post({ ...reset, token: 'é'.repeat(48) }));
  expect(wrong).toMatchObject({ status: 400, body: { code: 4000 } });
  // The failed attempt above must not have used up the token.
  expect((await fetchJSON('api/account/password/reset', post(reset))).status).toBe(200);
  // Sends exactly the same request, which fails because the first success removed the stored
  // reset.
  expect((await fetchJSON('api/account/password/reset', post(reset))).status).toBe(400);
  expect((await fetchJSON('api/oauth/login', post({ email, password: 'brand new one' }))).status).toBe(200);
});

test('rejects an invalid value for a setting', async () => {
  const { fetchJSON } = testClient();
  const change = (body: unknown) =>
    fetchJSON('api/account/settings', { method: 'POST', body, as: demoAccounts.main });
  expect((await change({ content_privacy_visits: 'private' })).status).toBe(200);
  expect((await change({ content_privacy_visits: 'secret' })).status).toBe(422);
  // A boolean setting refuses text, even text that reads like an answer.
  expect((await change({ account_display_age: 'no' })).status).toBe(422);
  const { data } = (await fetchJSON('api/account/settings?filter=all', { as: demoAccounts.main })).body;
  // Both refused values have left the settings alone: the earlier "private" and the default true
  // are still there.
  expect(data).toMatchObject({ content_privacy_visits: 'private', account_display_age: true });
});

test('a social identity signs up once, signs in from then on, and is refused after its deletion', async () => {
  const { fetchJSON } = testClient();
  const identity = { social_provider: 'apple', social_token: 'odile' };
  const attempt = () => fetchJSON('api/oauth/social/attempt_login', post(identity));
  // Nobody has this identity yet, so the attempt finds no account and creates none.
  expect((await attempt()).status).toBe(404);

  const user = { name: { firstName: 'Odile', lastName: 'Brunet' } };
  await fetchJSON('api/oauth/social/signin', post({ ...identity, user, role_slug: 'business_admin' }));
  // The same attempt now returns tokens, because the sign-up in between stored the identity.
  const headers = { Authorization: `Bearer ${(await attempt()).body.data.access_token}` };
  expect((await fetchJSON('api/account/user', { headers })).body.data).toMatchObject({
    first_name: 'Odile',
    social_provider: 'apple',
    role: { group: { slug: 'professionals' } },
  });

  await fetchJSON('api/account/user', { method: 'DELETE', headers });
  // A deleted account keeps its identity, so the answer is a conflict instead of the 404 given to
  // a stranger.
  expect((await attempt()).body).toMatchObject({ status: 409, code: 4093 });
});

// The first case passes although it names a port, since only host names are compared. The last one
// has the right host but the wrong scheme, so it shows that the host check alone is not enough.
test.each([
  ['http://city.test:8081/oauth-redirect.html', 200],
  ['ulvara://oauth-redirect', 200],
  ['https://elsewhere.test/', 400],
  ['javascript://city.test/%0Aalert(1)', 400],
])('the stand-in for Facebook answers a redirect to %s with %d', async (target, status) => {
  const response = await testClient().call(
    `facebook/dialog/oauth?redirect_uri=${encodeURIComponent(target)}`,
  );
  expect(response.status).toBe(status);
});
