import { useEffect, useRef } from 'react';

import { isLoaded, type PaginationData } from '@/core/store/pagination';

type Paging = { loadError?: unknown; onRefresh: () => void };

/**
 * Reloads a list that has lost its last row while older pages exist, as after a block: an empty list can't be scrolled
 * to its end, and has no cursor for a next page. It also reloads one that failed to load, once for each entry that the
 * user adds to it, which would otherwise pass for the only one.
 */
export const useRefill = (
  rowCount: number,
  list: PaginationData | undefined,
  { loadError, onRefresh }: Paging,
) => {
  const hadRows = useRef(false);
  const reloadedAt = useRef(0);
  useEffect(() => {
    const isEmptied = hadRows.current && rowCount === 0 && list?.hasMore;
    const hasOnlyOwn = !!loadError && !isLoaded(list) && rowCount > reloadedAt.current;
    hadRows.current = rowCount > 0;
    if (hasOnlyOwn) reloadedAt.current = rowCount;
    if (isEmptied || hasOnlyOwn) onRefresh();
  });
};
