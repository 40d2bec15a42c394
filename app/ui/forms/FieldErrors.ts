/** Each field name maps to its translated error messages, the most important first. */
export type FieldErrors = Record<string, string[]>;

export const addErrorToErrorsList = (field: string, message: string, errors: FieldErrors) => {
  (errors[field] ??= []).push(message);
};
