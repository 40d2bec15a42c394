import { ifIsNetworkRequestFailedError, transportFailure } from './transportFailure';

/** Wraps a response and its parsed body. The client rejects with it when the status is an error. */
// The body is untyped unless the caller names a type. Either way the caller's parser must validate it.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ApiResponse<Body = any> {
  constructor(
    readonly response: Response,
    /** This is undefined when the body is empty or not JSON. */
    readonly json?: Body,
  ) {}

  /** Rejects with a transport failure when the download breaks off. A body that isn't JSON is no failure. */
  static async fromFetchResponse(response: Response): Promise<ApiResponse> {
    const text = await response.text().catch((cause: unknown) => {
      throw transportFailure(cause);
    });
    try {
      return new ApiResponse(response, JSON.parse(text));
    } catch {
      return new ApiResponse(response);
    }
  }

  get status() {
    return this.response.status;
  }

  get statusText() {
    return this.response.statusText;
  }

  get headers() {
    return this.response.headers;
  }

  get isOk() {
    return (this.status >= 200 && this.status < 300) || this.status === 304;
  }
}

export const isForbidden = (failure: unknown) => failure instanceof ApiResponse && failure.status === 403;
export const isTooLarge = (failure: unknown) => failure instanceof ApiResponse && failure.status === 413;

/** A gateway responds with these statuses when it can't reach the server behind it. */
const isGatewayFailure = (failure: unknown) =>
  failure instanceof ApiResponse && [502, 503, 504].includes(failure.status);

/** Returns true when nobody knows whether the server has handled the request. */
export const isOutage = (failure: unknown) =>
  ifIsNetworkRequestFailedError(failure) || isGatewayFailure(failure);
