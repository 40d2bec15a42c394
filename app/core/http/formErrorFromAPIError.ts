import { type ApiError, ApiErrorFormatter } from './ApiErrorFormatter';
import { ApiResponse } from './ApiResponse';
import { ifIsNetworkRequestFailedError } from './transportFailure';

/** This describes a failed request in the shape that a form displays. */
export type FormError = {
  /** The banner shows this. */
  message: { title: string; message: string };
  /** The keys are the form's field names. */
  errors: Record<string, string[]>;
};

export const localizedFieldNamesFromFieldsArray = (
  fields: { name: string; label: string }[],
): Record<string, string> => Object.fromEntries(fields.map(({ name, label }) => [name, label]));

/** The banner falls back to `message` when the server gives no reason. */
export const formErrorFromAPIError = (
  error: unknown,
  title: string,
  message: string,
  noConnectionText: string,
  localizedFieldNames: Record<string, string>,
  currentLocale: string | null,
): FormError => {
  if (ifIsNetworkRequestFailedError(error))
    return { message: { title, message: noConnectionText }, errors: {} };

  const apiError: ApiError = (error instanceof ApiResponse && error.json) || {};
  const formatter = new ApiErrorFormatter(apiError, localizedFieldNames, currentLocale);
  if (formatter.errors.length === 0) {
    return { message: { title, message: apiError.description || message }, errors: {} };
  }
  return { message: { title, message: formatter.errorsDescription }, errors: formatter.fieldErrors };
};
