import { ApiResponse } from '../http/ApiResponse';
import { errorReportingClient } from './errorReportingClient';

/** `context` names the part of the app that the reported errors come from. */
export const createLogErrorInBugsnag =
  (context: string) =>
  (failure: unknown, type: string, extra: Record<string, unknown> = {}) => {
    const error = failure instanceof Error ? failure : new Error(type);
    errorReportingClient.notify(error, (report) => {
      report.context = context;
      const body = failure instanceof ApiResponse ? failure.json : undefined;
      const content = body ?? JSON.stringify(failure);
      report.addMetadata('data', { type, content, ...extra });
    });
  };
