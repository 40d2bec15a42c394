import { createContext, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { noteArrival } from '@/platform/ignoreBlindPresses';
import { whenSeen } from '@/platform/whenSeen';

type Place = { rowKey: string; leftAt: number };

/** Holds the row that is at each index of a list, or was there last. */
const Places = createContext(new Map<number, Place>());

/** Every list whose rows use `useRowArrival` is in one of these. */
export const RowPlaces = ({ children }: { children: ReactNode }) => {
  const [places] = useState(() => new Map<number, Place>());
  return <Places value={places}>{children}</Places>;
};

/** Returns a ref for the row. A press that comes as soon as the row has replaced another one was meant for that. */
export const useRowArrival = (index: number, rowKey: string) => {
  const row = useRef<View>(null);
  const isNew = useRef(true);
  const places = use(Places);
  useLayoutEffect(() => {
    const before = places.get(index);
    // A row that was scrolled out of view has left long ago.
    if (row.current && before && before.rowKey !== rowKey && performance.now() < whenSeen(before.leftAt))
      noteArrival(row.current, isNew.current);
    isNew.current = false;
    const place = { rowKey, leftAt: Infinity };
    places.set(index, place);
    return () => {
      place.leftAt = performance.now();
    };
  }, [places, index, rowKey]);
  return row;
};
