import type { Client } from '@bugsnag/js';

export type BugsnagConfig = { apiKey: string; appVersion: string; releaseStage: string };

/** The service with what it may collect by itself: uncaught errors, and neither addresses nor logs. */
export type StartBugsnag = (config: BugsnagConfig) => Promise<Client>;

export declare const startBugsnag: StartBugsnag;
