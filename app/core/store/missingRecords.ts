export const failedWithStatus = (failure: unknown, ...statuses: number[]): boolean =>
  typeof failure === 'object' &&
  failure !== null &&
  'status' in failure &&
  statuses.some((status) => status === failure.status);

/** A transport failure doesn't count, because only the server can say that a record is gone. */
export const isRequestNotFound = (failure: unknown): boolean => failedWithStatus(failure, 404);

/** A search that finds nothing succeeds, although it says the same as a 404. */
export const notFoundError = (message: string) => Object.assign(new Error(message), { status: 404 });

/** The server may reject a change to a deleted post with a 422 instead of a 404. */
export const isPostNotFoundError = (failure: unknown): boolean => failedWithStatus(failure, 404, 422);

type ReportFailure = { json?: { errors?: { reportable_id?: unknown } } };

const REPORTABLE_GONE = '4222';

/** Returns true when the reported post, comment or user is gone. Other validation errors don't imply that. */
export const isReportableNotFound = (failure: unknown): boolean => {
  if (!failedWithStatus(failure, 422)) return isRequestNotFound(failure);
  const reasons = (failure as ReportFailure).json?.errors?.reportable_id;
  return [reasons]
    .flat()
    .some((reason) => String((reason as { code?: unknown } | null)?.code) === REPORTABLE_GONE);
};
