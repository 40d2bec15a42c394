import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** The app shows each message under the form field of that name. */
export type FieldErrors = Record<string, string | string[] | { description: string; code?: string }[]>;

type Details = { code?: number; description?: string; message?: string; errors?: FieldErrors };

/** A handler can throw it anywhere. The error handler turns it into the API's error response. */
export class HttpError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly details: Details = {},
  ) {
    super(details.message ?? details.description ?? `Refused with ${status}`);
  }

  /** The app checks the status in the body as well as the HTTP status. */
  get body() {
    return { status: this.status, ...this.details };
  }
}

/** Without a description, the app says in its own words and language what has failed. */
export const notFound = (description?: string) => new HttpError(404, { description, message: description });

export const invalidFields = (errors: FieldErrors) => new HttpError(422, { errors });
