/*
 * Forwards the id of the signed-in user to analytics, with null standing for nobody.
 */
import { usageAnalytics } from '@/platform/usageAnalytics';

import type { CurrentUserState } from '../../user/currentUserSelectors';
import { type ObservedStore, StoreObserver } from './StoreObserver';

/** Updates the analytics user id on every sign-in, sign-out and change of user. */
export class FirebaseUserTracker extends StoreObserver<CurrentUserState, string> {
  static defaultForStore(store: ObservedStore<CurrentUserState>) {
    return new FirebaseUserTracker(store, usageAnalytics);
  }

  constructor(
    store: ObservedStore<CurrentUserState>,
    private readonly analytics: Pick<typeof usageAnalytics, 'setUserId'>,
  ) {
    super(store);
  }

  protected select({ currentUser }: CurrentUserState) {
    // Selecting the id alone keeps other changes to the user from calling analytics. Null equals
    // the base class's initial value, so a signed-out launch reports nothing.
    return currentUser?.id ?? null;
  }

  protected onChange(id: string | null) {
    void this.analytics.setUserId(id);
  }
}
