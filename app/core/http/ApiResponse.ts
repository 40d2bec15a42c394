/** An answer of the server, good or bad. Bad ones are what the client's promises are rejected with. */
// The server's word is taken for the shape, unless the caller names one: its parser has to check it.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ApiResponse<Body = any> {
  constructor(
    readonly response: Response,
    /** Absent when the body is empty or not JSON. */
    readonly json?: Body,
  ) {}

  /** Never fails: whether an answer is good depends on its status alone. */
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
