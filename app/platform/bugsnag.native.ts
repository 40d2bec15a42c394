/*
 * Imports the SDK only when called, and starts it with the shared options, over which `config`
 * takes precedence.
 */
import type { StartBugsnag } from './bugsnag';
import { bugsnagOptions } from './bugsnagOptions';

export const startBugsnag: StartBugsnag = async (config) => {
  const { default: Bugsnag } = await import('@bugsnag/expo');
  return Bugsnag.start({ ...bugsnagOptions, ...config });
};
