import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { usageAnalytics } from '@/platform/usageAnalytics';

import { StoreObserver, type ObservedStore } from './StoreObserver';

type UserID = NonNullable<CurrentUserState['currentUser']>['id'];

/** Tells the usage analytics of each sign-in, sign-out and change of user. */
export class FirebaseUserTracker extends StoreObserver<CurrentUserState, UserID> {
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
    return currentUser?.id ?? null;
  }

  protected handOn(id: UserID | null) {
    void this.analytics.setUserId(id === null ? null : String(id));
  }
}
