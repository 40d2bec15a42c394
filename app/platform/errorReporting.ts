import type { Client } from '@bugsnag/js';

import { type BugsnagConfig, startBugsnag } from './bugsnag';
import { lazily } from './lazily';

export type ErrorReport = {
  context?: string;
  addMetadata(section: string, values: Record<string, unknown>): void;
};

let getClient: (() => Promise<Client>) | undefined;

const withClient = (call: (client: Client) => void) => {
  getClient?.()
    .then(call)
    // There is nobody left to tell that an error could not be told.
    .catch(() => undefined);
};

/** Loads nothing and sends nothing without a key. Calls made while it loads are kept. */
export const errorReporting = {
  /** From here on uncaught errors are reported too. */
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
