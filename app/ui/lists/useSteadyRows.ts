import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { ListItem } from './BaseList';

const NO_ROWS: readonly never[] = [];

/** Returns the latest version of each row that was shown, where it was. New rows follow. */
const inFormerOrder = <Item extends ListItem>(former: readonly Item[], latest: readonly Item[]) => {
  const added = new Map(latest.map((item) => [item.id, item]));
  const kept = former.flatMap(({ id }) => {
    const item = added.get(id);
    added.delete(id);
    return item ?? [];
  });
  return [...kept, ...added.values()];
};

/**
 * For a list whose rows move to its top by themselves. They do so before the eyes of somebody who is at the top, while
 * somebody who has scrolled on keeps the rows where they are, and finds the new order at the top. Nothing else would hold
 * them: browsers and phones keep the first visible row in place, and follow it when it is the one that moves.
 */
export const useSteadyRows = <Item extends ListItem>(latest: readonly Item[] = NO_ROWS) => {
  const [isAtTop, setIsAtTop] = useState(true);
  const [rows, setRows] = useState({ latest, shown: latest });
  if (rows.latest !== latest || (isAtTop && rows.shown !== latest))
    setRows({ latest, shown: isAtTop ? latest : inFormerOrder(rows.shown, latest) });

  return {
    items: rows.shown,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsAtTop(nativeEvent.contentOffset.y < 1),
    /** The list needs frequent events itself. */
    scrollEventThrottle: 16,
  };
};
