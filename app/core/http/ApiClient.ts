import { ownConnections } from '@/platform/ownConnections';
import { randomID } from '@/platform/randomID';
import { uploadForm } from '@/platform/uploadForm';

import { isIOS } from '../edition/layoutConstants';
import { contentOf } from '../serialization/contentOf';
import { ApiHeaders, type HeaderValues } from './ApiHeaders';
import { ApiResponse, isOutage } from './ApiResponse';
import type { OpenForm } from './OpenForm';
import {
  abortAfterTimeout,
  ifIsNetworkRequestFailedError,
  readWithTimeout,
  transportFailure,
} from './transportFailure';
import { UnansweredWrites } from './UnansweredWrites';

export type HttpMethod = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

/** It may call `onProgress` while a long request is being sent. */
export type SendFunction = (url: string, options: RequestInit, onProgress?: () => void) => Promise<Response>;

/** This is one request as its caller sees it, however often the client sends it. */
export type Delivery = {
  signal: AbortSignal;
  onProgress?: () => void;
  /** A response was lost, so the server may have handled the write already. */
  mayBeDone?: boolean;
};

const IDEMPOTENCY_KEY = 'Idempotency-Key';

/**
 * The server handles a write once for each key, so all repeats of one write carry the same. What another device can set
 * back, such as a check-in, passes a new key with each press: it would have no effect under that of a lost response.
 */
export const withIdempotencyKey = (headers: HeaderValues, key = randomID()): HeaderValues => ({
  [IDEMPOTENCY_KEY]: key,
  ...headers,
});

/** The default wraps the global `fetch`, because browsers throw when it is called as another object's method. */
const sendRequest: SendFunction = (url, options, onProgress) =>
  options.body instanceof FormData ? uploadForm(url, options, onProgress) : globalThis.fetch(url, options);

/** Every part of a long download that arrives is progress. Whoever reads the response notices that one breaks off. */
const followDownload = async (response: Response, onProgress: () => void) => {
  const parts = response.body && response.clone().body?.getReader();
  while (parts && !(await parts.read()).done) onProgress();
};

/**
 * Calls the REST API. Its promises reject with an error response or with a transport failure, at the latest after 20
 * seconds without progress for a read, and 30 for a write.
 */
export class ApiClient {
  readonly headers = new ApiHeaders();
  protected readonly unanswered = new UnansweredWrites();
  /** This is called whenever the server has answered, whatever it said. */
  onAnswer?: () => void;

  constructor(protected readonly fetch = sendRequest) {}

  get authorization() {
    return this.headers.authorization;
  }

  set authorization(value) {
    this.headers.authorization = value;
  }

  get(url: string, headers: HeaderValues = {}) {
    return readWithTimeout((signal, onProgress) =>
      this.__request('GET', url, undefined, headers, { signal, onProgress }),
    );
  }

  post(url: string, body?: unknown, headers?: HeaderValues, form?: OpenForm) {
    return this.write('POST', url, body, headers, form);
  }

  patch(url: string, body?: unknown, headers?: HeaderValues) {
    return this.write('PATCH', url, body, headers);
  }

  put(url: string, body?: unknown, headers?: HeaderValues, form?: OpenForm) {
    return this.write('PUT', url, body, headers, form);
  }

  delete(url: string, body?: unknown, headers?: HeaderValues, form?: OpenForm) {
    return this.write('DELETE', url, body, headers, form);
  }

  private async write(
    method: HttpMethod,
    url: string,
    body: unknown,
    headers: HeaderValues = {},
    form?: OpenForm,
  ) {
    const write = { method, url, content: contentOf(body) };
    const earlierKey = this.unanswered.keyOf(write, form);
    // Only a POST creates something. The others can be repeated, and then win over a newer change.
    const keyed = withIdempotencyKey(headers, method === 'POST' ? earlierKey : undefined);
    const mayBeDone = earlierKey !== undefined;
    if (form) form.isSending = true;
    try {
      const response = await abortAfterTimeout(
        (signal, onProgress) => this.__request(method, url, body, keyed, { signal, onProgress, mayBeDone }),
        form?.discarded,
      );
      this.unanswered.settle(write, form);
      return response;
    } catch (failure) {
      if (isOutage(failure)) this.unanswered.add(write, keyed[IDEMPOTENCY_KEY], form);
      else this.unanswered.settle(write, form);
      throw failure;
    } finally {
      if (form) form.isSending = false;
    }
  }

  protected async __request(
    method: HttpMethod,
    url: string,
    body: unknown,
    headers: HeaderValues,
    delivery?: Delivery,
  ): Promise<ApiResponse> {
    const options = this.__options(method, body, headers);
    const response = await this.exchange(url, options, delivery);
    const isGoneAsWanted = method === 'DELETE' && response.status === 404 && delivery?.mayBeDone;
    if (!response.isOk && !isGoneAsWanted) throw response;
    return response;
  }

  private async exchange(url: string, options: RequestInit, delivery?: Delivery) {
    try {
      const response = await this.fetch(url, { ...options, signal: delivery?.signal }, delivery?.onProgress);
      if (delivery?.onProgress) {
        delivery.onProgress();
        followDownload(response, delivery.onProgress).catch(() => undefined);
      }
      const answer = await ApiResponse.fromFetchResponse(response);
      if (!isOutage(answer)) this.onAnswer?.();
      return answer;
    } catch (cause) {
      if (delivery) delivery.mayBeDone = true;
      throw ifIsNetworkRequestFailedError(cause) ? cause : transportFailure(cause);
    }
  }

  private __options(method: HttpMethod, body: unknown, headers: HeaderValues): RequestInit {
    const merged = { ...this.headers.toDictionary(), ...headers };
    if (!isIOS) merged['Connection'] = 'close';
    const isJSON = merged['Content-Type'] === 'application/json';
    // The runtime must set this header itself, because only it knows the multipart boundary.
    if (merged['Content-Type']?.startsWith('multipart/form-data')) delete merged['Content-Type'];
    const present = Object.entries(merged).filter((entry): entry is [string, string] => entry[1] != null);
    return {
      ...ownConnections,
      method,
      headers: Object.fromEntries(present),
      ...(body ? { body: isJSON ? JSON.stringify(body) : (body as BodyInit) } : undefined),
    };
  }
}
