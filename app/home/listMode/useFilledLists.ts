import { useEffect, useState } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';

import type { Category } from '@/catalogue/categories/Category';
import type { Dispatch } from '@/core/store/actions';
import { useSelector } from '@/core/store/useSelector';

import { queueCategoryPage } from './listModeActions';
import { getShortListPage, type ListModeState } from './listModeSelectors';

/**
 * Scrolling asks for next pages, but a list that the filters have emptied can't be scrolled, and would claim that
 * nothing matches. This pages such lists one after another. A failed page changes nothing, and so ends the chain.
 * Returns whether it goes on.
 */
export const useFilledLists = (category: Category | undefined) => {
  const dispatch = useDispatch() as Dispatch;
  const next = useSelector(
    (state: ListModeState) => category && getShortListPage(state, category),
    shallowEqual,
  );
  const [lastAnswered, setLastAnswered] = useState<typeof next>();
  useEffect(() => {
    // The page only triggers this effect. The request picks its own, since a refresh may be queued ahead of it.
    if (next) void dispatch(queueCategoryPage(next.categoryID)).then(() => setLastAnswered(next));
  }, [next, dispatch]);
  return !!next && next !== lastAnswered;
};
