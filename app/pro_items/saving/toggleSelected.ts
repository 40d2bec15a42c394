import type { Selection } from './ItemForm';

/** A deselected key keeps its position, so selecting it again restores the former order. */
export const toggleSelected = <Key>(selection: Selection<Key>, key: Key): Selection<Key> =>
  new Map(selection).set(key, !selection.get(key));
