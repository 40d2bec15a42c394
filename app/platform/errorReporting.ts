import type { Client } from '@bugsnag/js';

import { type BugsnagConfig, startBugsnag } from './bugsnag';
import { lazily } from './lazily';

type ErrorReport = {
  context?: string;
  addMetadata(section: string, values: Record<string, unknown>): void;
};

let getClient: (() => Promise<Client>) | undefined;

const withClient = (call: (client: Client) => void) => {
  getClient?.()
    .then(call)
    // A failure to report an error can't be reported anywhere.
    .catch(() => undefined);
};

/** Without an API key nothing is loaded or sent. Calls made while the SDK loads are buffered. */
export const errorReporting = {
  /** Uncaught errors are reported too after this call. */
  start(config: BugsnagConfig) {
    if (!config.apiKey) return;
    getClient ??= lazily(() => startBugsnag(config));
    withClient(() => undefined);
  },
  notify: (error: Error, fill?: (report: ErrorReport) => void) =>
    withClient((client) => client.notify(error, fill)),
  leaveBreadcrumb: (name: string, details?: Record<string, unknown>) =>
    withClient((client) => client.leaveBreadcrumb(name, details)),
  setUser: (id: string, name: string, email: string) =>
    withClient((client) => client.setUser(id, email, name)),
  clearUser: () => withClient((client) => client.setUser()),
};
