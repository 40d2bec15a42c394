import { accountID } from './accounts/demo/people';
import { issueUserTokens } from './accounts/tokens';
import { createApp } from './createApp';
import { World } from './world/World';

type Options = { method?: string; body?: unknown; as?: string; headers?: Record<string, string> };

/** This is a Wednesday. */
const NOON = new Date(2030, 4, 15, 12);

/** Creates an in-process server for one test. `as` is the e-mail address of a demo account. */
export const testClient = () => {
  const world = new World();
  world.reset(NOON);
  const app = createApp(world);

  const call = async (path: string, { method = 'GET', body, as, headers = {} }: Options = {}) => {
    const token = as && issueUserTokens(world, accountID(as)).access_token;
    return app.request(`http://city.test/${path}`, {
      method,
      body: body === undefined || body instanceof FormData ? body : JSON.stringify(body),
      headers: {
        ...(body instanceof FormData ? {} : { 'Content-Type': 'application/json' }),
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
        ...headers,
      },
    });
  };
  /** Resolves to the status and the parsed body. */
  const fetchJSON = async (path: string, options?: Options) => {
    const response = await call(path, options);
    const text = await response.text();
    return { status: response.status, body: text ? JSON.parse(text) : undefined };
  };
  return { world, call, fetchJSON };
};
