import { useEffect, useRef } from 'react';

type Paging = { loadError?: unknown; onRefresh: () => void };

/**
 * Reloads a list that has lost its last row while older pages exist, as after a block: an empty list can't be scrolled
 * to its end, and has no cursor for a next page. It also reloads one that had failed to load when the user adds the
 * first row, which would otherwise pass for the only one.
 */
export const useRefill = (rowCount: number, hasMore: boolean, { loadError, onRefresh }: Paging) => {
  const hadRows = useRef(rowCount > 0);
  useEffect(() => {
    const hasRows = rowCount > 0;
    if (hasRows !== hadRows.current && (hasRows ? loadError : hasMore)) onRefresh();
    hadRows.current = hasRows;
  });
};
