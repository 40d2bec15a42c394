import type { Config } from '@bugsnag/js';

/** Request and console breadcrumbs are off, because URLs and log lines may contain private data. */
export const bugsnagOptions = {
  autoTrackSessions: false,
  enabledBreadcrumbTypes: ['error', 'manual'],
  redactedKeys: [/token/i, /password/i, /secret/i, /authentication/i, /authorization/i],
} satisfies Partial<Config>;
