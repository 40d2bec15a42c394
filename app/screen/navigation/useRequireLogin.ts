import { useCallback } from 'react';

import { useStore } from '@/core/store/useStore';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import { NavigationService } from './NavigationService';
import { requireLogin } from './requireLogin';

/** Binds `requireLogin` to the store. It reads the state at the press, so the rows of a list need no subscription. */
export const useRequireLogin = () => {
  const store = useStore<CurrentUserState & LocaleState>();
  return useCallback(
    (messageKey: string, action: () => unknown) => {
      const state = store.getState();
      requireLogin(
        Boolean(state.currentUser),
        messageKey,
        action,
        NavigationService,
        getCurrentLocale(state),
      );
    },
    [store],
  );
};
