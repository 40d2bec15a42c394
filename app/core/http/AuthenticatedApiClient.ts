import { waitDelay } from '../time/waitDelay';
import { ApiClient, type HttpMethod, type SendFunction } from './ApiClient';
import type { HeaderValues } from './ApiHeaders';
import { ApiResponse } from './ApiResponse';
import { refreshTokenURL } from './apiURLs';
import type { AuthenticationToken } from './AuthenticationToken';
import { reportFailedRefresh } from './reportFailedRefresh';
import { ifIsNetworkRequestFailedError } from './transportFailure';

const MAX_RETRIES = 3;
const waitBeforeRetry = (retryCount: number) => waitDelay(1000 * 2 ** retryCount);

/** A gateway responds with these when it can't reach the server behind it. */
const GATEWAY_FAILURES = [502, 503, 504];

const isRefusal = (failure: unknown) =>
  failure instanceof ApiResponse && !GATEWAY_FAILURES.includes(failure.status);

/** Sends the signed-in user's token, refreshes it when it expires, and retries after transport failures. */
export class AuthenticatedApiClient extends ApiClient {
  private static _instance?: AuthenticatedApiClient;

  /** Returns the client that the whole app shares. */
  static default() {
    return (this._instance ??= new AuthenticatedApiClient(refreshTokenURL));
  }

  /**
   * Receives the new token after a refresh, or undefined when the server rejected it and the user must sign in
   * again.
   */
  onAuthenticationTokenUpdated?: ((token?: AuthenticationToken) => void) | null;

  private __authenticationToken?: AuthenticationToken;
  private __refreshingTokenPromise?: Promise<boolean>;
  /** Its identity marks one session: it survives a token refresh and changes with the user. */
  private session?: object;

  /** Without `authRefreshTokenURL` the client never refreshes. */
  constructor(
    private readonly authRefreshTokenURL?: string,
    fetch?: SendFunction,
  ) {
    super(fetch);
  }

  get authenticationToken(): AuthenticationToken | undefined {
    return this.__authenticationToken;
  }

  set authenticationToken(token: AuthenticationToken | null | undefined) {
    // After a refresh the store sets the same token again, which must not start a new session.
    if (token?.access_token !== this.__authenticationToken?.access_token) {
      this.session = token ? {} : undefined;
      this.__refreshingTokenPromise = undefined;
    }
    this.applyToken(token ?? undefined);
  }

  private applyToken(token: AuthenticationToken | undefined) {
    this.__authenticationToken = token;
    this.authorization = token && `Bearer ${token.access_token}`;
  }

  protected override async __request(
    method: HttpMethod,
    url: string,
    body: unknown,
    headers: HeaderValues,
    isRefreshAllowed = true,
    retryCount = 0,
  ): Promise<ApiResponse> {
    const { session, authorization } = this;
    try {
      return await super.__request(method, url, body, headers);
    } catch (failure) {
      const shouldRefresh = this.__shouldRefreshTokenForRequestWithError(failure, isRefreshAllowed);
      if (shouldRefresh) {
        // Another request may have refreshed the token while this one was in flight.
        const hasNewToken = authorization !== this.authorization || (await this.__refreshToken());
        if (!hasNewToken) throw failure;
      } else {
        if (!AuthenticatedApiClient.__isExtraordinaryError(failure) || retryCount >= MAX_RETRIES)
          throw failure;
        await waitBeforeRetry(retryCount);
      }
      // The retry must not be sent with the token of a user who signed in meanwhile.
      if (session && session !== this.session) throw failure;
      return shouldRefresh
        ? this.__request(method, url, body, headers, false)
        : this.__request(method, url, body, headers, isRefreshAllowed, retryCount + 1);
    }
  }

  private static __isExpiredTokenError(failure: unknown) {
    return failure instanceof ApiResponse && failure.json?.status === 401 && failure.json.code === 4010;
  }

  /** An extraordinary error is one that came without a response. */
  private static __isExtraordinaryError(failure: unknown) {
    return !(failure instanceof ApiResponse);
  }

  private __shouldRefreshTokenForRequestWithError(failure: unknown, isRefreshAllowed: boolean) {
    return (
      AuthenticatedApiClient.__isExpiredTokenError(failure) &&
      isRefreshAllowed &&
      this.__authenticationToken !== undefined &&
      this.authRefreshTokenURL !== undefined
    );
  }

  /** Concurrent requests share one refresh. Resolves to true when there is a new token. */
  private __refreshToken(): Promise<boolean> {
    if (!this.__refreshingTokenPromise) {
      const refreshing = this.refresh().finally(() => {
        if (this.__refreshingTokenPromise === refreshing) this.__refreshingTokenPromise = undefined;
      });
      this.__refreshingTokenPromise = refreshing;
    }
    return this.__refreshingTokenPromise;
  }

  private async refresh(retryCount = 0): Promise<boolean> {
    const { session, __authenticationToken: expired, authRefreshTokenURL: url } = this;
    if (!expired || !url) return false;
    const body = { refresh_token: expired.refresh_token };
    try {
      const { json } = await this.__request('POST', url, body, {}, false, retryCount);
      if (session !== this.session) return false;
      if (!json?.data?.access_token) throw new Error('The response to a token refresh holds no token');
      this.applyToken(json.data);
    } catch (failure) {
      if (session !== this.session) return false;
      if (ifIsNetworkRequestFailedError(failure) && retryCount < MAX_RETRIES) {
        await waitBeforeRetry(retryCount);
        return session === this.session && this.refresh(retryCount + 1);
      }
      reportFailedRefresh(failure, retryCount);
      if (isRefusal(failure)) {
        this.authenticationToken = undefined;
        this.onAuthenticationTokenUpdated?.();
      }
      return false;
    }
    this.onAuthenticationTokenUpdated?.(this.__authenticationToken);
    return true;
  }
}
