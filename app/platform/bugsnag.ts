import type { Client } from '@bugsnag/js';

export type BugsnagConfig = { apiKey: string; appVersion: string; releaseStage: string };

/** Starts Bugsnag so that it collects uncaught errors, but neither request URLs nor console output. */
export type StartBugsnag = (config: BugsnagConfig) => Promise<Client>;

export declare const startBugsnag: StartBugsnag;
