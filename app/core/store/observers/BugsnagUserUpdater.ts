/*
 * Passes the signed-in user to the error reporter whenever the store holds another user object,
 * and clears it when there is none. The base class compares by identity, so nothing is sent until
 * `start` has subscribed and an action has run.
 */
import { errorReportingClient } from '../../reporting/errorReportingClient';
import type { CurrentUserState } from '../../user/currentUserSelectors';
import { type ObservedStore, StoreObserver } from './StoreObserver';

type CurrentUser = CurrentUserState['currentUser'];

/** Attaches the signed-in user to error reports. */
export class BugsnagUserUpdater extends StoreObserver<CurrentUserState, CurrentUser> {
  static defaultForStore(store: ObservedStore<CurrentUserState>) {
    return new BugsnagUserUpdater(store, errorReportingClient);
  }

  constructor(
    store: ObservedStore<CurrentUserState>,
    private readonly bugsnag: Pick<typeof errorReportingClient, 'setUser' | 'clearUser'>,
  ) {
    super(store);
  }

  protected select({ currentUser }: CurrentUserState) {
    // Selecting the whole object lets a changed name or email through, not just a changed id.
    return currentUser;
  }

  protected onChange(user: CurrentUser) {
    if (user) this.bugsnag.setUser(user.id, `${user.first_name} ${user.last_name}`, user.email);
    else this.bugsnag.clearUser();
  }
}
