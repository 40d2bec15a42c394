const failedWithStatus = (failure: unknown, ...statuses: number[]): boolean =>
  typeof failure === 'object' &&
  failure !== null &&
  'status' in failure &&
  statuses.some((status) => status === failure.status);

/** Not for a failure without an answer: without a server nobody can say that something is gone. */
export const isRequestNotFound = (failure: unknown): boolean => failedWithStatus(failure, 404);

/** The server refuses changes to a post that is gone as invalid, not only as missing. */
export const isPostNotFoundError = (failure: unknown): boolean => failedWithStatus(failure, 404, 422);

type ReportFailure = { json?: { errors?: { reportable_id?: unknown } } };

const REPORTABLE_GONE = '4222';

/** What was reported is gone. Any other refusal of a report says nothing about the thing itself. */
export const isReportableNotFound = (failure: unknown): boolean => {
  if (!failedWithStatus(failure, 422)) return isRequestNotFound(failure);
  const reasons = (failure as ReportFailure).json?.errors?.reportable_id;
  return [reasons]
    .flat()
    .some((reason) => String((reason as { code?: unknown } | null)?.code) === REPORTABLE_GONE);
};
