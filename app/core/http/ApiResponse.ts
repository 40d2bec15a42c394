/** Wraps a response and its parsed body. The client rejects with it when the status is an error. */
// The body is untyped unless the caller names a type. Either way the caller's parser must validate it.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ApiResponse<Body = any> {
  constructor(
    readonly response: Response,
    /** This is undefined when the body is empty or not JSON. */
    readonly json?: Body,
  ) {}

  /** Never rejects: only the status decides whether a response is a success. */
  static async fromFetchResponse(response: Response): Promise<ApiResponse> {
    try {
      return new ApiResponse(response, await response.json());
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
