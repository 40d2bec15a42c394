import { implicitFlow } from './implicitFlow';

test.each([
  ['the token of its own request', 'app://back#access_token=abc&state=ours', 'abc'],
  ['no token of another request', 'app://back#access_token=abc&state=theirs', null],
  ['no token after a refusal', 'app://back?error=access_denied&state=ours', null],
  ['no token from a closed dialog', null, null],
])('takes %s', async (_, redirect, token) => {
  const requestToken = implicitFlow({
    redirectURL: 'app://back',
    createState: () => 'ours',
    open: async () => redirect,
  });
  expect(await requestToken('https://provider.test/dialog', {})).toBe(token);
});
