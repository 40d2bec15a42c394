import { otherTabs } from '@/platform/otherTabs';

import type { AuthenticationToken } from '../../http/AuthenticationToken';
import { setCurrentUserToken } from '../../user/currentUserActions';
import type { CurrentUserState } from '../../user/currentUserSelectors';
import type { Dispatch, Thunk } from '../actions';
import { type ObservedStore, StoreObserver } from './StoreObserver';

/** The token is null after a logout. */
type SessionChange = { userID: string; token: AuthenticationToken | null };

/**
 * Shares logouts and refreshed tokens with the user's other browser tabs. Otherwise they would write an ended
 * session back to storage, or try to refresh with a token that is used up.
 */
export class TabSessionUpdater extends StoreObserver<CurrentUserState, AuthenticationToken> {
  private readonly post = otherTabs.join<SessionChange>('session', (change) => this.follow(change));
  private userID?: string;
  /** A change that came from another tab is not sent back, because it may be outdated by then. */
  private received?: SessionChange;

  constructor(
    protected override readonly store: ObservedStore<CurrentUserState> & { dispatch: Dispatch },
    private readonly clearSession: () => Thunk,
  ) {
    super(store);
  }

  protected select({ currentUser }: CurrentUserState) {
    return currentUser?.authentication ?? null;
  }

  protected onChange(token: AuthenticationToken | null) {
    const { userID, received } = this;
    this.userID = this.store.getState().currentUser?.id;
    this.received = undefined;
    if (userID === undefined || token === received?.token) return;
    this.post({ userID, token: userID === this.userID ? token : null });
  }

  private follow(change: SessionChange) {
    if (change.userID !== this.userID) return;
    this.received = change;
    if (change.token) this.store.dispatch(setCurrentUserToken(change.token));
    else this.store.dispatch(this.clearSession());
  }
}
