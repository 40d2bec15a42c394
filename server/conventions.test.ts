/*
 * Tests the rules that hold across the whole API rather than for one feature: cross-origin
 * headers, ETags, writes that are sent twice, the shape of errors, lenient paths and the limits on
 * the test switches. The requests go to ordinary routes, which serve only as examples. What counts
 * is mostly the status, the headers and whether a repeated write took effect again.
 */
import { accountID } from './accounts/demo/people';
import { DEMO_PASSWORD, demoAccounts } from './demo/accounts';
import { testClient } from './testClient';

const categories = 'api/core/data/categories';

test('allows any origin to read responses and their ETag', async () => {
  const { call } = testClient();
  // Errors and the preflight request are included because a browser hides a response without these
  // headers from the page, which could then not read even the status.
  const responses = await Promise.all([
    call(categories),
    call('api/nowhere'),
    call('api/account/user'),
    call('images/nowhere/1.png'),
    call(categories, { method: 'OPTIONS' }),
  ]);
  expect(responses.map(({ status }) => status)).toEqual([200, 404, 401, 404, 204]);
  for (const { headers } of responses) {
    expect(headers.get('Access-Control-Allow-Origin')).toBe('*');
    expect(headers.get('Access-Control-Expose-Headers')).toBe('ETag');
  }
  expect(responses[4]?.headers.get('Access-Control-Allow-Headers')).toMatch(/If-None-Match.*Idempotency-Key/);
  expect(responses[0]?.headers.get('Cache-Control')).toBe('no-store');
});

test('responds with 304 to a matching ETag, quoted or not', async () => {
  const { call } = testClient();
  const tag = (await call(categories)).headers.get('ETag') ?? '';
  expect(tag).toMatch(/^".+"$/);

  // The bare form and the weak W/ form must match as well as the tag exactly as it was sent.
  for (const sent of [tag, tag.replaceAll('"', ''), `W/${tag}`]) {
    const again = await call(categories, { headers: { 'If-None-Match': sent } });
    expect([again.status, await again.text()]).toEqual([304, '']);
  }
  expect((await call(categories, { headers: { 'If-None-Match': 'older' } })).status).toBe(200);
});

test('handles a write once for each caller and key, but repeats one that it refused', async () => {
  const { main, friend } = demoAccounts;
  const { fetchJSON } = testClient();
  // It returns the id of the new message, or the status if the write was refused, so one value
  // shows what happened.
  const write = async (key: string, from = main, to = friend, message = 'Oui') => {
    // The app gives what it creates a slug with a new random ending for each attempt.
    const body = { receiver_user_id: accountID(to), message, slug: `"${Math.random()}` };
    const headers = { 'Idempotency-Key': key };
    const response = await fetchJSON('api/pairvo/messages', { method: 'POST', as: from, body, headers });
    return response.body.data?.id ?? response.status;
  };
  // Both requests start before either has finished, so the second must get the first one's result
  // and not create a message of its own.
  const [first, repeated] = await Promise.all([write('a'), write('a')]);
  expect([repeated, await write('a')]).toEqual([first, first]);
  // Ids are consecutive, so first + 1 proves that the three writes with key "a" created a single
  // message. The friend's "a" creates another, because a key counts per caller.
  expect([await write('b'), await write('a', friend, main)]).toEqual([first + 1, first + 2]);
  // The empty message is refused with 422, and that refusal must not be kept for the key: the
  // corrected message goes through with it.
  expect([await write('c', main, friend, ''), await write('c')]).toEqual([422, first + 3]);

  // All these requests share the key "d", so only their path, body or caller can tell them apart.
  const send = async (path: string, body: object, as?: string) =>
    (await fetchJSON(path, { method: 'POST', as, body, headers: { 'Idempotency-Key': 'd' } })).status;
  for (const name of ['json', 'form']) {
    // The second sign-up differs only in its password. It must not be given the first one's 201,
    // but reach the registration, which refuses the name and address as taken. JSON and form
    // bodies must behave alike.
    const signUp = (password: string) => {
      const person = {
        first_name: name,
        last_name: name,
        username: name,
        email: `${name}@mail.test`,
        password,
      };
      const form = new FormData();
      for (const [field, value] of Object.entries(person)) form.append(field, value);
      return send('api/oauth/register', name === 'form' ? form : person);
    };
    expect([await signUp('long enough'), await signUp('a long guess')]).toEqual([201, 422]);
  }

  // The same sign-in is sent again after the password has changed. The 401 shows that it was
  // checked anew and not answered with the earlier success.
  const signIn = () => send('api/oauth/login', { email: main, password: DEMO_PASSWORD });
  expect(await signIn()).toBe(200);
  const passwords = { old_password: DEMO_PASSWORD, new_password: 'long enough' };
  expect(await send('api/account/password/change', passwords, main)).toBe(200);
  expect(await signIn()).toBe(401);
});

const longForm = new FormData();
// This is far below the 50 MB allowed for a body, so the 413 it gets comes from a separate limit
// on the length of texts.
longForm.append('email', 'a'.repeat(100_001));

test.each([
  ['an unknown path', 'api/nowhere', {}, { status: 404 }],
  ['no token', 'api/account/user', {}, { status: 401, code: 4010 }],
  ['a body that is no JSON', 'api/oauth/login', { method: 'POST', body: 'text' }, { status: 400 }],
  [
    'a broken form',
    'api/oauth/login',
    { method: 'POST', body: 'text', headers: { 'Content-Type': 'multipart/form-data' } },
    { status: 400 },
  ],
  [
    'a body without end',
    'api/oauth/login',
    { method: 'POST', body: 'text', headers: { 'Content-Length': '900000000' } },
    { status: 413 },
  ],
  [
    'texts that are too long',
    'api/oauth/login',
    { method: 'POST', body: longForm },
    { status: 413, message: 'This is too large to send.' },
  ],
  [
    'a form with faults',
    'api/oauth/register',
    {
      method: 'POST',
      body: { email: 'nobody', first_name: 'Ana', last_name: 'Bo', password: 'long enough' },
    },
    { status: 422, errors: { email: ['This is not an e-mail address.'] } },
  ],
])('rejects %s with the status in the body', async (_, path, options, expected) => {
  const { status, body } = await testClient().fetchJSON(path, options);
  expect(status).toBe(expected.status);
  // The expected status is looked for in the body too, so every error must repeat it there. Fields
  // that a row leaves out are not compared.
  expect(body).toMatchObject(expected);
});

test('accepts a trailing slash and an empty JSON body', async () => {
  const { fetchJSON } = testClient();
  // The message is the route's own, which shows that the path with a slash reached it and that the
  // absent body was accepted. The newcomer must not be checked in.
  const path = 'api/core/data/check_ins/check_out/';
  expect(await fetchJSON(path, { method: 'POST', as: demoAccounts.newcomer })).toEqual({
    status: 404,
    body: { status: 404, code: 404, message: 'The user has not checked-in' },
  });
});

// The host must be local, and merely beginning with "localhost" is not enough. A foreign or "null"
// origin is refused even with a local host, which keeps web pages from elsewhere off the switches.
test.each<[Record<string, string>, number]>([
  [{ Host: 'localhost:4000' }, 200],
  [{ Host: 'localhost:4000', Origin: 'https://elsewhere.example' }, 403],
  [{ Host: 'localhost:4000', Origin: 'null' }, 403],
  [{ Host: 'localhost.elsewhere.example:4000' }, 403],
])('responds to a test switch called with %j with %i', async (headers, status) => {
  expect((await testClient().call('stand-in/mails', { headers })).status).toBe(status);
});
