import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Texts that show under the form field of that name. */
export type FieldErrors = Record<string, string | string[] | { description: string; code?: string }[]>;

type Details = { code?: number; description?: string; message?: string; errors?: FieldErrors };

/** Thrown anywhere in a request, answered in the form that the app reads. */
export class HttpError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly details: Details = {},
  ) {
    super(details.message ?? details.description ?? `Refused with ${status}`);
  }

  /** The app tests the status in the body as often as that of the answer. */
  get body() {
    return { status: this.status, ...this.details };
  }
}

export const notFound = (description = 'Not found.') =>
  new HttpError(404, { description, message: description });

export const invalidFields = (errors: FieldErrors) => new HttpError(422, { errors });
