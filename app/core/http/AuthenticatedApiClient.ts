import { otherTabs } from '@/platform/otherTabs';

import { waitDelay } from '../time/waitDelay';
import {
  ApiClient,
  type Delivery,
  type HttpMethod,
  type SendFunction,
  withIdempotencyKey,
} from './ApiClient';
import type { HeaderValues } from './ApiHeaders';
import { ApiResponse } from './ApiResponse';
import { refreshTokenURL } from './apiURLs';
import type { AuthenticationToken } from './AuthenticationToken';
import { reportFailedRefresh } from './reportFailedRefresh';
import { abortAfterTimeout, ifIsNetworkRequestFailedError } from './transportFailure';

const MAX_RETRIES = 3;
const waitBeforeRetry = (retryCount: number) => waitDelay(1000 * 2 ** retryCount);

/** A busy or failing server has not judged the refresh token, so the session goes on. */
const isRefusal = (failure: unknown) =>
  failure instanceof ApiResponse && failure.status < 500 && failure.status !== 429;

/** Sends the signed-in user's token, refreshes it when it expires, and retries after transport failures. */
export class AuthenticatedApiClient extends ApiClient {
  private static _instance?: AuthenticatedApiClient;

  /** Returns the client that the whole app shares. */
  static default() {
    return (this._instance ??= new AuthenticatedApiClient(refreshTokenURL).followOtherTabs());
  }

  /**
   * Receives the new token after a refresh, or undefined when the server rejected it and the user must sign in
   * again. The refresh ends once a new token has been taken care of.
   */
  onAuthenticationTokenUpdated?: ((token?: AuthenticationToken) => void | Promise<void>) | null;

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

  /** Only the shared client does, since nobody leaves the channel. */
  followOtherTabs() {
    this.unanswered.followOtherTabs();
    return this;
  }

  get authenticationToken(): AuthenticationToken | undefined {
    return this.__authenticationToken;
  }

  set authenticationToken(token: AuthenticationToken | null | undefined) {
    if (token?.access_token !== this.__authenticationToken?.access_token) {
      this.session = token ? {} : undefined;
      this.__refreshingTokenPromise = undefined;
      this.unanswered.clear();
    }
    this.applyToken(token ?? undefined);
  }

  /** Replaces the token without starting a new session, so requests in flight go on with the new one. */
  applyToken(token: AuthenticationToken | undefined) {
    this.__authenticationToken = token;
    this.authorization = token && `Bearer ${token.access_token}`;
  }

  protected override async __request(
    method: HttpMethod,
    url: string,
    body: unknown,
    headers: HeaderValues,
    delivery?: Delivery,
    isRefreshAllowed = true,
    retryCount = 0,
  ): Promise<ApiResponse> {
    const { session, authorization } = this;
    try {
      return await super.__request(method, url, body, headers, delivery);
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
      if (delivery?.signal.aborted) throw failure;
      return shouldRefresh
        ? this.__request(method, url, body, headers, delivery, false)
        : this.__request(method, url, body, headers, delivery, isRefreshAllowed, retryCount + 1);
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

  /**
   * Concurrent requests share one refresh. Resolves to true when there is a new token and to false when the session
   * has ended. Rejects when the server gave no verdict, so that callers see the outage rather than the 401.
   */
  private __refreshToken(): Promise<boolean> {
    if (!this.__refreshingTokenPromise) {
      const refreshing = this.refreshInTurn().finally(() => {
        if (this.__refreshingTokenPromise === refreshing) this.__refreshingTokenPromise = undefined;
      });
      this.__refreshingTokenPromise = refreshing;
    }
    return this.__refreshingTokenPromise;
  }

  /** A server may accept a refresh token only once, so browser tabs take turns and the later ones use the result. */
  private refreshInTurn(): Promise<boolean> {
    const { session, authorization } = this;
    return otherTabs.exclusively('token-refresh', async () => {
      if (session !== this.session) return false;
      return (
        authorization !== this.authorization ||
        abortAfterTimeout((signal) => this.refresh({ signal }, withIdempotencyKey({})))
      );
    });
  }

  private async refresh(delivery: Delivery, headers: HeaderValues, retryCount = 0): Promise<boolean> {
    const { session, __authenticationToken: expired, authRefreshTokenURL: url } = this;
    if (!expired || !url) return false;
    const body = { refresh_token: expired.refresh_token };
    try {
      const { json } = await this.__request('POST', url, body, headers, delivery, false, retryCount);
      if (session !== this.session) return false;
      if (!json?.data?.access_token) throw new Error('The response to a token refresh holds no token');
      this.applyToken(json.data);
    } catch (failure) {
      if (session !== this.session) return false;
      // Browsers don't promise that another tab's new token arrives before its lock is released.
      if (expired.access_token !== this.__authenticationToken?.access_token) return true;
      if (ifIsNetworkRequestFailedError(failure) && retryCount < MAX_RETRIES && !delivery.signal.aborted) {
        await waitBeforeRetry(retryCount);
        return session === this.session && this.refresh(delivery, headers, retryCount + 1);
      }
      reportFailedRefresh(failure, retryCount);
      if (!isRefusal(failure)) throw failure;
      this.authenticationToken = undefined;
      void this.onAuthenticationTokenUpdated?.();
      return false;
    }
    await this.onAuthenticationTokenUpdated?.(this.__authenticationToken);
    return true;
  }
}
