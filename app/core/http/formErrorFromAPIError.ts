import { type ApiError, ApiErrorFormatter } from './ApiErrorFormatter';
import { ApiResponse } from './ApiResponse';
import { ifIsNetworkRequestFailedError } from './transportFailure';

/** A failed request as a form shows it. */
export type FormError = {
  /** For the banner. */
  message: { title: string; message: string };
  /** For the fields, by their names in the form. */
  errors: Record<string, string[]>;
};

export const localizedFieldNamesFromFieldsArray = (
  fields: { name: string; label: string }[],
): Record<string, string> => Object.fromEntries(fields.map(({ name, label }) => [name, label]));

/** `message` is what the banner says when the server gives no better reason. */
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
