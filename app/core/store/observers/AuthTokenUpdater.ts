import type { AuthenticatedApiClient } from '../../http/AuthenticatedApiClient';
import type { AuthenticationToken } from '../../http/AuthenticationToken';
import { setCurrentUserToken } from '../../user/currentUserActions';
import type { CurrentUserState } from '../../user/currentUserSelectors';
import type { Dispatch, Thunk } from '../actions';
import { persistFirst } from '../persistence/persistFirst';
import { type ObservedStore, StoreObserver } from './StoreObserver';

/** Keeps the API client's token and the signed-in user's token in sync, in both directions. */
export class AuthTokenUpdater extends StoreObserver<CurrentUserState, AuthenticationToken> {
  private userID?: string;

  constructor(
    protected override readonly store: ObservedStore<CurrentUserState> & { dispatch: Dispatch },
    private readonly api: AuthenticatedApiClient,
    private readonly logout: () => Thunk,
  ) {
    super(store);
  }

  override start() {
    this.api.onAuthenticationTokenUpdated = (token) => this._onAPITokenUpdated(token);
    return super.start();
  }

  override stop() {
    this.api.onAuthenticationTokenUpdated = null;
    return super.stop();
  }

  protected select({ currentUser }: CurrentUserState) {
    return currentUser?.authentication ?? null;
  }

  protected onChange(token: AuthenticationToken | null) {
    const formerUserID = this.userID;
    this.userID = token ? this.store.getState().currentUser?.id : undefined;
    // A token that another browser tab has refreshed continues the session.
    if (token && this.api.authenticationToken && this.userID === formerUserID) this.api.applyToken(token);
    else this.api.authenticationToken = token;
  }

  /**
   * A missing token means that the server rejected the refresh, which ends the session. A new one is stored first,
   * because the server may no longer accept the old one at the next launch.
   */
  private async _onAPITokenUpdated(token?: AuthenticationToken) {
    if (token) await this.store.dispatch(persistFirst(setCurrentUserToken(token)));
    else if (this.store.getState().currentUser) this.store.dispatch(this.logout());
  }
}
