import { useEffect, useRef } from 'react';

/**
 * Reloads a list that has lost its last row while older pages exist, as after a block. An empty list can't be scrolled
 * to its end, and has no cursor for a next page.
 */
export const useRefillWhenEmptied = (rowCount: number, hasMore: boolean, reload: () => void) => {
  const hadRows = useRef(false);
  useEffect(() => {
    if (hadRows.current && rowCount === 0 && hasMore) reload();
    hadRows.current = rowCount > 0;
  });
};
