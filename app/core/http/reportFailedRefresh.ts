/*
 * Sends a failed token refresh to the error reporting, and adds the retry count and the response
 * body only if the server has answered.
 */
import { errorReportingClient } from '../reporting/errorReportingClient';
import { ApiResponse } from './ApiResponse';

/** The report must never contain the tokens. */
export const reportFailedRefresh = (failure: unknown, retryCount: number) => {
  // Other values are replaced, since `notify` gets an `Error` here.
  const error = failure instanceof Error ? failure : new Error("Can't refresh token");
  errorReportingClient.notify(error, (report) => {
    report.context = 'Refresh Token Error';
    if (failure instanceof ApiResponse) {
      report.addMetadata('data', { refresing_retry_count: retryCount, response: failure.json });
    }
  });
};
