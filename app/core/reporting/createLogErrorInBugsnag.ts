import { errorReportingClient } from './errorReportingClient';

const bodyOf = (failure: unknown) =>
  typeof failure === 'object' && failure !== null && 'json' in failure ? failure.json : undefined;

/** `context` says where in the app the reported errors come from. */
export const createLogErrorInBugsnag =
  (context: string) =>
  (failure: unknown, type: string, extra: Record<string, unknown> = {}) => {
    const error = failure instanceof Error ? failure : new Error(type);
    errorReportingClient.notify(error, (report) => {
      report.context = context;
      const content = bodyOf(failure) ?? JSON.stringify(failure);
      report.addMetadata('data', { type, content, ...extra });
    });
  };
