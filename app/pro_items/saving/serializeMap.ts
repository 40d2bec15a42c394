import type { Selection } from './ItemForm';

/** Returns the selected keys in order. */
export const serializeMap = <Key>(selection: Selection<Key>) =>
  [...selection].filter(([, isSelected]) => isSelected).map(([key]) => key);
