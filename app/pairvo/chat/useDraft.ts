import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useStore } from '@/core/store/useStore';
import { useActionCreators } from '@/screen/useActionCreators';

import type { PairvoState } from '../pairvoReducer';
import type { Draft } from './Draft';

/** Connects the input bar with what was written to `userId` and not sent, which outlives the bar. */
export const useDraft = (userId = '') => {
  const { keepChatDraft, takeChatDraft } = useActionCreators();
  const store = useStore<PairvoState>();
  // The same conversation can lie below a profile, and be open again above it.
  const isFocused = useIsFocused();

  const followDraft = useCallback(
    (restore: (draft: Draft) => void) => {
      const take = () => {
        const draft = store.getState().pairvo.chatDrafts.get(userId);
        if (!draft) return;
        takeChatDraft(userId);
        restore(draft);
      };
      if (!isFocused) return;
      take();
      return store.subscribe(take);
    },
    [userId, isFocused, store, takeChatDraft],
  );
  return { followDraft, keepDraft: (draft: Draft) => keepChatDraft(userId, draft) };
};
