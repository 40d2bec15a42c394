import type { Config } from '@bugsnag/js';

/** Addresses of requests and lines of the console may hold what is nobody's business. */
export const bugsnagOptions = {
  autoTrackSessions: false,
  enabledBreadcrumbTypes: ['error', 'manual'],
  redactedKeys: [/token/i, /password/i, /secret/i, /authentication/i, /authorization/i],
} satisfies Partial<Config>;
