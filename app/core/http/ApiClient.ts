import { isIOS } from '../edition/layoutConstants';
import { ApiHeaders, type HeaderValues } from './ApiHeaders';
import { ApiResponse } from './ApiResponse';
import { transportFailure, withResponseTimeout } from './transportFailure';

export type HttpMethod = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

export type SendFunction = (url: string, options: RequestInit) => Promise<Response>;

/**
 * Calls the REST API. Its promises reject with an error response or with a transport failure. Only reads time out by
 * themselves, because an upload may take long.
 */
export class ApiClient {
  readonly headers = new ApiHeaders();

  /** The default wraps the global `fetch`, because browsers throw when it is called as another object's method. */
  constructor(protected readonly fetch: SendFunction = (url, options) => globalThis.fetch(url, options)) {}

  get authorization() {
    return this.headers.authorization;
  }

  set authorization(value) {
    this.headers.authorization = value;
  }

  get(url: string, headers: HeaderValues = {}) {
    return this.__request('GET', url, undefined, headers);
  }

  post(url: string, body?: unknown, headers: HeaderValues = {}, signal?: AbortSignal) {
    return this.__request('POST', url, body, headers, signal);
  }

  patch(url: string, body?: unknown, headers: HeaderValues = {}, signal?: AbortSignal) {
    return this.__request('PATCH', url, body, headers, signal);
  }

  put(url: string, body?: unknown, headers: HeaderValues = {}, signal?: AbortSignal) {
    return this.__request('PUT', url, body, headers, signal);
  }

  delete(url: string, body?: unknown, headers: HeaderValues = {}, signal?: AbortSignal) {
    return this.__request('DELETE', url, body, headers, signal);
  }

  protected async __request(
    method: HttpMethod,
    url: string,
    body: unknown,
    headers: HeaderValues,
    signal?: AbortSignal,
  ): Promise<ApiResponse> {
    const options = this.__options(method, body, headers);
    const response =
      method === 'GET'
        ? await this.getWithTimeout(url, options)
        : await ApiResponse.fromFetchResponse(await this.send(url, { ...options, signal }));
    if (!response.isOk) throw response;
    return response;
  }

  private async send(url: string, options: RequestInit) {
    try {
      return await this.fetch(url, options);
    } catch (cause) {
      throw transportFailure(cause);
    }
  }

  /** The timeout restarts when the headers arrive, so that a slow download gets its own 30 seconds. */
  private async getWithTimeout(url: string, options: RequestInit) {
    const request = new AbortController();
    const abort = () => request.abort();
    const response = await withResponseTimeout(this.send(url, { ...options, signal: request.signal }), abort);
    return withResponseTimeout(ApiResponse.fromFetchResponse(response), abort);
  }

  private __options(method: HttpMethod, body: unknown, headers: HeaderValues): RequestInit {
    const merged = { ...this.headers.toDictionary(), ...headers };
    if (!isIOS) merged['Connection'] = 'close';
    const isJSON = merged['Content-Type'] === 'application/json';
    // The runtime must set this header itself, because only it knows the multipart boundary.
    if (merged['Content-Type']?.startsWith('multipart/form-data')) delete merged['Content-Type'];
    const present = Object.entries(merged).filter((entry): entry is [string, string] => entry[1] != null);
    return {
      method,
      headers: Object.fromEntries(present),
      ...(body ? { body: isJSON ? JSON.stringify(body) : (body as BodyInit) } : undefined),
    };
  }
}
