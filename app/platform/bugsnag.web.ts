/*
 * Loads Bugsnag on demand and starts it with the shared options. Errors thrown during the download
 * are buffered, then reported through the new client as if it had caught them itself.
 */
import type { Event } from '@bugsnag/js';

import type { StartBugsnag } from './bugsnag';
import { bugsnagOptions } from './bugsnagOptions';

/** A URL's query may contain credentials, as a password reset link does. */
const stripQuery = (event: Event) => {
  // `/reset?code=1#top` becomes `/reset`: everything from the first `?` or `#` goes.
  event.request.url = event.request.url?.replace(/[?#].*/, '');
};

/** Buffers uncaught errors while the SDK is still loading. */
const watchErrors = () => {
  const errors: Error[] = [];
  const keep = (error: unknown) => {
    // Rejections and throws of other values, such as strings, aren't kept.
    if (error instanceof Error) errors.push(error);
  };
  const onError = (event: ErrorEvent) => keep(event.error);
  const onRejection = (event: PromiseRejectionEvent) => keep(event.reason);
  window.addEventListener('error', onError);
  window.addEventListener('unhandledrejection', onRejection);
  return () => {
    window.removeEventListener('error', onError);
    window.removeEventListener('unhandledrejection', onRejection);
    return errors;
  };
};

export const startBugsnag: StartBugsnag = async (config) => {
  const stopWatching = watchErrors();
  try {
    const { default: Bugsnag } = await import('@bugsnag/js');
    const client = Bugsnag.start({
      ...bugsnagOptions,
      ...config,
      collectUserIp: false,
      onError: stripQuery,
    });
    // Nothing is awaited between the start and this call, so no error can slip in between the
    // SDK's handlers and these.
    for (const error of stopWatching()) {
      client.notify(error, (event) => {
        // `notify` would otherwise report the error as a handled one.
        event.unhandled = true;
        event.severity = 'error';
      });
    }
    return client;
  } finally {
    // Removes the listeners when the import or the start fails. After a success they are already
    // gone, and removing them again has no effect.
    stopWatching();
  }
};
