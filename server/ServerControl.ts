import { DEMO_PASSWORD } from './demo/accounts';

/** What happens to the next requests whose URL contains `path`, including those that are already on their way. */
type Fault = {
  path: string;
  method?: string;
  status?: number;
  body?: string;
  /** In milliseconds. */
  delay?: number;
  /** Closes the connection without a response. */
  drop?: boolean;
  times?: number;
};

type ApiOptions = { method?: string; body?: object; as?: string };

/** Lets a test of the app control a running server and act as other people on it. */
export class ServerControl {
  constructor(readonly url: string) {}

  /** Resolves to the `data` of the response. A request with a body is a POST unless `method` says otherwise. */
  private async request(path: string, body?: object, token?: string, method = body ? 'POST' : 'GET') {
    const response = await fetch(`${this.url}/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) },
      body: body && JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} /${path} failed with ${response.status}: ${text}`);
    return text ? JSON.parse(text).data : undefined;
  }

  /** Calls any test switch. A feature wraps its own switches in its own test file, so this class stays small. */
  callSwitch = (path: string, body: object = {}) => this.request(`stand-in/${path}`, body);

  /** Calls the API as the demo account with the e-mail address `as`, or as a guest. */
  async callApi(path: string, { method, body, as }: ApiOptions = {}) {
    const token = as && (await this.getToken(as)).access_token;
    return this.request(`api/${path}`, body, token, method);
  }

  /** Restores the demo data, with all its dates relative to `now`. */
  reset = (now?: Date) => this.callSwitch('reset', { now });

  /** Moves the server's clock, which keeps running from there. The demo data keep their dates. */
  setClock = (now: Date) => this.callSwitch('clock', { now });

  fail = (fault: Fault) => this.callSwitch('faults', fault);

  expireTokens = () => this.callSwitch('expire-tokens');

  getToken = (email: string, password = DEMO_PASSWORD) =>
    this.request('api/oauth/login', { email, password });

  /** Resolves to the record that the app stores as its current user after a sign-in. */
  async getSignedInUser(email: string) {
    const authentication = await this.getToken(email);
    const user = await this.request('api/account/user', undefined, authentication.access_token);
    return { ...user, group_slug: user.role.group.slug, authentication };
  }

  /** A mail has either a link or a code. */
  lastMail = async (): Promise<{ link: string; code: string }> =>
    (await this.request('stand-in/mails')).at(-1);

  /** Resolves to the path and query of the link in the password reset mail. */
  async requestResetLink(email: string) {
    await this.callApi('account/password/send_reset_email', { body: { email, request_source: 'mobile' } });
    const { pathname, search } = new URL((await this.lastMail()).link);
    return pathname + search;
  }
}
