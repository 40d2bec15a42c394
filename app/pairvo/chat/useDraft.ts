/*
 * Hands a kept draft to the input bar and takes it out of the store in the same step, then watches
 * the store for drafts that come back while the screen has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useStore } from '@/core/store/useStore';
import { useActionCreators } from '@/screen/useActionCreators';

import type { PairvoState } from '../pairvoReducer';
import { type Draft, type DraftListeners, NO_DRAFT } from './Draft';

/** Connects the input bar with what was written to `userId` and not sent, which outlives the bar. */
export const useDraft = (userId = '') => {
  const { keepChatDraft, takeChatDraft } = useActionCreators();
  const store = useStore<PairvoState>();
  const isFocused = useIsFocused();

  const followDraft = useCallback(
    ({ onTake, onReturn }: DraftListeners) => {
      const take = () => {
        const draft = store.getState().pairvo.chatDrafts.get(userId);
        if (draft) takeChatDraft(userId);
        return draft;
      };
      // `onTake` is called once for each call of `followDraft`, with `NO_DRAFT` if nothing was
      // kept. Later drafts arrive through `onReturn`.
      onTake(take() ?? NO_DRAFT);
      return store.subscribe(() => {
        const draft = take();
        if (draft) onReturn(draft);
      });
    },
    [userId, store, takeChatDraft],
  );
  // Without the focus there is no `followDraft`, so a conversation lower in the stack doesn't take
  // the draft.
  return {
    followDraft: isFocused ? followDraft : undefined,
    keepDraft: (draft: Draft) => keepChatDraft(userId, draft),
  };
};
